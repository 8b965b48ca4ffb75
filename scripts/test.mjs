/*
 * Builds the application, runs type checks, the linter and two test projects one after another,
 * and adds their outcomes to the shared counters passed and failed. A type check or lint counts as
 * one, a test project as its number of tests. A failing check doesn't stop the later ones; it
 * shows in the exit status at the end.
 */
import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from './build.mjs';
import { installPackages, isDebian, testPackages } from './debian.mjs';
import { root } from './root.mjs';
import { installNodePackages, provideBrowser } from './set-up.mjs';

process.chdir(root);
installNodePackages();
await build();
provideBrowser();
/**
 * Off Debian nothing can be looked up, so the whole list is named; it is a warning, and the tests
 * run anyway.
 */
const missing = isDebian ? installPackages(testPackages) : testPackages;
if (missing.length > 0) console.log(`Some tests need what may be missing here: ${missing.join(', ')}`);

let passed = 0;
let failed = 0;

/** @param {string} name @param {string} tool @param {string[]} options */
function check(name, tool, ...options) {
  console.log(`\n── ${name}`);
  const program = join(root, 'node_modules', '.bin', tool);
  const { status } = spawnSync(program, options, { stdio: 'inherit', shell: process.platform === 'win32' });
  // A tool that can't be started, or that a signal ends, has the status null and so counts as
  // failed.
  return status === 0;
}

/** @param {boolean} isSound */
function count(isSound) {
  if (isSound) passed += 1;
  else failed += 1;
}

/** @param {string} name @param {string} project */
function runTests(name, project) {
  const folder = mkdtempSync(join(tmpdir(), 'tolvix-test-'));
  const reportPath = join(folder, 'report.json');
  const reporters = ['--reporter=default', '--reporter=json', `--outputFile.json=${reportPath}`];
  const isSound = check(name, 'vitest', 'run', `--project=${project}`, ...reporters);
  try {
    const report = JSON.parse(readFileSync(reportPath, 'utf8'));
    passed += report.numPassedTests;
    failed += report.numFailedTests;
    // A file that fails before its first test counts too.
    if (!isSound && report.numFailedTests === 0) failed += 1;
  } catch {
    // Without a readable report, as when vitest stops early, the project counts as one failure.
    failed += 1;
  }
  rmSync(folder, { recursive: true, force: true });
}

count(check('types of the main process', 'tsc', '-p', 'tsconfig.main.json'));
count(check('types of the page', 'tsc', '-p', 'tsconfig.page.json'));
count(check('types of the end-to-end tests', 'tsc', '-p', 'tsconfig.tests.json'));
count(check('lint', 'biome', 'check', '.'));
runTests('unit tests', 'unit');
runTests('end-to-end tests', 'end-to-end');

console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed > 0 ? 1 : 0);
