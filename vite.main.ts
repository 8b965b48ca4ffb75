import { defineConfig } from 'vite';

/** The main process. Packages stay outside; required, for Node.js finds no named exports in some of them. */
export default defineConfig({
  publicDir: false,
  build: {
    ssr: true,
    target: 'node20',
    sourcemap: true,
    rolldownOptions: {
      // The scripts that start and test the application look for the browser as it does.
      input: ['main/main.ts', 'desktop/browser/find-browser.ts'],
      output: { format: 'cjs', entryFileNames: '[name].cjs', chunkFileNames: '[name].cjs' },
    },
  },
});
