import type { Client } from 'ssh2';
import type { SshSessionRecord } from './session-record.ts';

const answerLimitMs = 5_000;
const maxProbes = 8;

/** Finds the connections that no longer answer; the sessions of one connection share its probe. */
export async function probeConnections(
  records: readonly SshSessionRecord[],
  result: (records: SshSessionRecord[], answers: boolean) => void,
): Promise<void> {
  const connections = new Map<Client, SshSessionRecord[]>();
  for (const record of records) {
    connections.set(record.client, [...(connections.get(record.client) ?? []), record]);
  }
  const waiting = connections.entries();
  const work = async () => {
    for (const [client, sharing] of waiting) result(sharing, await serverAnswers(client));
  };
  await Promise.all(Array.from({ length: maxProbes }, work));
}

/** A refusal is an answer too: some servers allow one shell and nothing beside it. */
function serverAnswers(client: Client): Promise<boolean> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, answerLimitMs, false);
    const answer = (isAlive: boolean) => {
      clearTimeout(timer);
      resolve(isAlive);
    };
    try {
      client.exec('true', (_refusal, channel) => {
        answer(true);
        channel?.resume().stderr.resume();
      });
    } catch {
      answer(false);
    }
  });
}
