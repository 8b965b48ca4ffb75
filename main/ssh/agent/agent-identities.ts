/*
 * Lists the keys of one agent with their type, comment and fingerprint. `createAgentClient`
 * settles the route: a string is a path for ssh2's own agent code, anything else gives a stream
 * that `requestAgentKeys` talks over. Both routes end in the same `AgentKey` shape, so one mapping
 * serves both.
 */
import { createAgent, type ParsedKey } from 'ssh2';
import type { ThirdPartyAgentId } from '../../../model/agent-choices.ts';
import type { AgentIdentity } from '../../../model/ssh-agent.ts';
import { createAgentClient } from './agent-client.ts';
import { DelaiAgentDepasse } from './agent-errors.ts';
import {
  type AgentKey,
  agentFailureMessages,
  agentKeyFingerprint,
  agentKeyType,
  requestAgentKeys,
} from './agent-protocol.ts';
import type { Companion } from './companion.ts';

/** The keys that an agent holds, without asking for consent: the caller has done that. */
export async function listAgentIdentities(
  companion: Companion,
  chemin: string,
  idAgent?: ThirdPartyAgentId,
  timeoutMs = 30_000,
): Promise<AgentIdentity[]> {
  const client = createAgentClient(companion, chemin, { idAgent });
  if (!client) throw new Error('Failed to connect to agent');
  const keys =
    typeof client === 'string'
      ? await listThroughSshClient(client, timeoutMs)
      : await requestAgentKeys((opened) => client.getStream(opened), timeoutMs);
  return keys.map(({ blob, commentaire }) => ({
    type: agentKeyType(blob),
    commentaire,
    empreinte: agentKeyFingerprint(blob),
  }));
}

function listThroughSshClient(path: string, timeoutMs: number): Promise<AgentKey[]> {
  return new Promise((resolve, reject) => {
    // When the time runs out the promise is rejected, but the ssh2 request is not cancelled; a
    // late callback then has no effect.
    const timer = setTimeout(() => reject(new DelaiAgentDepasse()), timeoutMs);
    createAgent(path).getIdentities((error, keys) => {
      clearTimeout(timer);
      if (!keys) return reject(error ?? new Error(agentFailureMessages.noIdentities));
      resolve((keys as (string | Buffer | ParsedKey)[]).map(agentKeyOf));
    });
  });
}

/**
 * Brings the three forms a key may have to one: a base64 string, a raw blob or a parsed key. The
 * parsed one alone brings a comment.
 */
function agentKeyOf(key: string | Buffer | ParsedKey): AgentKey {
  if (typeof key === 'string') return { blob: Buffer.from(key, 'base64'), commentaire: '' };
  if (Buffer.isBuffer(key)) return { blob: key, commentaire: '' };
  return { blob: key.getPublicSSH(), commentaire: key.comment };
}
