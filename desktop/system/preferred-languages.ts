/** The system's languages, best first, as "fr-FR". Empty when it names none. */
export function preferredLanguages(environment = process.env): string[] {
  const { LANGUAGE = '', LC_ALL, LC_MESSAGES, LANG } = environment;
  const locale = LC_ALL || LC_MESSAGES || LANG || '';
  const named = [...LANGUAGE.split(':'), locale]
    .map((name) => name.replace(/[.@].*$/, '').replace('_', '-'))
    .filter((name) => name && name !== 'C' && name !== 'POSIX');
  if (named.length > 0) return [...new Set(named)];
  // Elsewhere than on Linux no variable tells, and the runtime asks the system.
  return process.platform === 'linux' ? [] : [Intl.DateTimeFormat().resolvedOptions().locale];
}
