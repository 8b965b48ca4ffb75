/*
 * Provides the Spanish field names for WHOIS results and the notices written while a query passes
 * from server to server. The notices carry a [whois] prefix that sets them apart from the servers'
 * own replies.
 */
import type { WhoisTexts } from '../fr/whois.ts';

export const whois: WhoisTexts = {
  whoisFieldDomain: 'Dominio',
  whoisFieldRegistrar: 'Registrador',
  whoisFieldRegistrarUrl: 'Sitio web del registrador',
  whoisFieldCreationDate: 'Creado el',
  whoisFieldUpdatedDate: 'Actualizado el',
  whoisFieldExpiryDate: 'Caduca el',
  whoisFieldOrganization: 'Organización',
  whoisFieldContact: 'Contacto',
  whoisFieldCountry: 'País',
  whoisFieldEmail: 'Correo electrónico',
  whoisFieldDnssec: 'DNSSEC',
  whoisFieldAbuseEmail: 'Abusos (correo)',
  whoisFieldNameServers: 'Servidores DNS',
  whoisFieldStatus: 'Estado',
  // The template supplies the dot, so the domain is passed without one: "dev" becomes ".dev".
  whoisNoServerRdap: (topLevelDomain) =>
    `[whois] La IANA no indica ningún servidor WHOIS para .${topLevelDomain}. Lo más probable es que su registro solo publique por RDAP, que esta herramienta no consulta.`,
  // The text says the earlier reply appears above, so this line has to be output after it.
  whoisHopFailed: (server, previousServer, error) =>
    `[whois] ${server} no ha respondido (${error}). La respuesta de ${previousServer} aparece arriba.`,
  whoisHideRaw: 'Ocultar los datos sin procesar',
  whoisShowRaw: 'Mostrar los datos sin procesar',
  whoisQuerying: (server) => `[whois] Consultando ${server}…`,
  whoisReferral: (server) => `[whois] Remisión a ${server}`,
};
