import type { Dictionary } from '../fr/index.ts';

export const es: Dictionary = {};
