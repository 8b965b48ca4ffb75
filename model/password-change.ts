/** Asks to change the password of App Lock or of the OTP vault. */
export interface PasswordChangeRequest {
  oldPassword: string;
  newPassword: string;
}

export const appLockLimits = { minPassword: 8, password: 200 } as const;
