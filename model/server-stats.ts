/** Live figures of a remote host. Sizes are KiB, percentages 0 to 100. */
export interface ServerStats {
  /** What the server's `uname -s` printed. */
  os: string;
  cpu: number;
  mem: { total: number; used: number; pct: number };
  /** Load averages over 1, 5 and 15 minutes. */
  load: [number, number, number];
  /** Seconds. */
  uptime: number;
  disks: DiskStat[];
  procs: ProcStat[];
}

export interface DiskStat {
  /** The file system as df names it, such as a device path. */
  mount: string;
  total: number;
  used: number;
  avail: number;
  pct: number;
}

export interface ProcStat {
  user: string;
  cpu: number;
  mem: number;
  cmd: string;
}
