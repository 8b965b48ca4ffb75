import type { Dictionary } from '../fr/index.ts';

export const en: Dictionary = {};
