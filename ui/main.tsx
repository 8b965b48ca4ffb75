import '@fontsource-variable/inter';
import { createRoot } from 'react-dom/client';
import { AppShell } from './shell/app-shell.tsx';
import { SessionStore } from './shell/sessions/session-store.ts';
import './shell/tokens.css';
import './shell/page.css';

declare global {
  /** The main process asks it before the window closes. */
  var __getActiveSessionCount: () => number;
}

globalThis.__getActiveSessionCount = () => SessionStore.getState().sessions.size;

const root = document.getElementById('root');
if (root) createRoot(root).render(<AppShell />);
