import { defineConfig } from 'vite';

/** The scripts that go into each document before the page's own; `--mode` names the one to build. */
const entries: Record<string, string> = {
  shell: 'desktop/page/shell-world.ts',
  bridge: 'bridge/page-entry.ts',
};

export default defineConfig(({ mode }) => ({
  publicDir: false,
  define: { 'process.env.NODE_ENV': '"production"' },
  build: {
    target: 'chrome130',
    emptyOutDir: false,
    lib: { entry: entries[mode] ?? '', formats: ['iife'], name: mode, fileName: () => `${mode}.js` },
  },
}));
