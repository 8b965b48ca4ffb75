import { WebglAddon } from '@xterm/addon-webgl';
import { WebglContextPool } from './webgl-context-pool.ts';

/** Renderers that draw with the processor, many times slower than the emulator does by the page's own means. */
const softwareRenderers = /swiftshader|llvmpipe|softpipe|basic render/i;

function createGpuRenderer(): WebglAddon {
  const context = new OffscreenCanvas(1, 1).getContext('webgl2', { failIfMajorPerformanceCaveat: true });
  const details = context?.getExtension('WEBGL_debug_renderer_info');
  const renderer = details && context?.getParameter(details.UNMASKED_RENDERER_WEBGL);
  context?.getExtension('WEBGL_lose_context')?.loseContext();
  if (!context || softwareRenderers.test(String(renderer))) throw new Error('no graphics card');
  return new WebglAddon();
}

/** The page's one pool. */
export const webglContexts = new WebglContextPool({
  creerAddon: createGpuRenderer,
  surDesactivation: (raison) =>
    console.warn(`[terminal] rendu WebGL abandonne (${raison}) : rendu DOM jusqu'au prochain lancement`),
});
