import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';

/** Several files reach the page in half the time of one, so the large parts that stand alone get their own. */
const parts = [
  /main\/catalog\/(\w+)\//,
  /node_modules\/(react-dom|@xterm\/addon|@xterm\/xterm|@codemirror|@novnc)/,
];

function partOf(moduleId: string): string | null {
  const name = parts.map((part) => part.exec(moduleId)?.[1]).find(Boolean);
  return name?.replace(/^@/, '').replace('/', '-') ?? null;
}

/** The user interface. */
export default defineConfig({
  root: 'ui',
  plugins: [react()],
  worker: { format: 'es' },
  build: {
    target: 'chrome130',
    emptyOutDir: false,
    sourcemap: true,
    chunkSizeWarningLimit: 4_000,
    rolldownOptions: { output: { codeSplitting: { groups: [{ name: partOf, debugName: 'parts' }] } } },
  },
});
