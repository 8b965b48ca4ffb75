const secretPrompt =
  /(password|passphrase|mot de passe|verification code|one[ -]time code|\botp)[^\p{L}\p{N}]{0,4}:?\s*$/iu;

/** Whether a line ends as programs do that wait for a password or a code. */
export function asksForSecret(line: string): boolean {
  return secretPrompt.test(line.trimEnd());
}
