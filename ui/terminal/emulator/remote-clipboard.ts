const longestPayload = 524_288;

/**
 * The text that a program asks to put on the clipboard (OSC 52), or nothing. Requests to read the clipboard
 * are never answered.
 */
export function remoteClipboardText(sequence: string): string | undefined {
  const payload = sequence.slice(sequence.indexOf(';') + 1);
  if (!payload || payload === '?' || payload.length > longestPayload) return undefined;
  try {
    const bytes = Uint8Array.from(atob(payload), (character) => character.charCodeAt(0));
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes) || undefined;
  } catch {
    return undefined;
  }
}
