/**
 * Copies a value of any shape, replacing every field whose name contains one of these words,
 * whatever the field holds.
 */
const sensitiveKeyWords = ['password', 'passphrase', 'privateKey', 'credential', 'secret', 'token'].map(
  (word) => word.toLowerCase(),
);

const mask = '***MASQUÉ***';

function isSensitive(key: string): boolean {
  // Both sides are in lower case, or 'privateKey' would match no key at all; 'accessToken' is
  // caught by 'token'.
  const lowerCase = key.toLowerCase();
  return sensitiveKeyWords.some((word) => lowerCase.includes(word));
}

export function maskSensitiveFields(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(maskSensitiveFields);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, field]) => [key, isSensitive(key) ? mask : maskSensitiveFields(field)]),
  );
}
