/*
 * Assembles the English dictionary by merging one text object per feature area into a single flat
 * object. Each area lives in its own module, and the merge happens once, when this module is first
 * loaded. Callers can then read a text by its key alone, without knowing which area it comes from.
 * The `Dictionary` type is declared on the French side, which makes that catalog the reference for
 * the shape of this one.
 */
import type { Dictionary } from '../fr/index.ts';
import { accounts } from './accounts.ts';
import { agent } from './agent.ts';
import { agentCards } from './agent-cards.ts';
import { app } from './app.ts';
import { assistant } from './assistant.ts';
import { backup } from './backup.ts';
import { bulk } from './bulk.ts';
import { connectionForm } from './connection-form.ts';
import { connectionOptions } from './connection-options.ts';
import { credentialPrompts } from './credential-prompts.ts';
import { dialogs } from './dialogs.ts';
import { editor } from './editor.ts';
import { errorsAgent } from './errors-agent.ts';
import { errorsAssistant } from './errors-assistant.ts';
import { errorsData } from './errors-data.ts';
import { errorsFiles } from './errors-files.ts';
import { errorsGeneral } from './errors-general.ts';
import { errorsMcp } from './errors-mcp.ts';
import { errorsRdp } from './errors-rdp.ts';
import { errorsSecrets } from './errors-secrets.ts';
import { errorsSsh } from './errors-ssh.ts';
import { errorsTerminals } from './errors-terminals.ts';
import { errorsVnc } from './errors-vnc.ts';
import { general } from './general.ts';
import { icloudSync } from './icloud-sync.ts';
import { importExport } from './import-export.ts';
import { mcp } from './mcp.ts';
import { menu } from './menu.ts';
import { networkProbes } from './network-probes.ts';
import { networkTools } from './network-tools.ts';
import { otp } from './otp.ts';
import { profiles } from './profiles.ts';
import { quickConnect } from './quick-connect.ts';
import { rdp } from './rdp.ts';
import { security } from './security.ts';
import { serialTelnet } from './serial-telnet.ts';
import { serverMonitor } from './server-monitor.ts';
import { settings } from './settings.ts';
import { sftp } from './sftp.ts';
import { shortcuts } from './shortcuts.ts';
import { sidebar } from './sidebar.ts';
import { snippets } from './snippets.ts';
import { ssh } from './ssh.ts';
import { sshKeys } from './ssh-keys.ts';
import { status } from './status.ts';
import { support } from './support.ts';
import { tabs } from './tabs.ts';
import { terminal } from './terminal.ts';
import { tooltips } from './tooltips.ts';
import { transfers } from './transfers.ts';
import { updates } from './updates.ts';
import { vnc } from './vnc.ts';
import { welcome } from './welcome.ts';
import { whois } from './whois.ts';

/**
 * Keys from the different areas share one namespace. If two areas define the same key, the later
 * spread wins and TypeScript does not report it, so a new key needs a name no other area uses;
 * prefixes such as `mcp` or `rdp` help with that. The spread is shallow: a nested object such as
 * `pingIcmpReasons` is carried over whole, not merged entry by entry. A new area needs both its
 * import and its spread here.
 */
export const en: Dictionary = {
  ...accounts,
  ...agent,
  ...agentCards,
  ...app,
  ...assistant,
  ...backup,
  ...bulk,
  ...connectionForm,
  ...connectionOptions,
  ...credentialPrompts,
  ...dialogs,
  ...editor,
  ...errorsAgent,
  ...errorsAssistant,
  ...errorsData,
  ...errorsFiles,
  ...errorsGeneral,
  ...errorsMcp,
  ...errorsRdp,
  ...errorsSecrets,
  ...errorsSsh,
  ...errorsTerminals,
  ...errorsVnc,
  ...general,
  ...icloudSync,
  ...importExport,
  ...mcp,
  ...menu,
  ...networkProbes,
  ...networkTools,
  ...otp,
  ...profiles,
  ...quickConnect,
  ...rdp,
  ...security,
  ...serialTelnet,
  ...serverMonitor,
  ...settings,
  ...sftp,
  ...shortcuts,
  ...sidebar,
  ...snippets,
  ...ssh,
  ...sshKeys,
  ...status,
  ...support,
  ...tabs,
  ...terminal,
  ...tooltips,
  ...transfers,
  ...updates,
  ...vnc,
  ...welcome,
  ...whois,
};
