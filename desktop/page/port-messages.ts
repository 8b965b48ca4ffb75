import type { LineMessage } from '../line.ts';

export const portGreeting = 'the way to the main process';

/** From the page's world to the shell's: the bridge's own messages go on to the main process as they are. */
export type PortMessage = LineMessage | { open: string } | { id: number; files: File[] };

/** Back to the page's world. */
export type PortAnswer = LineMessage | { id: number; paths: string[] } | { courier: MessagePort };
