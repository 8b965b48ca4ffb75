/*
 * Turns an OpenSSH client configuration into host entries, agent rules and a report of what was
 * skipped. Text first becomes blocks in `readSshConfigBlocks`, and hosts and agent rules are both
 * worked out from those same blocks, so one read of the file serves both. The methods that take a
 * path read synchronously and return the report; those that take a text return just the entries or
 * the rules. No result is kept between calls, so each call sees the file as it is then.
 */
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { SshConfigProfileCandidate } from '../../../model/ssh-config.ts';
import { logInfo, logWarn } from '../../core/log.ts';
import type { Machine } from '../machine.ts';
import { type IdentityAgentRule, identityAgentRulesOf } from './identity-agent-rules.ts';
import { toProfileData } from './profile-candidates.ts';
import { readSshConfigBlocks, type SshConfigBlocks } from './ssh-config-blocks.ts';
import { resolveSshConfigEntries, type SshConfigEntry } from './ssh-config-entries.ts';

export interface SshConfigReadReport {
  /** Included files and patterns that couldn't be read. */
  inclusIllisibles: string[];
  identityAgents: IdentityAgentRule[];
  /** `Match` sections that were skipped. */
  blocsMatch: number;
}

export type SshConfigReading = SshConfigReadReport & { entrees: SshConfigEntry[] };

/** Reads what the user's OpenSSH client configuration says of hosts and agents. */
export class SshConfigReader {
  readonly #machine: Machine;

  constructor(machine: Machine) {
    this.#machine = machine;
  }

  get sshFolder(): string {
    return join(this.#machine.home, '.ssh');
  }

  /** Throws when the file exists but can't be read. */
  lireConfig(file = join(this.sshFolder, 'config'), baseFolder = this.sshFolder): SshConfigReading {
    const read = this.#readFile(file, baseFolder);
    return { entrees: this.#resolve(read), ...reportOf(read) };
  }

  /**
   * Leaves out `#resolve`, so no host entries are worked out and no count of them is logged.
   * Missing and unreadable files are treated as in `lireConfig`.
   */
  lireIdentityAgents(
    file = join(this.sshFolder, 'config'),
    baseFolder = this.sshFolder,
  ): SshConfigReadReport {
    return reportOf(this.#readFile(file, baseFolder));
  }

  parseConfig(text: string, baseFolder = this.sshFolder): SshConfigEntry[] {
    return this.#resolve(readSshConfigBlocks({ text, baseFolder, home: this.#machine.home }));
  }

  identityAgentsDe(text: string, baseFolder = this.sshFolder): IdentityAgentRule[] {
    return identityAgentRulesOf(readSshConfigBlocks({ text, baseFolder, home: this.#machine.home }).blocks);
  }

  toProfileData(entries: readonly SshConfigEntry[]): SshConfigProfileCandidate[] {
    return toProfileData(entries, this.#machine);
  }

  /**
   * A missing file is an ordinary case: it gives a warning and an empty result, from which the
   * callers derive zero entries and an empty report. Errors of `readFileSync` are not caught here
   * and reach the caller.
   */
  #readFile(file: string, baseFolder: string): SshConfigBlocks {
    if (!existsSync(file)) {
      logWarn('Fichier SSH config introuvable', { fichier: file });
      return { blocks: [], inclusIllisibles: [], blocsMatch: 0 };
    }
    const text = readFileSync(file, 'utf8');
    return readSshConfigBlocks({ text, file, baseFolder, home: this.#machine.home });
  }

  #resolve({ blocks }: SshConfigBlocks): SshConfigEntry[] {
    const entries = resolveSshConfigEntries(blocks, this.#machine.home);
    logInfo(`SSH config parse : ${entries.length} entree(s) trouvee(s)`);
    return entries;
  }
}

/**
 * Derives the agent rules anew from the blocks and leaves the blocks themselves out of what
 * callers get.
 */
function reportOf({ blocks, inclusIllisibles, blocsMatch }: SshConfigBlocks): SshConfigReadReport {
  return { inclusIllisibles, identityAgents: identityAgentRulesOf(blocks), blocsMatch };
}
