import { WebglAddon } from '@xterm/addon-webgl';
import { WebglContextPool } from './webgl-context-pool.ts';

/** The page's one pool. */
export const webglContexts = new WebglContextPool({
  creerAddon: () => new WebglAddon(),
  surDesactivation: (raison) =>
    console.warn(`[terminal] rendu WebGL abandonne (${raison}) : rendu DOM jusqu'au prochain lancement`),
});
