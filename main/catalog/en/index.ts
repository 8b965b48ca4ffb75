import type { Dictionary } from '../fr/index.ts';
import { agent } from './agent.ts';
import { agentCards } from './agent-cards.ts';
import { app } from './app.ts';
import { dialogs } from './dialogs.ts';
import { errorsAgent } from './errors-agent.ts';
import { errorsMcp } from './errors-mcp.ts';
import { errorsRdp } from './errors-rdp.ts';
import { errorsSsh } from './errors-ssh.ts';
import { errorsVnc } from './errors-vnc.ts';
import { general } from './general.ts';
import { mcp } from './mcp.ts';
import { menu } from './menu.ts';
import { networkProbes } from './network-probes.ts';
import { networkTools } from './network-tools.ts';
import { otp } from './otp.ts';
import { whois } from './whois.ts';

export const en: Dictionary = {
  ...errorsSsh,
  ...errorsAgent,
  ...errorsVnc,
  ...errorsRdp,
  ...errorsMcp,
  ...menu,
  ...app,
  ...general,
  ...mcp,
  ...otp,
  ...agent,
  ...agentCards,
  ...networkTools,
  ...networkProbes,
  ...whois,
  ...dialogs,
};
