/*
 * Supplies the German field names for a WHOIS result and the status lines of a query. The status
 * lines start with "[whois]", which sets them apart from the text sent by the servers.
 */
import type { WhoisTexts } from '../fr/whois.ts';

export const whois: WhoisTexts = {
  whoisFieldDomain: 'Domain',
  whoisFieldRegistrar: 'Registrar',
  whoisFieldRegistrarUrl: 'Website des Registrars',
  whoisFieldCreationDate: 'Erstellt am',
  whoisFieldUpdatedDate: 'Aktualisiert am',
  whoisFieldExpiryDate: 'Läuft ab am',
  whoisFieldOrganization: 'Organisation',
  whoisFieldContact: 'Kontakt',
  whoisFieldCountry: 'Land',
  whoisFieldEmail: 'E-Mail',
  whoisFieldDnssec: 'DNSSEC',
  whoisFieldAbuseEmail: 'Missbrauch (E-Mail)',
  whoisFieldNameServers: 'DNS-Server',
  whoisFieldStatus: 'Status',
  // The dot is added here, so the domain ending is passed without one: 'de' gives ".de".
  whoisNoServerRdap: (topLevelDomain) =>
    `[whois] Die IANA nennt keinen WHOIS-Server für .${topLevelDomain}. Die Registry veröffentlicht ihre Daten vermutlich nur über RDAP, das dieses Tool nicht abfragt.`,
  // The sentence refers to an earlier answer standing above it, so it must be printed after that
  // answer. The error is the third argument but appears before previousServer.
  whoisHopFailed: (server, previousServer, error) =>
    `[whois] ${server} hat nicht geantwortet (${error}). Die Antwort von ${previousServer} steht oben.`,
  whoisHideRaw: 'Rohdaten ausblenden',
  whoisShowRaw: 'Rohdaten anzeigen',
  whoisQuerying: (server) => `[whois] ${server} wird abgefragt…`,
  whoisReferral: (server) => `[whois] Verweis auf ${server}`,
};
