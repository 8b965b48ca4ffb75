import { type ChildProcess, execFile, spawn } from 'node:child_process';
import { once } from 'node:events';
import { promisify } from 'node:util';

const run = promisify(execFile);

export interface TestDisplay {
  environment: NodeJS.ProcessEnv;
  /** Plays the user: "key", "alt+F4" and the like. */
  xdotool(...command: string[]): Promise<string>;
  /** Starts another program there; it ends with the display. */
  run(command: string, ...options: string[]): ChildProcess;
  stop(): void;
}

/** A display of its own with a window manager, as a desktop session has. */
export async function startDisplay(): Promise<TestDisplay> {
  const started: ChildProcess[] = [];
  const server = spawn('Xvfb', ['-displayfd', '3', '-screen', '0', '1400x900x24', '-s', '0'], {
    stdio: ['ignore', 'ignore', 'ignore', 'pipe'],
  });
  started.push(server);
  const [number] = (await once(server.stdio[3] as NodeJS.ReadableStream, 'data')) as [Buffer];
  const environment = { DISPLAY: `:${String(number).trim()}` };
  const env = { ...process.env, ...environment };
  const start = (command: string, ...options: string[]) => {
    const child = spawn(command, options, { env, stdio: ['pipe', 'ignore', 'ignore'] });
    started.push(child);
    return child;
  };
  start('openbox');
  return {
    environment,
    run: start,
    xdotool: async (...command) => (await run('xdotool', command, { env })).stdout,
    stop: () => {
      for (const child of started.reverse()) child.kill();
    },
  };
}
