/**
 * Contains the French field labels of a WHOIS result and the messages that report the progress of
 * a lookup, which start with `[whois]`.
 */
export const whois = {
  whoisFieldDomain: 'Domaine',
  whoisFieldRegistrar: "Bureau d'enregistrement",
  whoisFieldRegistrarUrl: "Site du bureau d'enregistrement",
  whoisFieldCreationDate: 'Créé le',
  whoisFieldUpdatedDate: 'Mis à jour le',
  whoisFieldExpiryDate: 'Expire le',
  whoisFieldOrganization: 'Organisation',
  whoisFieldContact: 'Contact',
  whoisFieldCountry: 'Pays',
  whoisFieldEmail: 'E-mail',
  whoisFieldDnssec: 'DNSSEC',
  whoisFieldAbuseEmail: 'Abus (e-mail)',
  whoisFieldNameServers: 'Serveurs DNS',
  whoisFieldStatus: 'État',
  // The dot is part of the text, so the domain comes without one: 'dev' is shown as ".dev".
  whoisNoServerRdap: (topLevelDomain: string) =>
    `[whois] L'IANA n'indique aucun serveur WHOIS pour .${topLevelDomain}. Son registre ne publie sans doute qu'en RDAP, que cet outil n'interroge pas.`,
  // The sentence says that the previous answer stands above it, so it has to be printed after that
  // answer.
  whoisHopFailed: (server: string, previousServer: string, error: string) =>
    `[whois] ${server} n'a pas répondu (${error}). La réponse de ${previousServer} est affichée ci-dessus.`,
  whoisHideRaw: 'Masquer les détails bruts',
  whoisShowRaw: 'Afficher les détails bruts',
  whoisQuerying: (server: string) => `[whois] Interrogation de ${server}…`,
  whoisReferral: (server: string) => `[whois] Renvoi vers ${server}`,
};

export type WhoisTexts = typeof whois;
