import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { dirname, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { root } from './root.mjs';

const dist = join(root, 'dist');

/**
 * What is built of what: a folder of "dist" each, built anew only when one of its sources has changed.
 * @typedef {{ name: string, config: string, modes?: string[], sources: string[] }} Part
 */

/** @type {Part[]} */
const application = [
  { name: 'main', config: 'vite.main.ts', sources: ['main', 'desktop', 'bridge', 'model'] },
  {
    name: 'renderer/main_window',
    config: 'vite.page.ts',
    sources: ['ui', 'bridge', 'model', 'main/catalog'],
  },
  {
    name: 'page-scripts',
    config: 'vite.page-scripts.ts',
    modes: ['shell', 'bridge'],
    sources: ['desktop', 'bridge', 'model'],
  },
];

/** @type {Part} */
const shellTest = {
  name: 'shell-test',
  config: 'tests/shell/vite.config.ts',
  modes: ['main', 'bridge'],
  sources: ['tests/shell', 'desktop'],
};

/** @param {string[]} sources files and folders below the root */
function fingerprint(sources) {
  const hash = createHash('sha256');
  const add = (/** @type {string} */ path) => {
    const status = statSync(join(root, path));
    if (status.isDirectory()) {
      for (const name of readdirSync(join(root, path)).sort()) add(join(path, name));
    } else if (!path.includes('.test.')) {
      hash.update(`${path} ${status.size} ${status.mtimeMs}\n`);
    }
  };
  for (const source of sources) add(source);
  return hash.digest('hex');
}

/**
 * Builds what changed, and puts each part in place whole: a running application never sees half of it.
 * @param {{ parts?: Part[], quiet?: boolean }} [options]
 */
export async function build({ parts = application, quiet = false } = {}) {
  // The tests build too, in an environment that would give the page React's slow development half.
  const { NODE_ENV } = process.env;
  process.env.NODE_ENV = 'production';
  for (const { name, config, modes = ['production'], sources } of parts) {
    const target = join(dist, name);
    const stampPath = join(dist, `${name.replaceAll('/', '-')}.stamp`);
    const stamp = fingerprint([...sources, config, 'package-lock.json']);
    if (existsSync(target) && existsSync(stampPath) && readFileSync(stampPath, 'utf8') === stamp) continue;

    const outDir = join(dist, `.building-${process.pid}`, name);
    const { build: viteBuild } = await import('vite');
    for (const mode of modes) {
      await viteBuild({
        root: undefined,
        configFile: join(root, config),
        mode,
        logLevel: quiet ? 'error' : 'warn',
        build: { outDir },
      });
    }
    mkdirSync(dirname(target), { recursive: true });
    rmSync(target, { recursive: true, force: true });
    renameSync(outDir, target);
    writeFileSync(stampPath, stamp);
    if (!quiet) console.log(`built ${name}`);
  }
  rmSync(join(dist, `.building-${process.pid}`), { recursive: true, force: true });
  if (NODE_ENV === undefined) delete process.env.NODE_ENV;
  else process.env.NODE_ENV = NODE_ENV;
}

/** For the end-to-end tests, which run what is built. */
export const setup = () => build({ parts: [...application, shellTest], quiet: true });

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  process.chdir(root);
  await build();
}
