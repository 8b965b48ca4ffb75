/** A user name and password that several profiles share. The password is kept with the secrets. */
export interface Account {
  id: string;
  name: string;
  username: string;
  /** Windows domain, used by RDP profiles. */
  domain?: string;
  createdAt: string;
  updatedAt: string;
}

export interface AccountInput {
  name: string;
  username: string;
  domain?: string | undefined;
  password?: string | undefined;
}

/** A field without a value is removed; an absent one stays as it is. */
export interface AccountUpdate {
  name?: string | undefined;
  username?: string | undefined;
  domain?: string | undefined;
  password?: string | undefined;
}
