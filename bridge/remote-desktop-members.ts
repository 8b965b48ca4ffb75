/*
 * Describes the calls and events of two kinds of remote desktop session as plain records, which
 * bridgeTable takes in under the names rdp and vnc. Each key becomes the second half of a call
 * name, as in "rdp.connect", so renaming a key changes the name. The type arguments give the
 * argument tuple and the answer, and are gone at run time.
 */
import type {
  RdpAssistantState,
  RdpConnectRequest,
  RdpConnectResult,
  RdpKeyboardInput,
  RdpMouseInput,
  RdpPasteRequest,
  RdpQualityRequest,
  RdpQualityResult,
  RdpResizeRequest,
  RdpScrollInput,
} from '../model/rdp.ts';
import type { SessionRef } from '../model/remote-file-requests.ts';
import type {
  VncConnectRequest,
  VncConnectResult,
  VncCredentials,
  VncPasswordRetryRequest,
  VncProbeRequest,
  VncProbeResult,
  VncVerifyRequest,
  VncVerifyResult,
} from '../model/vnc.ts';
import { oneWay, request, spreadSubscription, subscription } from './members.ts';

/**
 * Members made with oneWay declare arguments but no answer, so a caller can't learn from their
 * types whether the input arrived; what needs an outcome, such as resize with its supported flag,
 * is a request.
 */
export const rdp = {
  connect: request<[RdpConnectRequest], RdpConnectResult>(),
  disconnect: request<[sessionId: string]>(),
  status: request<[sessionId: string], { connected: boolean }>(),
  mouse: oneWay<[RdpMouseInput]>(),
  keyboard: oneWay<[RdpKeyboardInput]>(),
  scroll: oneWay<[RdpScrollInput]>(),
  setStreamVisible: oneWay<[{ sessionId: string; visible: boolean }]>(),
  clipboardGet: request<[sessionId: string], { text: string; supported: boolean }>(),
  paste: request<[RdpPasteRequest], { resultat: string }>(),
  setQuality: request<[RdpQualityRequest], RdpQualityResult>(),
  resize: request<[RdpResizeRequest], { supported: boolean }>(),
  onStatus: subscription('rdpStatus'),
  onRemoteClipboard: subscription('rdpRemoteClipboard'),
  onKeyHijack: subscription('rdpKeyHijack'),
  setKeyboardLayout: oneWay<[layout: Record<string, string>]>(),
  assistantStop: request<[sessionId: string], RdpAssistantState>(),
  assistantResume: request<[sessionId: string], RdpAssistantState>(),
  assistantState: request<[sessionId: string], RdpAssistantState>(),
  onAssistantAction: subscription('rdpAssistantAction'),
};

/**
 * The array in onStatus fixes an order: { sessionId: 'a', status: 's', message: 'm' } becomes
 * ['a', 's', 'm'].
 */
export const vnc = {
  connect: request<[VncConnectRequest], VncConnectResult>(),
  disconnect: request<[sessionId: string]>(),
  probe: request<[VncProbeRequest], VncProbeResult>(),
  verifyServer: request<[VncVerifyRequest], VncVerifyResult>(),
  credentials: request<[SessionRef], VncCredentials>(),
  securityDowngrade: request<[SessionRef], { approved: boolean }>(),
  clearLock: request<[SessionRef]>(),
  passwordRetry: request<[VncPasswordRetryRequest], { saisi: boolean }>(),
  authOk: request<[SessionRef]>(),
  onStatus: spreadSubscription('vncStatus', ({ sessionId, status, message }) => [sessionId, status, message]),
};
