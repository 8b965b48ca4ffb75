import headless from '@xterm/headless';
import { beforeEach, expect, test } from 'vitest';
import { CommandSuggestions } from './command-suggestions.ts';

let terminal: InstanceType<typeof headless.Terminal>;
let suggestions: CommandSuggestions;

const show = (output: string) => new Promise<void>((shown) => terminal.write(output, shown));

/** Types as a person does: the session echoes each key, or nothing. */
async function type(keys: string, echoes = true): Promise<void> {
  for (const key of keys) {
    suggestions.follow(key);
    if (key === '\r') await show('\r\n');
    else if (echoes) await show(key);
  }
}

beforeEach(() => {
  terminal = new headless.Terminal({ cols: 40, rows: 5, allowProposedApi: true });
  suggestions = new CommandSuggestions(terminal as never);
});

test('the newest command that begins with what was typed is suggested', async () => {
  await show('bob$ ');
  await type('ls -l\r');
  await show('total 0\r\nbob$ ');
  await type('ls /tmp\r');
  await show('bob$ ');
  expect(suggestions.completion()).toBe('');
  await type('ls');
  expect(suggestions.completion()).toBe(' /tmp');
  await type(' -');
  expect(suggestions.completion()).toBe('l');
});

test.each([
  ['[sudo] password for bob: ', 'hunter22'],
  ['Enter PIN: ', '12345'],
  ['PIN > ', '12345'],
  ['Password for $ user> ', 'hunter22'],
])('what is typed unseen at "%s" is neither kept nor compared', async (prompt, secret) => {
  await show('bob$ ');
  await type(`${secret.slice(0, 2)} command\r`);
  await show(prompt);
  await type(secret.slice(0, 2), false);
  expect(suggestions.completion()).toBe('');
  await type(`${secret.slice(2)}\r`, false);
  await show('bob$ ');
  await type(secret.slice(0, 3));
  expect(suggestions.completion()).toBe('');
});

test('a command is kept as the session echoed it, however late and over several rows', async () => {
  const long = `echo ${'long '.repeat(12)}end`;
  await show('bob$ ');
  for (const key of `${long}\r`) suggestions.follow(key);
  await show(`${long}\r\nbob$ `);
  await type('echo');
  expect(suggestions.completion()).toBe(long.slice(4));
});

test('recalled and completed lines are kept as they stood, and suggest nothing meanwhile', async () => {
  await show('bob$ ');
  suggestions.follow('c');
  await show('c');
  suggestions.follow('\t');
  await show('d /srv');
  await type('c');
  expect(suggestions.completion()).toBe('');
  await type('\r');
  await show('bob$ ');
  await type('cd');
  expect(suggestions.completion()).toBe(' /srvc');
});

test('nothing is suggested in a full-screen program', async () => {
  await show('bob$ ');
  await type('vim\r');
  await show('\x1b[?1049h\x1b[H');
  await type('v');
  expect(suggestions.completion()).toBe('');
});
