/*
 * Provides English names for WHOIS fields and the progress lines of a lookup that moves from one
 * server to the next. Those lines start with "[whois]", which sets them apart from the servers'
 * own output.
 */
import type { WhoisTexts } from '../fr/whois.ts';

export const whois: WhoisTexts = {
  whoisFieldDomain: 'Domain',
  whoisFieldRegistrar: 'Registrar',
  whoisFieldRegistrarUrl: 'Registrar site',
  whoisFieldCreationDate: 'Created on',
  whoisFieldUpdatedDate: 'Updated',
  whoisFieldExpiryDate: 'Expires on',
  whoisFieldOrganization: 'Organization',
  whoisFieldContact: 'Contact',
  whoisFieldCountry: 'Country',
  whoisFieldEmail: 'Email',
  whoisFieldDnssec: 'DNSSEC',
  whoisFieldAbuseEmail: 'Abuse (email)',
  whoisFieldNameServers: 'DNS servers',
  whoisFieldStatus: 'Status',
  // The dot is part of the text, so the domain is passed without it: "dev" gives ".dev".
  whoisNoServerRdap: (topLevelDomain) =>
    `[whois] IANA lists no WHOIS server for .${topLevelDomain}. Its registry most likely publishes over RDAP only, which this tool does not query.`,
  // Says "shown above", so it must come after the previous server's answer in the output.
  whoisHopFailed: (server, previousServer, error) =>
    `[whois] ${server} did not answer (${error}). The answer from ${previousServer} is shown above.`,
  whoisHideRaw: 'Hide raw details',
  whoisShowRaw: 'Show raw details',
  whoisQuerying: (server) => `[whois] Querying ${server}...`,
  whoisReferral: (server) => `[whois] Referral to ${server}`,
};
