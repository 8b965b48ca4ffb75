const startMarker = '\x1b[200~';
const endMarker = '\x1b[201~';

/**
 * Pasted text as the session gets it: line ends as the Enter key sends them and, when the program asked for
 * it, between markers. Text that holds an end marker could otherwise leave them and run as typed.
 */
export function wrapBracketedPaste(text: string, bracketed: boolean): string {
  let pasted = text.replace(/\r?\n/g, '\r');
  if (!bracketed) return pasted;
  // Taking one out may join the halves of another.
  while (pasted.includes(endMarker)) pasted = pasted.replaceAll(endMarker, '');
  return startMarker + pasted + endMarker;
}
