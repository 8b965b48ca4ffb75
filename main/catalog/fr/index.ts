import { errorsMcp } from './errors-mcp.ts';
/** French is the default language, and the shape that the other three are checked against. */
export const fr = {
  ...errorsMcp,
};

export type Dictionary = typeof fr;
