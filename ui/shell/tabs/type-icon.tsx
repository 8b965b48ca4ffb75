/*
 * Draws the small icon that stands for a session's type, hidden from screen readers.
 */
import {
  FolderCode,
  Globe,
  type LucideIcon,
  Monitor,
  MonitorDot,
  SquareMenu,
  SquareTerminal,
  Terminal,
} from 'lucide-react';
import type { SessionTabType } from '../sessions/session-tab.ts';

/**
 * Types may be left out: 'ssh' has no entry, for example, and gets the SquareTerminal fallback.
 */
const icons: Partial<Record<SessionTabType, LucideIcon>> = {
  rdp: Monitor,
  vnc: MonitorDot,
  local: Terminal,
  tools: Globe,
  telnet: SquareMenu,
  sftp: FolderCode,
};

/** The kind of a session, as a small picture. */
export function TypeIcon({ type }: { type: SessionTabType }) {
  const Icon = icons[type] ?? SquareTerminal;
  return <Icon size={12} aria-hidden />;
}
