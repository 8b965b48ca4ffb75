/*
 * Plays scripted users and servers against KeyboardAnswers and checks what is sent back, what the
 * user is asked and which flags remain. The helper builds a new instance for each scenario, and
 * each call of its challenge function is one round. The rounds are counted inside the instance, so
 * two calls on the same one stand for a server that asks again.
 */
import type { Prompt } from 'ssh2';
import { expect, test } from 'vitest';
import type { CredentialPromptRequest } from '../../../model/credential-prompt.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import type { SshConnectParams } from '../connect-params.ts';
import { KeyboardAnswers } from './keyboard-interactive.ts';

type Question = Omit<CredentialPromptRequest, 'requestId'>;

const hidden = (prompt: string): Prompt => ({ prompt, echo: false });

/**
 * Each entry of typed answers one question, in order. Null, or a list that has run out, stands for
 * a user who gives no answer.
 */
function createAnswers(
  typed: (string[] | null)[],
  more: Partial<SshConnectParams> = {},
  passwordMethodFailed = false,
) {
  const questions: Question[] = [];
  const answers = new KeyboardAnswers({
    sessionId: 's',
    params: { host: 'h', port: 22, username: 'u', password: 'saved', ...more },
    passwordMethodFailed: () => passwordMethodFailed,
    agentErrorText: () => undefined,
    async ask(question) {
      questions.push(question);
      return typed.shift() ?? null;
    },
  });
  const challenge = (...prompts: Prompt[]) => answers.answer({ name: '', instructions: 'Welcome', prompts });
  return { answers, questions, challenge };
}

test.each(['Password: ', 'Mot de passe :', "coder@host's passwd:"])('answers "%s" itself', async (prompt) => {
  const { questions, challenge } = createAnswers([]);
  expect(await challenge(hidden(prompt))).toEqual(['saved']);
  expect(questions).toEqual([]);
});

test.each([
  'One-time password: ',
  'OneTimePassword',
  'otp_password',
  'Password or token:',
  'Verification code: ',
  'Mot de passe à usage unique :',
])('leaves "%s" to the user', async (prompt) => {
  // One typed entry is enough for two prompts: the first is filled with the saved password, so
  // only the second is put to the user.
  const { challenge } = createAnswers([['123456']]);
  expect(await challenge(hidden('Password: '), hidden(prompt))).toEqual(['saved', '123456']);
});

test('asks when the saved password was refused, and sends it again for an empty field', async () => {
  // With the password method already failed, nothing is filled in automatically and both fields
  // are open. The empty first one falls back to "saved", and "9" goes to the code.
  const { questions, challenge, answers } = createAnswers([['', '9']], {}, true);
  expect(await challenge(hidden('Password: '), hidden('Code: '))).toEqual(['saved', '9']);
  expect(questions).toMatchObject([
    {
      instructions: `Welcome\n\n${getTranslations().kbdintSavedPasswordRetry}`,
      prompts: [{ enregistre: true }, { prompt: 'Code: ', echo: false }],
    },
  ]);
  expect(answers.savedPasswordRefused).toBe(true);

  // The first round sends "saved" without a question, so "new" is still waiting when the second
  // round asks for a password again. The first recorded question therefore belongs to the second
  // round.
  const sentOnce = createAnswers([['new']]);
  await sentOnce.challenge(hidden('Password: '));
  expect(await sentOnce.challenge(hidden('Password: '))).toEqual(['new']);
  expect(sentOnce.questions[0]?.instructions).toContain(getTranslations().kbdintSavedPasswordRefused);
});

test('answers nothing when the user does not, nor with the password beside a key', async () => {
  // The private key keeps the saved password out of use, so both prompts are open, and a null
  // answer becomes one empty string for each.
  const { challenge, answers } = createAnswers([null], { privateKey: 'key' });
  expect(await challenge(hidden('Password: '), hidden('Code: '))).toEqual(['', '']);
  expect(answers.dismissed).toBe(true);
});
