import { defineConfig } from 'vite';

/** The desktop shell with a main process and a bridge script made for tests. */
export default defineConfig(({ mode }) => ({
  publicDir: false,
  build: {
    emptyOutDir: false,
    ...(mode === 'main'
      ? {
          ssr: 'tests/shell/main.ts',
          rolldownOptions: { output: { format: 'cjs', entryFileNames: 'main.cjs' } },
        }
      : {
          lib: {
            entry: 'tests/shell/bridge.ts',
            formats: ['iife'],
            name: 'bridge',
            fileName: () => 'bridge.js',
          },
        }),
  },
}));
