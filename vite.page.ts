import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';

/** The user interface. */
export default defineConfig({
  root: 'ui',
  plugins: [react()],
  worker: { format: 'es' },
  // The tests build too, in an environment of their own that would give us React's slow development half.
  define: { 'process.env.NODE_ENV': '"production"' },
  build: { target: 'chrome130', emptyOutDir: false, sourcemap: true, chunkSizeWarningLimit: 4_000 },
});
