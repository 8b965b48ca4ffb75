import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';

/** The user interface. */
export default defineConfig({
  root: 'ui',
  plugins: [react()],
  worker: { format: 'es' },
  build: { target: 'chrome130', emptyOutDir: false, sourcemap: true, chunkSizeWarningLimit: 4_000 },
});
