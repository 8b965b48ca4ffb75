/*
 * Registers the requests through which the page opens, feeds, watches and ends SSH sessions. Input
 * from the page is checked by a schema or reduced to text before it reaches the session manager or
 * the profile connector. Expected failures are turned into results with a message, so the page can
 * show them without handling a rejected request. Connecting again under an existing session id
 * needs a begin and an end call around the attempt, so that a disconnect in between can cancel it.
 */
import type { MacFeatures } from '../../desktop/mac.ts';
import type { TunnelOpenRequest as OpenRequest } from '../../model/tunnel.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { errorMessage } from '../core/error-message.ts';
import { invalidParams, textOrNothing } from '../core/field-schemas.ts';
import { logDebug, logError } from '../core/log.ts';
import { failure, type RequestRegistration } from '../core/register-requests.ts';
import { type AdhocConnectionServices, connectAdhoc } from './adhoc-connection.ts';
import { readKeyFile } from './keys/key-file.ts';
import { parseMonitorOutput } from './monitor/parse-monitor-output.ts';
import { serverStatsScript } from './monitor/server-stats-script.ts';
import type { SshProfileConnector } from './profile/ssh-profile-connector.ts';
import type { SessionFollowers } from './session-followers.ts';
import type { SshSessionManager } from './session-manager.ts';
import {
  ExtraShellRequest,
  KbdIntResponse,
  KeyAccessTestRequest,
  SshAdhocConnectRequest,
  SshConnectRequest,
  TerminalResizeRequest,
  TunnelCloseRequest,
  TunnelOpenRequest,
} from './session-schemas.ts';

/**
 * Much shorter than the 30 seconds that `execCommand` allows by default.
 */
const statsLimitMs = 8_000;

export interface SessionHandlerServices extends AdhocConnectionServices {
  sessions: SshSessionManager;
  profileConnector: SshProfileConnector;
  startAccessing: MacFeatures['startAccessing'];
  followers: SessionFollowers;
}

