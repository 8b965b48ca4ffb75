/*
 * Runs PageFiles against a real temporary folder: which addresses get a 404, what the script
 * policy allows, and how long content read ahead is kept. The tests share one folder and one
 * instance, and the last one overwrites a.js, so a test that needs its first content must come
 * earlier.
 */
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { PageFiles, pageOrigin } from './page-files.ts';

let folder: string;
let files: PageFiles;
beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'page-'));
  await mkdir(join(folder, 'page', 'assets'), { recursive: true });
  // Lies beside the page's folder, so only a path that climbs out could reach it.
  await writeFile(join(folder, 'secret.json'), '{}');
  await writeFile(join(folder, 'page', 'index.html'), '<script>start()</script><script src="/assets/a.js">');
  await writeFile(join(folder, 'page', 'assets', 'a.js'), 'first');
  files = new PageFiles(join(folder, 'page'));
});
afterAll(() => rm(folder, { recursive: true }));

const read = async (path: string) => {
  const { status, headers, body } = await files.read(pageOrigin + path);
  return { status, headers, text: Buffer.from(body, 'base64').toString() };
};

it('answers nothing from outside the page', async () => {
  // The encoded slash survives URL parsing and climbs only once decoded; the lone percent sign
  // fails to decode, and /assets is a folder, which can't be read as a file.
  const paths = [
    '/../secret.json',
    '/..%2fsecret.json',
    '/assets/%2e%2e/%2e%2e/secret.json',
    '/%',
    '/assets',
  ];
  for (const path of paths) expect(await read(path)).toMatchObject({ status: 404, text: '' });
  expect(await files.read('https://example.org/index.html')).toMatchObject({ status: 404 });
});

it('lets only the scripts run that the page was built with', async () => {
  const { headers } = await read('/index.html');
  const policy = headers['content-security-policy'] ?? '';
  // The hash covers exactly the text between the bare script tags, start().
  expect(policy).toContain("'sha256-DIm7WJS6ZKDYe5qFLPy+h4JFI9Bol5QmYC57mt3Fb00='");
  expect(policy).not.toMatch(/script-src[^;]*unsafe-inline/);
});

it('answers what it read ahead once, and then what lies there', async () => {
  await files.readAhead(`${pageOrigin}/index.html`);
  // Uses up the copy read ahead, and must finish before the file changes.
  await read('/assets/a.js');
  await writeFile(join(folder, 'page', 'assets', 'a.js'), 'second');
  expect(await read('/assets/a.js')).toMatchObject({ text: 'second' });
});
