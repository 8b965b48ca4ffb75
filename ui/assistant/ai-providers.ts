import type { AiProvider } from '../../model/settings.ts';

export interface AiProviderEntry {
  label: string;
  /** How the provider's keys begin. */
  keyHint?: string;
  defaultModel?: string;
  models: readonly string[];
  /** For providers that are spoken to as OpenAI is. */
  baseUrl?: string;
  modelPrefixes: readonly string[];
  keyOptional?: true;
  /** Only models with one of the prefixes are accepted. */
  strictPrefixes?: true;
  retiredModels?: RegExp;
}

const AiProviderCatalog: Readonly<Record<AiProvider, AiProviderEntry>> = {
  anthropic: {
    label: 'Claude (Anthropic)',
    keyHint: 'sk-ant-',
    defaultModel: 'claude-opus-5-5',
    models: [
      'claude-opus-5-5',
      'claude-sonnet-5-5',
      'claude-haiku-5-5',
      'claude-opus-4-8',
      'claude-opus-4-7',
      'claude-sonnet-4-6',
      'claude-haiku-4-5',
    ],
    modelPrefixes: ['claude'],
    strictPrefixes: true,
  },
  openai: {
    label: 'OpenAI (GPT)',
    keyHint: 'sk-',
    defaultModel: 'gpt-4o',
    models: ['gpt-4o', 'gpt-4o-mini', 'gpt-4.1', 'gpt-4.1-mini', 'gpt-4-turbo', 'o3', 'o3-mini', 'o4-mini'],
    baseUrl: 'https://api.openai.com/v1',
    modelPrefixes: ['gpt-', 'o1', 'o3', 'o4'],
  },
  gemini: {
    label: 'Google Gemini',
    keyHint: 'AIza',
    defaultModel: 'gemini-3.8-flash',
    models: ['gemini-3.8-flash', 'gemini-3.5-flash-lite', 'gemini-2.5-pro', 'gemini-2.5-flash'],
    modelPrefixes: ['gemini'],
    retiredModels: /^gemini-(1\.0|1\.5|2\.0)(-|$)/,
  },
  mistral: {
    label: 'Mistral AI',
    defaultModel: 'mistral-large-latest',
    models: [
      'mistral-large-latest',
      'mistral-medium-latest',
      'mistral-small-latest',
      'magistral-medium-latest',
      'codestral-latest',
      'ministral-8b-latest',
      'open-mistral-nemo',
    ],
    baseUrl: 'https://api.mistral.ai/v1',
    modelPrefixes: [
      'mistral',
      'ministral',
      'magistral',
      'codestral',
      'devstral',
      'pixtral',
      'open-mistral',
      'open-mixtral',
    ],
  },
  compatible: {
    label: 'OpenAI-compatible server',
    models: ['glm-4.6', 'MiniMax-M2', 'qwen3-coder', 'llama-3.3-70b-instruct', 'deepseek-r1'],
    modelPrefixes: [],
    keyOptional: true,
  },
};

export function getAiProvider(id: string): AiProviderEntry | undefined {
  return Object.hasOwn(AiProviderCatalog, id) ? AiProviderCatalog[id as AiProvider] : undefined;
}

export function defaultAiModel(id: string): string {
  return getAiProvider(id)?.defaultModel ?? '';
}

export function aiProviderModels(id: string): readonly string[] {
  return getAiProvider(id)?.models ?? [];
}

/** Whether a model is plainly another provider's, as when the provider was changed and the model wasn't. */
export function isOtherProviderModel(provider: string, model: string): boolean {
  if (!model || provider === 'compatible') return false;
  return Object.entries(AiProviderCatalog).some(
    ([id, { modelPrefixes }]) => id !== provider && modelPrefixes.some((prefix) => model.startsWith(prefix)),
  );
}
