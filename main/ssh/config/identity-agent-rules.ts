import type { IdentityAgentMatch } from '../../../model/ssh-agent.ts';
import { blockMatches, type SshConfigBlock } from './ssh-config-blocks.ts';
import { type HostCondition, tokeniseSshConfigValue } from './ssh-config-syntax.ts';

/** The agent that one section names for its hosts. */
export interface IdentityAgentRule extends HostCondition {
  englobants: HostCondition[];
  valeur: string;
}

export function identityAgentRulesOf(blocks: readonly SshConfigBlock[]): IdentityAgentRule[] {
  return blocks.flatMap(({ motifs, exclus, englobants, directives }) => {
    const valeur = directives
      .filter(({ keyword }) => keyword === 'identityagent')
      .map(({ value }) => tokeniseSshConfigValue(value)[0])
      .find(Boolean);
    return valeur ? [{ motifs, exclus, englobants, valeur }] : [];
  });
}

/** The rule that decides for a host, which is the first one that matches it. */
export function findIdentityAgentRule(
  host: string,
  rules: readonly IdentityAgentRule[],
): IdentityAgentMatch | undefined {
  const rule = rules.find((candidate) => blockMatches(candidate, host));
  return rule && summariseRule(rule);
}

/** With the patterns as they stand in the file. */
export function summariseRule({ motifs, exclus, valeur }: IdentityAgentRule): IdentityAgentMatch {
  return { motif: [...motifs, ...exclus.map((motif) => `!${motif}`)].join(' '), valeur };
}

export function appliesToEveryHost({ motifs, exclus, englobants }: IdentityAgentRule): boolean {
  return [{ motifs, exclus }, ...englobants].every(
    (condition) => condition.motifs.includes('*') && condition.exclus.length === 0,
  );
}