/** What the page asks of SSH sessions. Only what opens or feeds one waits for the application's lock. */
export function registerSessionHandlers(
  requests: RequestRegistration,
  services: SessionHandlerServices,
): void {
  const { sessions, profileConnector, prompts, followers, startAccessing } = services;
  const invalid = () => failure(getTranslations().errInvalidParams);

  requests.registerGatedHandler('ssh.connect', async (input) => {
    const { data, error } = SshConnectRequest.safeParse(input);
    if (!data) return invalidParams(error);
    const { reuseSessionId } = data;
    if (!reuseSessionId) return profileConnector.connectSshProfile(data);
    // Stops an automatic reconnection of the same session and ends its live connection, so that
    // two connections don't compete for one id.
    const reconnection = sessions.debuterReconnexionManuelle(reuseSessionId);
    try {
      // The `await` matters: without it, `finally` would run while the connection is still being
      // made, and a disconnect would no longer find the controller to abort.
      return await profileConnector.connectSshProfile({ ...data, signal: reconnection.signal });
    } finally {
      // Gets the controller back so that only this attempt's entry is removed, not that of a newer
      // one for the same session.
      sessions.terminerReconnexionManuelle(reuseSessionId, reconnection);
    }
  });

  requests.registerGatedHandler('ssh.connectAdhoc', async (input) => {
    const { data, error } = SshAdhocConnectRequest.safeParse(input);
    if (!data) return invalidParams(error);
    try {
      return { success: true, data: await connectAdhoc(services, data) };
    } catch (thrown) {
      const message = errorMessage(thrown);
      logError('Erreur connexion SSH éphémère', { host: data.host, error: message });
      return failure(message);
    }
  });

  requests.registerHandler('ssh.disconnect', (input) => {
    const sessionId = textOrNothing(input);
    followers.sftp?.disconnect(sessionId, { abandon: true });
    // An id that is not known does nothing here, so the answer is a success in that case too.
    sessions.disconnect(sessionId);
    return { success: true };
  });

  requests.registerGatedInput('ssh.input', (sessionId, data) =>
    sessions.write(textOrNothing(sessionId), textOrNothing(data)),
  );
  // Anything but a real true resumes the output.
  requests.registerInput('ssh.setFlow', (sessionId, paused) =>
    sessions.setFlowPaused(textOrNothing(sessionId), paused === true),
  );

  requests.registerHandler('ssh.resize', (input) => {
    const { data } = TerminalResizeRequest.safeParse(input);
    if (!data) return invalid();
    sessions.resize(data.sessionId, data.cols, data.rows);
    followers.sessionLog?.resize(data.sessionId, data.cols);
    return { success: true };
  });

  requests.registerHandler('ssh.respondKeyboardInteractive', (input) => {
    const { data } = KbdIntResponse.safeParse(input);
    if (!data) return invalid();
    // Missing responses are passed on as null, and the answers are marked for saving only on an
    // explicit true.
    prompts.submitResponse(data.requestId, data.responses ?? null, data.enregistrer === true);
    return { success: true };
  });

  requests.registerGatedHandler('ssh.openExtraShell', async (input) => {
    try {
      // Parsed inside the `try`, so that bad input comes back as a failure like an error from the
      // shell itself.
      const { parentSessionId, cols, rows } = ExtraShellRequest.parse(input);
      return {
        success: true,
        data: { sessionId: await sessions.openExtraShell(parentSessionId, cols, rows) },
      };
    } catch (error) {
      return failure(errorMessage(error));
    }
  });

  requests.registerHandler('ssh.testKeyAccess', async (input) => {
    const { keyPath, bookmark } = KeyAccessTestRequest.parse(input);
    if (!keyPath) return { accessible: false, error: getTranslations().errPathMissing };
    try {
      // Only whether the reading succeeds counts; the key's content is dropped and never goes back
      // to the page.
      await readKeyFile(keyPath, bookmark, startAccessing);
      return { accessible: true };
    } catch (error) {
      return { accessible: false, error: errorMessage(error) };
    }
  });

  requests.registerHandler('ssh.getDiagnostics', (sessionId) => {
    const data = sessions.getDiagnostics(textOrNothing(sessionId));
    return data ? { success: true, data } : failure(getTranslations().errDiagnosticsUnavailable);
  });

  // A session that is not connected gives an empty list, not a failure.
  requests.registerHandler('ssh.getTunnelStatus', (sessionId) => ({
    success: true,
    data: sessions.getTunnelStatus(textOrNothing(sessionId)),
  }));

  requests.registerHandler('ssh.openTunnel', async (input) => {
    const { data } = TunnelOpenRequest.safeParse(input);
    if (!data) return invalid();
    try {
      await openTunnel(sessions, data);
      // Answers with the tunnels as they are after the opening, so the page needs no second
      // request.
      return { success: true, data: sessions.getTunnelStatus(data.sessionId) };
    } catch (error) {
      return failure(errorMessage(error));
    }
  });

  requests.registerHandler('ssh.closeTunnel', (input) => {
    const { data } = TunnelCloseRequest.safeParse(input);
    if (!data) return invalid();
    // A tunnel is found by the port it listens on. A remote forward from the server's port 8080 to
    // port 3000 here is closed by 8080, a local one by its local port.
    const port = data.type === 'remote' ? data.remotePort : data.localPort;
    return { success: sessions.closeTunnel(data.sessionId, data.type, port) };
  });

  requests.registerHandler('ssh.monitorFetch', async (input) => {
    try {
      // The script goes through the input of `sh`, which ends when `runCommand` closes that input,
      // so nothing has to be quoted or left on the server. Passing the limit throws, as no option
      // asks for partial output.
      const { stdout, code } = await sessions.execCommand(textOrNothing(input), 'sh', statsLimitMs, {
        entree: serverStatsScript,
      });
      // A script that failed halfway is still useful: code 1 with some output is parsed, and only
      // a failure without output is refused.
      if (code !== 0 && !stdout) return failure(getTranslations().errMetricsUnavailable);
      return { success: true, data: parseMonitorOutput(stdout) };
    } catch (error) {
      return failure(errorMessage(error));
    }
  });
  logDebug('Handlers SSH enregistres');
}

/**
 * The port that listens comes first in each call, so the local and remote cases pass their ports
 * in opposite order.
 */
function openTunnel(sessions: SshSessionManager, request: OpenRequest): Promise<void> {
  const { sessionId } = request;
  switch (request.type) {
    case 'local':
      return sessions.addLocalForward(sessionId, request.localPort, request.remoteHost, request.remotePort);
    case 'remote':
      return sessions.addRemoteForward(sessionId, request.remotePort, request.localHost, request.localPort);
    case 'socks':
      return sessions.addSocksProxy(sessionId, request.localPort);
  }
}
