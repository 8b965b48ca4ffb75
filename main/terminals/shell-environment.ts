type Environment = Readonly<NodeJS.ProcessEnv>;

/**
 * What a local shell inherits: the desktop's own variables as they were before start-up changed them for the
 * application.
 */
export function buildPtyEnvironment(
  environment: Environment,
  platform: NodeJS.Platform,
): Record<string, string> {
  const variables = new Map<string, string>();
  for (const [name, value] of Object.entries(environment)) {
    if (value !== undefined) variables.set(name, value);
  }

  if (platform === 'linux') {
    restore(variables, 'XDG_CURRENT_DESKTOP', 'ORIGINAL_XDG_CURRENT_DESKTOP', 'undefined');
    restore(variables, 'TMPDIR', 'TOLVIX_TMPDIR_ORIGINE', '');
  }
  if (platform !== 'win32') {
    variables.set('TERM', 'xterm-256color');
    variables.set('COLORTERM', 'truecolor');
  }
  return Object.fromEntries(variables);
}

/** `none` is what the kept value reads when the variable was not set. */
function restore(variables: Map<string, string>, name: string, keptAs: string, none: string): void {
  const original = variables.get(keptAs);
  if (original === undefined) return;
  if (original === none) variables.delete(name);
  else variables.set(name, original);
  variables.delete(keptAs);
}
