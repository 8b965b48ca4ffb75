const longestName = 40;

/** What can stand in the name of a group while it is typed. */
export function cleanGroupName(text: string): string {
  const isPrintable = (character: string) => {
    const code = character.codePointAt(0) ?? 0;
    return code >= 32 && (code < 127 || code > 159);
  };
  return [...text].filter(isPrintable).slice(0, longestName).join('');
}
