import type { CredentialPrompt } from '../../../model/credential-prompt.ts';

/** Whether a one-time code may be the answer. Some servers hide that field, some don't. */
export function asksForCode({ prompt, echo }: CredentialPrompt): boolean {
  return !echo || /code|otp|2fa|verification|token|authenticator|one[ -]?time|passcode/i.test(prompt);
}
