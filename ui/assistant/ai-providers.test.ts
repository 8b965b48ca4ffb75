import { expect, test } from 'vitest';
import { aiProviderModels, defaultAiModel, isOtherProviderModel } from './ai-providers.ts';

test.each([
  ['openai', 'claude-opus-4-7', true],
  ['openai', 'o3-mini', false],
  ['openai', 'my-own-model', false],
  ['compatible', 'claude-opus-4-7', false],
  ['mistral', '', false],
])('%s with the model "%s" of another provider: %s', (provider, model, isOther) => {
  expect(isOtherProviderModel(provider, model)).toBe(isOther);
});

test('a provider nobody knows has no models', () => {
  expect([defaultAiModel('toString'), aiProviderModels('toString')]).toEqual(['', []]);
});
