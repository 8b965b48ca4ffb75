/** The profiles whose connection is being made: each may be under way only once. */
export class ConnectGuard {
  readonly #enVol = new Set<string>();

  get taille(): number {
    return this.#enVol.size;
  }

  enVol(profileId: string): boolean {
    return this.#enVol.has(profileId);
  }

  /** Answers whether the caller may connect; it then owes a `rendre`. */
  prendre(profileId: string): boolean {
    if (this.#enVol.has(profileId)) return false;
    this.#enVol.add(profileId);
    return true;
  }

  rendre(profileId: string): void {
    this.#enVol.delete(profileId);
  }
}
