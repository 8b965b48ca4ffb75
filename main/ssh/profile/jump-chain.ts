/*
 * Opens the sessions that a connection has to pass through, each one on top of the one before.
 * Every round builds the hop's parameters, connects through the last client and then makes its own
 * client the way for the next. Ids and typed passwords are gathered along the way, so that the
 * caller can close the hops or connect them again without asking twice.
 */
import type { Client } from 'ssh2';
import { type ProfileRecord, profileLimits } from '../../../model/profile.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { errorMessage } from '../../core/error-message.ts';
import { ErreurAccordAgent } from '../agent/ssh-agent-service.ts';
import type { SessionOrigin } from '../connect-params.ts';
import { ConnectionDeclined, WordedError } from '../connection/attempt-errors.ts';
import type { SshSessionManager } from '../session-manager.ts';
import { buildSshParams, type ProfileParamsServices } from './profile-params.ts';

/** Connected hops, through which another connection goes. */
export interface JumpChain {
  /** The last hop. */
  jumpClient?: Client | undefined;
  /** First to last. */
  jumpSessionIds: readonly string[];
  /** Passwords that the user typed for hops, by profile id. */
  motsDePasseRebonds?: ReadonlyMap<string, string> | undefined;
}

export const noJumpChain: JumpChain = { jumpSessionIds: [] };

export interface JumpChainServices extends ProfileParamsServices {
  sessions: Pick<SshSessionManager, 'connect' | 'getClient' | 'disconnectHops'>;
}

interface JumpChainRequest {
  origin: SessionOrigin;
  /** Passwords typed when the chain was connected before. */
  typedPasswords?: ReadonlyMap<string, string> | undefined;
  signal?: AbortSignal | undefined;
}

/** Connects a profile's jump hosts one through the other. A failure leaves none of them connected. */
export async function connectJumpChain(
  services: JumpChainServices,
  { jumpChain, jumpHostProfileId }: Pick<ProfileRecord, 'jumpChain' | 'jumpHostProfileId'>,
  { origin, typedPasswords, signal }: JumpChainRequest,
): Promise<JumpChain> {
  const { sessions } = services;
  // The list wins over the single jump host. An empty list counts as none, and with neither the
  // loop doesn't run and the chain stays empty.
  const hops = jumpChain?.length ? jumpChain : [jumpHostProfileId].filter((id) => id !== undefined);
  // A copy, so that passwords added below don't change the caller's map.
  const typed = new Map(typedPasswords);
  const jumpSessionIds: string[] = [];
  let jumpClient: Client | undefined;
  for (const [index, profileId] of hops.slice(0, profileLimits.jumpChain).entries()) {
    const texts = getTranslations();
    const hop = index + 1;
    // Closes the hops opened so far before it throws, so callers have nothing to clean up. A
    // refusal by the user keeps a class of its own, apart from other failures.
    const fail = (error: unknown, text: (hop: number, reason: string) => string): never => {
      sessions.disconnectHops(jumpSessionIds);
      const declined = error instanceof ConnectionDeclined || error instanceof ErreurAccordAgent;
      throw new (declined ? ConnectionDeclined : WordedError)(text(hop, errorMessage(error)));
    };
    const request = { profileId, cols: 80, rows: 24, origin, typedPassword: typed.get(profileId) };
    // May wait for the user to type a password while the earlier hops stay connected.
    const { params, saisi } = await buildSshParams(services, request).catch((error) =>
      fail(error, texts.errJumpHopFailed),
    );
    if (saisi !== undefined) typed.set(profileId, saisi);
    // For hops A and B, A connects directly because there is no client yet, and B goes through A's
    // client.
    const { sessionId } = await sessions
      .connect({ ...params, isJumpHop: true, jumpClient }, signal)
      .catch((error) => fail(error, texts.errJumpHopConnectFailed));
    // Noted before its client is fetched, so that a missing client closes this hop too.
    jumpSessionIds.push(sessionId);
    jumpClient = sessions.getClient(sessionId) ?? fail(undefined, texts.errJumpHopClientUnavailable);
  }
  return { jumpClient, jumpSessionIds, ...(typed.size > 0 && { motsDePasseRebonds: typed }) };
}
