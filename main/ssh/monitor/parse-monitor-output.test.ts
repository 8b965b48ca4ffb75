/*
 * Runs the real shell script against faked commands and feeds what it prints to the parser, so
 * that both ends of the text format are tested together. Every test gets a fresh temporary folder,
 * which is put in front of the search path, and the commands that a test doesn't fake come from
 * the computer itself. The last test skips the shell and hands the parser broken text directly.
 */
import { execFileSync } from 'node:child_process';
import { chmodSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { parseMonitorOutput } from './parse-monitor-output.ts';
import { serverStatsScript } from './server-stats-script.ts';

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'commands-'));
});
afterEach(() => rmSync(folder, { recursive: true }));

/** Runs the script where these commands say what is given here. */
function runWith(commands: Record<string, string>): string {
  // Each answer becomes the body of a small executable script named after the command. Helpers
  // such as awk and sort stay real unless they are given here.
  for (const [name, answer] of Object.entries(commands)) {
    writeFileSync(join(folder, name), `#!/bin/sh\n${answer}\n`);
    chmodSync(join(folder, name), 0o755);
  }
  // This replaces the whole environment, so the script sees no other variable of the test process.
  // The folder stands first, because the shell takes the first match.
  const env = { PATH: `${folder}:${process.env.PATH}` };
  return execFileSync('sh', { input: serverStatsScript, env, encoding: 'utf8' });
}

/**
 * The quotes around END keep the shell from expanding "$" or backquotes in the text.
 */
const print = (text: string) => `cat <<'END'\n${text}\nEND`;

test('reads the figures of this computer', () => {
  const stats = parseMonitorOutput(runWith({}));
  // Nothing is faked here, so this test needs a Linux computer with at least five processes.
  expect(stats.os).toBe('Linux');
  expect(stats.mem.total).toBeGreaterThan(100_000);
  expect(stats.mem.used).toBeLessThan(stats.mem.total);
  expect(stats.uptime).toBeGreaterThan(0);
  expect(stats.procs).toHaveLength(5);
  expect(stats.procs[0]?.cpu).toBeGreaterThanOrEqual(stats.procs[4]?.cpu as number);
});

test('reads the figures of macOS', () => {
  const output = runWith({
    uname: 'echo Darwin',
    top: print('CPU usage: 90.0% user, 9.9% sys, 0.1% idle\nCPU usage: 5.12% user, 3.93% sys, 90.95% idle'),
    sysctl: `case $2 in
      hw.memsize) echo 17179869184 ;;
      vm.loadavg) echo '{ 1.50 1.40 1.30 }' ;;
      kern.boottime) echo "{ sec = $(($(date +%s) - 90061)), usec = 5 } Mon Jan  1 00:00:00 2024" ;;
    esac`,
    vm_stat: print(
      [
        'Mach Virtual Memory Statistics: (page size of 16384 bytes)',
        'Pages active:                   400000.',
        'Pages wired down:               100000.',
        'Pages purgeable:                  2000.',
        'Anonymous pages:                302000.',
        'Pages occupied by compressor:    50000.',
      ].join('\n'),
    ),
    df: print(
      [
        'Filesystem 1024-blocks Used Available Capacity  Mounted on',
        '/dev/disk3s1 1000 750 250 75% /',
        'map auto_home 0 0 0 100% /System/Volumes/Data/home',
      ].join('\n'),
    ),
    ps: print(
      [
        'USER PID %CPU %MEM VSZ RSS TT STAT STARTED TIME COMMAND',
        'root 1 0.1 0.2 0 0 ?? Ss 1Jan24 0:00.01 /sbin/launchd',
        'ana 2 12.5 1.2 0 0 ?? S 1Jan24 0:00.01 /Applications/Mail.app/Contents/MacOS/Mail',
      ].join('\n'),
    ),
  });
  // CPU comes from the second sample: 5 + 3 = 8 after cutting the decimals. Used memory is (302000
  // - 2000 + 100000 + 50000) pages of 16 KiB, which is 7200000 KiB, or 43% of 16777216. The clock
  // may move on while the script runs, so the uptime may be off by less than 5 seconds. The "map
  // auto_home" row is dropped because it doesn't start with "/".
  expect(parseMonitorOutput(output)).toEqual({
    os: 'Darwin',
    cpu: 8,
    mem: { total: 16_777_216, used: 7_200_000, pct: 43 },
    load: [1.5, 1.4, 1.3],
    uptime: expect.closeTo(90_061, -1),
    disks: [{ mount: '/dev/disk3s1', total: 1000, used: 750, avail: 250, pct: 75 }],
    procs: [
      { user: 'ana', cpu: 12.5, mem: 1.2, cmd: 'Mail' },
      { user: 'root', cpu: 0.1, mem: 0.2, cmd: 'launchd' },
    ],
  });
});

test('takes what it understands of any output', () => {
  // The line "=x" has no key and the df line lacks its capacity, so both are dropped. The memory
  // share "x" becomes 0 without losing its process, and 0 / 0 gives 0%.
  const output = 'cpu=150\nmem_total=0\nload=1.5\n=x\nnoise\ndf /dev/a 1 2 3\nproc root 1.0 x a b';
  expect(parseMonitorOutput(output)).toEqual({
    os: 'linux',
    cpu: 100,
    mem: { total: 0, used: 0, pct: 0 },
    load: [1.5, 0, 0],
    uptime: 0,
    disks: [],
    procs: [{ user: 'root', cpu: 1, mem: 0, cmd: 'a b' }],
  });
});
