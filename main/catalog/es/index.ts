/*
 * Builds the Spanish dictionary by spreading the errorsMcp texts into one object.
 */
import type { Dictionary } from '../fr/index.ts';
import { errorsMcp } from './errors-mcp.ts';

export const es: Dictionary = {
  ...errorsMcp,
};
