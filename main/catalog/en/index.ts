import type { Dictionary } from '../fr/index.ts';
import { app } from './app.ts';
import { errorsMcp } from './errors-mcp.ts';
import { general } from './general.ts';
import { mcp } from './mcp.ts';
import { menu } from './menu.ts';

export const en: Dictionary = {
  ...errorsMcp,
  ...menu,
  ...app,
  ...general,
  ...mcp,
};
