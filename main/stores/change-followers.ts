/** What must follow when the page changes profiles and accounts. */
export interface ChangeFollowers {
  cloudSync?: { scheduleSync(): void };
  mcpServer?: {
    /** Ends what AI clients do with profiles that they may no longer reach. */
    enforceAuthorizations(): unknown;
    /** `formerGroups` tells each profile's folder before the move. */
    followFolderMove(
      from: string,
      to: string | null,
      formerGroups: ReadonlyMap<string, string | undefined>,
    ): unknown;
  };
  /** The copies of secrets on the user's other devices. */
  keychainMirror?: {
    deleteProfileSecrets(profileId: string): void;
    deleteAccountSecret(accountId: string): void;
  };
}
