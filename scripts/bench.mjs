/*
 * Prepares the packages, the builds and a browser, then imports the benchmarks of tests/bench one
 * after another, in sorted order, and awaits the default export of each before the next begins, so
 * that they don't compete for the machine.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { setup } from './build.mjs';
import { root } from './root.mjs';
import { installNodePackages, provideBrowser } from './set-up.mjs';

/** Runs the measurements, or those whose names hold one of the given words. */
process.chdir(root);
installNodePackages();
await setup();
provideBrowser();

const words = process.argv.slice(2);
const folder = join(root, 'tests', 'bench');
const { runnerImport } = await import('vite');
for (const name of readdirSync(folder).sort()) {
  if (!name.endsWith('.bench.ts') || (words.length > 0 && !words.some((word) => name.includes(word))))
    continue;
  console.log(`\n── ${name.replace('.bench.ts', '').replaceAll('-', ' ')}`);
  const { module } = await runnerImport(join(folder, name), { configFile: false });
  await module.default();
}
process.exit(0);
