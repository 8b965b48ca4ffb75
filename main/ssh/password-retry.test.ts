/*
 * Drives the retry loop with a fake server that accepts one password, "right", and a fake prompt
 * that hands out prepared answers. The helper returns the pending result together with the
 * passwords tried and the calls to the store, so that tests can check both the outcome and the
 * side effects.
 */
import { expect, test, vi } from 'vitest';
import { connectWithPasswordRetry, type PasswordRetryRequest } from './password-retry.ts';

class Refused extends Error {}

/**
 * The password "first" is tried before any of those given. Once these run out, the prompt answers
 * null, as when the user refuses.
 */
function connect(given: string[], more: Partial<PasswordRetryRequest<string>> = {}, isTestProfile = false) {
  const answers = given.map((motDePasse) => ({ motDePasse, enregistrer: true }));
  const tried: string[] = [];
  const remplacerMotDePasse = vi.fn(() => true);
  const result = connectWithPasswordRetry(
    {
      profiles: { estEphemere: () => isTestProfile, motDePasseEnregistre: () => true, remplacerMotDePasse },
      prompts: { redemanderMotDePasse: async () => answers.shift() ?? null },
    },
    {
      ...{ profileId: 'p', host: 'h', username: 'u', motDePasse: 'first' },
      connecter: async (password) => {
        tried.push(password);
        if (password !== 'right') throw new Refused();
        return 'session';
      },
      estRefus: (error) => error instanceof Refused,
      ...more,
    },
  );
  return { result, tried, remplacerMotDePasse };
}

test('asks up to three times and saves only the password that worked', async () => {
  const { result, remplacerMotDePasse } = connect(['a', 'b', 'right']);
  expect(await result).toEqual({ resultat: 'session', motDePasse: 'right' });
  // The wrong answers "a" and "b" also asked to be saved, but never reached the store.
  expect(remplacerMotDePasse.mock.calls).toEqual([['p', 'right']]);

  // Three questions make four attempts, so the fourth answer, "right", is never used.
  const late = connect(['a', 'b', 'c', 'right']);
  await expect(late.result).rejects.toThrow(Refused);
  expect(late.tried).toEqual(['first', 'a', 'b', 'c']);
});

// Except in the last case, a good password is waiting. Trying "first" alone therefore proves that
// the prompt was not used.
test.each<[string, ...Parameters<typeof connect>]>([
  ['for the assistant', ['right'], { origin: 'mcp' }],
  ['for a test profile', ['right'], {}, true],
  ['after another failure', ['right'], { estRefus: () => false }],
  ['once cancelled', ['right'], { annulee: () => true }],
  ['when the user refuses', []],
])('does not go on %s', async (_case, ...attempt) => {
  const { result, tried } = connect(...attempt);
  await expect(result).rejects.toThrow(Refused);
  expect(tried).toEqual(['first']);
});
