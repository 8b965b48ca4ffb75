import { defineConfig } from 'vite';

/** The main process. Packages stay outside; required, for Node.js finds no named exports in some of them. */
export default defineConfig({
  publicDir: false,
  build: {
    ssr: 'main/main.ts',
    target: 'node20',
    sourcemap: true,
    rolldownOptions: { output: { format: 'cjs', entryFileNames: 'main.cjs' } },
  },
});
