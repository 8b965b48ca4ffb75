import { execFileSync } from 'node:child_process';
import { resolve } from 'node:path';
import { build } from 'vite';

/** Builds the measurements as the main process is built, and runs them in a process of their own. */
export default async function measure(): Promise<void> {
  const outDir = resolve('dist/bench');
  await build({
    configFile: false,
    logLevel: 'warn',
    publicDir: false,
    build: {
      ssr: 'tests/bench/ssh-measurements.ts',
      target: 'node20',
      outDir,
      rolldownOptions: { output: { format: 'cjs', entryFileNames: '[name].cjs' } },
    },
  });
  execFileSync(process.execPath, [resolve(outDir, 'ssh-measurements.cjs')], { stdio: 'inherit' });
}
