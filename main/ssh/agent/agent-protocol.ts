/*
 * Speaks the client side of the SSH agent protocol over a stream that the caller knows how to
 * open. `agentRequest` frames one message, collects the chunks until the announced length is there
 * and closes the connection. `requestAgentKeys` builds on it and cuts the answer into keys.
 */
import type { Duplex } from 'node:stream';
import type { GetStreamCallback } from 'ssh2';
import { fingerprintOf } from '../../stores/fingerprint.ts';
import { SshBufferReader, sshInteger } from '../wire-format.ts';
import { DelaiAgentDepasse } from './agent-errors.ts';

export const agentMessage = {
  failure: 5,
  requestIdentities: 11,
  identitiesAnswer: 12,
  signRequest: 13,
  signResponse: 14,
} as const;

/** What the SSH client's own agent code says too, so one text serves for both. */
export const agentFailureMessages = {
  refused: 'Agent responded with failure',
  malformed: 'Malformed agent response',
  noIdentities: 'Failed to retrieve identities from agent',
  noSignature: 'Failed to sign data with agent',
} as const;

/**
 * Compared with the announced length, so an absurd one fails at once instead of being collected in
 * memory.
 */
const maxAnswerLength = 262_144;

export interface AgentKey {
  blob: Buffer;
  commentaire: string;
}

/** Sends one message over a connection of its own and gives the one answer. */
export function agentRequest(
  openStream: (opened: GetStreamCallback) => void,
  body: Buffer,
  timeoutMs?: number,
): Promise<Buffer> {
  return new Promise((resolve, reject) => {
    let stream: Duplex | undefined;
    let received = Buffer.alloc(0);
    let ended = false;
    const end = (outcome: Buffer | Error) => {
      // The first outcome wins. Destroying the stream makes it emit `close`, which calls `end`
      // again.
      if (ended) return;
      ended = true;
      clearTimeout(timer);
      stream?.destroy();
      if (outcome instanceof Error) reject(outcome);
      else resolve(outcome);
    };
    // Runs from before the stream is opened, so the limit covers connecting as well. Unreferenced,
    // it does not keep the process alive.
    const timer =
      timeoutMs === undefined ? undefined : setTimeout(() => end(new DelaiAgentDepasse()), timeoutMs).unref();

    openStream((error, opened) => {
      if (!opened) return end(error ?? new Error('Failed to connect to agent'));
      // The stream came after the timeout: nobody will read it, so it is closed here.
      if (ended) return void opened.destroy();
      stream = opened;
      const closed = () =>
        end(
          new Error(
            body[0] === agentMessage.requestIdentities
              ? agentFailureMessages.noIdentities
              : agentFailureMessages.noSignature,
          ),
        );
      stream.on('error', end).on('close', closed).on('end', closed);
      stream.on('data', (chunk: Buffer) => {
        received = Buffer.concat([received, chunk]);
        if (received.length < 4) return;
        const length = received.readUInt32BE();
        if (length > maxAnswerLength) return end(new Error(agentFailureMessages.malformed));
        // The four length bytes are cut off. For 0 0 0 5 12 0 0 0 0 the length is 5, the answer is
        // complete at 9 bytes and the result is 12 0 0 0 0.
        if (received.length >= 4 + length) end(received.subarray(4, 4 + length));
      });
      // A stream that comes through the companion was paused to keep what followed its answer.
      stream.resume();
      stream.write(Buffer.concat([sshInteger(body.length), body]));
    });
  });
}

/** The keys that an agent holds, in its order. */
export async function requestAgentKeys(
  openStream: (opened: GetStreamCallback) => void,
  timeoutMs?: number,
): Promise<AgentKey[]> {
  const request = Buffer.from([agentMessage.requestIdentities]);
  return parseIdentitiesAnswer(await agentRequest(openStream, request, timeoutMs));
}

function parseIdentitiesAnswer(answer: Buffer): AgentKey[] {
  const malformed = new Error(agentFailureMessages.malformed);
  const type = answer[0];
  if (type === undefined) throw malformed;
  if (type === agentMessage.failure) throw new Error(agentFailureMessages.refused);
  if (type !== agentMessage.identitiesAnswer) throw new Error('Agent responded with wrong message type');

  const reader = new SshBufferReader(answer.subarray(1));
  const count = reader.entier();
  if (count === undefined) throw malformed;
  const keys: AgentKey[] = [];
  // The count is the agent's word; a missing string ends the loop with an error, so a large count
  // cannot run past the data. An empty comment is a buffer and passes.
  while (keys.length < count) {
    const blob = reader.chaine();
    const comment = reader.chaine();
    if (!blob || !comment) throw malformed;
    keys.push({ blob, commentaire: comment.toString() });
  }
  return keys;
}

/**
 * The blob starts with the name of its key type; "?" stands for one that cannot be read.
 */
export function agentKeyType(blob: Buffer): string {
  return new SshBufferReader(blob).chaine()?.toString('latin1') ?? '?';
}

export const agentKeyFingerprint = fingerprintOf;
