/*
 * Formats the German output of the network tools: TCP ping, ICMP ping, port test and traceroute.
 * Each tool has a header, lines per attempt or hop, and for most a summary or verdict. Nothing is
 * measured or calculated here; the caller passes finished numbers, and they are printed without
 * rounding or locale formatting.
 */
import type { NetworkProbesTexts } from '../fr/network-probes.ts';

export const networkProbes: NetworkProbesTexts = {
  pingTcpHeader: (host, port, probes) => `TCP-Ping an ${host}:${port}, ${probes} Versuche`,
  pingTcpStatsHeader: (host, port) => `--- TCP-Ping-Statistik für ${host}:${port} ---`,
  // The loss isn't derived from the other two values, so the caller must keep them consistent: 4,
  // 3 and 25 give "Versuche: 4, Antworten: 3, Verlust: 25 %".
  pingTcpStats: (sent, replies, lossPercent) =>
    `Versuche: ${sent}, Antworten: ${replies}, Verlust: ${lossPercent} %`,
  pingTcpRtt: (min, average, max) => `RTT min/mittel/max = ${min}/${average}/${max} ms`,
  // suffix follows "ms" directly, so it must bring its own leading space, as pingTcpPortClosed
  // does, or be empty. A closed port still has a round-trip time because the refusal is itself a
  // reply.
  pingTcpProbe: (sequence, host, port, replyTime, suffix) =>
    `Versuch tcp_seq=${sequence} Host=${host}:${port} RTT=${replyTime} ms${suffix}`,
  pingTcpTimeout: (sequence, host, port) =>
    `Versuch tcp_seq=${sequence} Host=${host}:${port} Zeitüberschreitung`,
  pingTcpPortClosed: ' (Port geschlossen)',
  pingTcpAllLost: (port) =>
    `Keine Antwort auf Port ${port}. Vielleicht lauscht der Host auf einem anderen Port: Probieren Sie ihn mit dem Tool „Port-Test“ aus.`,
  pingHostUnresolved: (host) =>
    `${host} kann nicht aufgelöst werden. Prüfen Sie den Namen oder geben Sie direkt eine IP-Adresse ein.`,
  // Warns that the result means something else than a ping: a host can answer ICMP yet refuse the
  // port, or the reverse.
  pingTcpFallbackNotice: (port) =>
    `ICMP ist hier nicht verfügbar. Stattdessen wird eine TCP-Verbindung zu Port ${port} getestet: Das zeigt, ob der Rechner eine Verbindung annimmt, nicht, ob er auf einen Ping antwortet.`,
  pingIcmpHeader: (host, address, payloadBytes) => `PING ${host} (${address}): ${payloadBytes} Byte Daten`,
  pingIcmpReply: (bytes, address, sequence, ttl, milliseconds) =>
    `${bytes} Byte von ${address}: icmp_seq=${sequence} ttl=${ttl} Zeit=${milliseconds} ms`,
  pingIcmpTimeout: (sequence) => `icmp_seq=${sequence}: Zeitüberschreitung`,
  // reason is expected as readable text, for which pingIcmpReasons holds the translations. The
  // keys of that table are lookup codes and must not be translated; only their values are German.
  pingIcmpError: (sequence, from, reason) => `icmp_seq=${sequence}: ${reason} (von ${from})`,
  pingIcmpStatsHeader: (host) => `--- Ping-Statistik für ${host} ---`,
  pingIcmpStats: (transmitted, received, lossPercent) =>
    `Pakete gesendet: ${transmitted}, empfangen: ${received}, Verlust: ${lossPercent} %`,
  pingIcmpReasons: {
    'ttl-expire': 'TTL bei der Übertragung abgelaufen',
    'reseau-inatteignable': 'Netzwerk nicht erreichbar',
    'hote-inatteignable': 'Host nicht erreichbar',
    'protocole-inatteignable': 'Protokoll nicht erreichbar',
    'port-inatteignable': 'Port nicht erreichbar',
    'fragmentation-requise': 'Fragmentierung erforderlich',
    'interdit-administrativement': 'vom Administrator gesperrt',
    inatteignable: 'nicht erreichbar',
  },
  pingIcmpAllLost:
    'Keine Antwort. Möglicherweise ist der Host erreichbar, filtert aber ICMP, wie es viele Firewalls tun. Geben Sie einen Port an, um einen bestimmten Dienst zu testen.',
  portCheckHeader: (host, port, attempts) => `Test von Port ${port} auf ${host}, ${attempts} Versuche`,
  portCheckOpen: (attempt, milliseconds) =>
    `Versuch ${attempt}: offen, Verbindung nach ${milliseconds} ms hergestellt`,
  // A refusal proves that the machine is reachable, which separates this case from
  // portCheckNoAnswer, where filtering and an unreachable host look the same.
  portCheckRefused: (attempt) =>
    `Versuch ${attempt}: abgelehnt, der Rechner antwortet, aber auf dem Port lauscht nichts`,
  portCheckNoAnswer: (attempt) =>
    `Versuch ${attempt}: keine Antwort, Port gefiltert oder Host nicht erreichbar`,
  portCheckResultHeader: (host, port) => `--- Ergebnis für ${host}:${port} ---`,
  // Successes are shown against attempts, so partial success stays visible: "2 von 3 Versuchen
  // erfolgreich".
  portCheckVerdictOpen: (port, successes, attempts) =>
    `Port ${port} ist offen (${successes} von ${attempts} Versuchen erfolgreich).`,
  portCheckVerdictRefused: (host, port) =>
    `Port ${port} ist geschlossen. ${host} antwortet, aber auf diesem Port lauscht kein Dienst.`,
  portCheckVerdictFiltered: (host, port) =>
    `Keine Antwort auf Port ${port}. Er wird gefiltert, oder ${host} ist nicht erreichbar.`,
  portCheckLatency: (min, average, max) => `Verbindungsaufbau min/mittel/max = ${min}/${average}/${max} ms`,
  traceIcmpHeader: (host, address, maxHops) =>
    `Traceroute zu ${host} (${address}), höchstens ${maxHops} Hops`,
  // padStart(2) right-aligns the hop number: 7 becomes " 7" and 12 stays "12", so columns line up
  // through hop 99.
  traceIcmpHop: (hop, address, times) => `${String(hop).padStart(2)}  ${address}  ${times}`,
  // Uses the same padding as traceIcmpHop so that silent hops stay aligned; the stars are the
  // usual traceroute sign for no reply.
  traceIcmpStar: (hop) => `${String(hop).padStart(2)}  * * *`,
  traceIcmpIpv6Unsupported: (host) =>
    `Traceroute zu ${host}: keine IPv4-Adresse. Traceroute arbeitet hier nur über IPv4; ICMP über IPv6 wird nicht unterstützt. Geben Sie eine IPv4-Adresse an oder einen Namen, der eine hat.`,
};
