/** The vault that the master password seals: open, closed, or none on this machine. */
export type MasterVaultState = 'ouvert' | 'ferme' | 'aucun';

/** How secrets are protected on this machine. */
export interface KeyringState {
  /** Whether the system keyring protects secrets. */
  sur: boolean;
  /** Name of the keyring in use. */
  moteur: string;
  coffre: MasterVaultState;
}
