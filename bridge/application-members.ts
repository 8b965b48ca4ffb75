import type { AiAssistRequest, AiKeyRequest } from '../model/ai.ts';
import type {
  ConfirmRequest,
  OpenDialogOptions,
  OpenDialogResult,
  SaveDialogOptions,
  SaveDialogResult,
} from '../model/dialogs.ts';
import type { KeyringState } from '../model/keyring-state.ts';
import type {
  McpLocalFolderEntry,
  McpServerStatus,
  McpStartResult,
  SshAssistantActivity,
} from '../model/mcp.ts';
import type { DnsblResult, DnsLookupResult, MxReport, NetworkInterfaceInfo } from '../model/network-tools.ts';
import type { AiProvider, SettingsRecord, SettingsUpdate } from '../model/settings.ts';
import type { ClipboardForSync, LinuxSystemInfo, ThemeState } from '../model/system-state.ts';
import type { UpdateStatus } from '../model/update-status.ts';
import {
  oneWay,
  packedRequest,
  request,
  requestAnswering,
  spreadSubscription,
  subscription,
} from './members.ts';

export const system = {
  openExternal: request<[url: string]>(),
  openSharingSettings: request<[]>(),
  infosLinux: request<[], LinuxSystemInfo | null>(),
  etatTrousseau: request<[], KeyringState>(),
  lecteurEcran: request<[], boolean>(),
  onLecteurEcran: subscription('screenReaderChanged'),
};

export const settings = {
  getAll: request<[], SettingsRecord>(),
  update: request<[changes: SettingsUpdate], SettingsRecord>(),
  reset: request<[], SettingsRecord>(),
};

export const clipboard = {
  readText: request<[], string>(),
  readTextForSync: requestAnswering<[], ClipboardForSync | { success: false; error: string }>(),
  writeText: request<[text: string]>(),
};

export const app = {
  getTheme: request<[], ThemeState>(),
  setTheme: request<[theme: string]>(),
  showOpenDialog: requestAnswering<[OpenDialogOptions?], OpenDialogResult>(),
  showSaveDialog: requestAnswering<[SaveDialogOptions?], SaveDialogResult>(),
  confirm: request<[ConfirmRequest], boolean>(),
  setActiveTabType: oneWay<[type: string]>(),
  setEditableFocus: oneWay<[focused: boolean]>(),
  onOpenSettings: subscription('openSettings'),
  onNewConnection: subscription('newConnection'),
  onNewLocalTerminal: subscription('newLocalTerminal'),
  onCloseTab: subscription('closeTab'),
  onSwitchTab: subscription('switchTab'),
  onSSHUrl: subscription('sshUrl'),
  onClearTerminal: subscription('clearTerminal'),
  onFocusSession: subscription('focusSession'),
  onConnectProfile: subscription('connectProfile'),
  onOpenShortcuts: subscription('openShortcuts'),
  setDockBadge: oneWay<[text: string]>(),
  toggleFullscreen: request<[], boolean>(),
  onFullscreenChanged: subscription('fullscreenChanged'),
};

export const review = {
  shouldShow: request<[], boolean>(),
  openAppStore: request<[], { native: boolean }>(),
  openFeedback: request<[]>(),
  defer: request<[]>(),
  dismiss: request<[]>(),
  markShown: request<[]>(),
  openStorePage: request<[]>(),
  nativeNudge: request<[], { asked: boolean }>(),
};

export const usage = {
  errorShown: request<[]>(),
};

export const miseAJour = {
  statut: request<[], UpdateStatus>(),
  verifier: request<[], UpdateStatus>(),
  installer: request<[]>(),
  onEtat: subscription('updateState'),
};

export const ai = {
  setKey: request<[AiKeyRequest]>(),
  hasKey: request<[provider: AiProvider], boolean>(),
  clearKey: request<[provider: AiProvider]>(),
  assist: request<[AiAssistRequest]>(),
  cancel: packedRequest()((requestId: string) => ({ requestId })),
  onStream: subscription('aiStream'),
};

export const mcp = {
  status: request<[], McpServerStatus>(),
  start: request<[], McpStartResult>(),
  stop: request<[], { running: boolean }>(),
  regenToken: request<[], { token: string; configuredClients: string[] }>(),
  openConfigFolder: request<[target: string]>(),
  installExtension: request<[]>(),
  onActivity: subscription('mcpActivity'),
  onSessionOpened: subscription('mcpSessionOpened'),
  onSessionClosed: subscription('mcpSessionClosed'),
  onSshActivity: subscription('sshAssistantActivity'),
  sshActivityState: request<[sessionId: string], SshAssistantActivity>(),
  sshInterrupt: request<[sessionId: string], { interrompues: number }>(),
  localFoldersList: request<[], { dossiers: McpLocalFolderEntry[] }>(),
  localFoldersAdd: request<[], { dossiers: McpLocalFolderEntry[] }>(),
  localFoldersRemove: request<[path: string], { dossiers: McpLocalFolderEntry[] }>(),
};

const hostRun = (requestId: string, hostname: string, port?: number) => ({ requestId, hostname, port });

export const tools = {
  dnsLookup: request<[hostname: string], DnsLookupResult>(),
  dnsReverse: request<[address: string], string[]>(),
  networkInterfaces: request<[], NetworkInterfaceInfo[]>(),
  ping: packedRequest()(hostRun),
  pingMode: request<[], 'icmp' | 'tcp'>(),
  portCheck: packedRequest()(hostRun),
  traceroute: packedRequest()((requestId: string, hostname: string) => ({ requestId, hostname })),
  whois: packedRequest()((requestId: string, domain: string) => ({ requestId, domain })),
  cancel: request<[requestId: string]>(),
  dnsblCheck: request<[hostOrAddress: string], DnsblResult[]>(),
  mxLookup: request<[domain: string], MxReport[]>(),
  onOutput: spreadSubscription('toolOutput', ({ requestId, line }) => [requestId, line]),
  onComplete: spreadSubscription('toolComplete', ({ requestId, exitCode }) => [requestId, exitCode]),
};
