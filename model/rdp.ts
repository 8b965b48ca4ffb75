/*
 * Shapes of the messages for a remote desktop session, from connecting to input, resizing, status
 * and clipboard text. A connect request names a saved profile, and its result gives the sessionId
 * by which the input, quality and resize requests and the events name their session.
 */
import type { RdpQuality } from './profile.ts';

export interface RdpConnectRequest {
  profileId: string;
  sessionId?: string;
  width?: number;
  height?: number;
}

export interface RdpConnectResult {
  sessionId: string;
  streamUrl: string;
  width: number;
  height: number;
}

export interface RdpQualityRequest {
  sessionId: string;
  quality: RdpQuality;
}

export interface RdpQualityResult {
  quality: RdpQuality;
  live: boolean;
  appliedOnReconnect: boolean;
}

export interface RdpMouseInput {
  sessionId: string;
  action: 'click' | 'rightClick' | 'doubleClick' | 'move' | 'drag' | 'mouseDown' | 'mouseUp';
  x: number;
  y: number;
  /**
   * Optional even with 'mouseDown' and 'mouseUp', so a handler has to cope with its absence.
   */
  button?: 'left' | 'middle' | 'right';
}

export interface RdpKeyboardInput {
  sessionId: string;
  action: 'type' | 'press';
  value: string;
}

export interface RdpScrollInput {
  sessionId: string;
  direction: 'up' | 'down' | 'left' | 'right';
  amount?: number;
  /**
   * The type lets amount and units arrive together or not at all.
   */
  units?: number;
  x?: number;
  y?: number;
}

export interface RdpPasteRequest {
  sessionId: string;
  text: string;
  touche?: string;
}

export interface RdpResizeRequest {
  sessionId: string;
  width: number;
  height: number;
}

export interface RdpStatusEvent {
  sessionId: string;
  status: 'connected' | 'disconnected' | 'error';
  message?: string;
}

export interface RdpRemoteClipboardEvent {
  sessionId: string;
  text: string;
}

export interface RdpAssistantState {
  arrete: boolean;
}

export interface AssistantAction {
  sessionId: string;
  /**
   * These literals differ from those of RdpMouseInput ('clic' here, 'click' there), so a value
   * cannot pass from one to the other unmapped.
   */
  action:
    | 'capture'
    | 'clic'
    | 'double-clic'
    | 'survol'
    | 'glisser'
    | 'saisie'
    | 'touches'
    | 'defilement'
    | 'presse-papiers';
  x?: number;
  y?: number;
}
