/**
 * Categories and shapes of command snippets: SnippetInput holds what describes a snippet, and
 * Snippet adds its identity and timestamps.
 */
export const snippetCategories = ['system', 'network', 'disk', 'docker', 'git', 'custom'] as const;
export type SnippetCategory = (typeof snippetCategories)[number];

export interface SnippetInput {
  name: string;
  command: string;
  category: SnippetCategory;
  description?: string;
}

export interface Snippet extends SnippetInput {
  id: string;
  /** The catalog key of a built-in snippet's name. */
  builtinKey?: string;
  createdAt: string;
  updatedAt: string;
}
