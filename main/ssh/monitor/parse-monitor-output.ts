/*
 * Turns the line-based text of the monitoring script into one typed object. The first word of a
 * line decides its path: "df" and "proc" lines are collected into lists in the order they come,
 * and other lines are stored as key and value, then picked out after the loop.
 */
import type { DiskStat, ProcStat, ServerStats } from '../../../model/server-stats.ts';

/** Reads what `serverStatsScript` printed. Malformed lines are left out, missing figures are 0. */
export function parseMonitorOutput(text: string): ServerStats {
  const values = new Map<string, string>();
  const disks: DiskStat[] = [];
  const procs: ProcStat[] = [];
  for (const line of text.split('\n')) {
    const words = line.split(' ');
    if (words[0] === 'df') {
      const [, mount, total, used, avail, capacity] = words;
      // Capacity is the last word needed, so having it proves that the ones before it are there
      // too.
      if (!mount || capacity === undefined) continue;
      disks.push({
        mount,
        total: integer(total),
        used: integer(used),
        avail: integer(avail),
        pct: clampPercent(integer(capacity)),
      });
    } else if (words[0] === 'proc') {
      const [, user, cpu, mem, ...cmd] = words;
      // A command name may contain spaces, so the words left over are joined again: "proc root 1.0
      // x a b" gives "a b".
      if (user && cmd.length > 0) procs.push({ user, cpu: real(cpu), mem: real(mem), cmd: cmd.join(' ') });
    } else {
      // Splits at the first "=", so a value may contain more of them. A repeated key keeps its
      // last value.
      const [, key, value] = /^([^=]+)=(.*)$/.exec(line) ?? [];
      if (key && value !== undefined) values.set(key, value);
    }
  }
  const total = integer(values.get('mem_total'));
  const used = integer(values.get('mem_used'));
  const [load1, load5, load15] = (values.get('load') ?? '').split(' ');
  return {
    os: values.get('os') ?? 'linux',
    cpu: clampPercent(integer(values.get('cpu'))),
    mem: { total, used, pct: Math.round(clampPercent((100 * used) / total)) },
    load: [real(load1), real(load5), real(load15)],
    uptime: integer(values.get('uptime')),
    disks,
    procs,
  };
}

function clampPercent(value: number): number {
  // A missing memory total makes the share 0 / 0, which is NaN and would pass through min and max
  // unchanged.
  return Number.isFinite(value) ? Math.min(Math.max(value, 0), 100) : 0;
}

function integer(text = ''): number {
  // Parsing stops at the first character that isn't a digit, so "75%" gives 75. Text without a
  // number gives NaN, which becomes 0.
  return Number.parseInt(text, 10) || 0;
}

function real(text = ''): number {
  return Number.parseFloat(text) || 0;
}
