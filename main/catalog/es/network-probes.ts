/*
 * Words the output of the network tools in Spanish: TCP ping, ICMP ping, port check and
 * traceroute. Most entries are functions that format one line from values already measured,
 * typically a header, a line per attempt and a closing summary. They do no arithmetic, so averages
 * and percentages must arrive computed.
 */
import type { NetworkProbesTexts } from '../fr/network-probes.ts';

/**
 * The keys of pingIcmpReasons are identifiers and keep their spelling; only their values are
 * translated.
 */
export const networkProbes: NetworkProbesTexts = {
  pingTcpHeader: (host, port, probes) => `Ping TCP a ${host}:${port}, ${probes} sondas`,
  pingTcpStatsHeader: (host, port) => `--- Estadísticas del ping TCP a ${host}:${port} ---`,
  // Expects a percentage, not a fraction: 4 sent, 3 answered and 25 print "pérdida: 25 %". The
  // "label: number" form avoids singular and plural variants.
  pingTcpStats: (sent, replies, lossPercent) =>
    `sondas enviadas: ${sent}, respuestas: ${replies}, pérdida: ${lossPercent} %`,
  pingTcpRtt: (min, average, max) => `rtt mín/media/máx = ${min}/${average}/${max} ms`,
  // The suffix follows "ms" with nothing in between, which is why pingTcpPortClosed begins with a
  // space: the line then ends "rtt=12 ms (puerto cerrado)". An empty suffix adds nothing.
  pingTcpProbe: (sequence, host, port, replyTime, suffix) =>
    `sonda tcp_seq=${sequence} host=${host}:${port} rtt=${replyTime} ms${suffix}`,
  pingTcpTimeout: (sequence, host, port) =>
    `sonda tcp_seq=${sequence} host=${host}:${port} tiempo de espera agotado`,
  pingTcpPortClosed: ' (puerto cerrado)',
  pingTcpAllLost: (port) =>
    `Sin respuesta en el puerto ${port}. Puede que el host escuche en otro: pruébalo con la herramienta «Prueba de puerto».`,
  pingHostUnresolved: (host) =>
    `No se puede resolver ${host}. Comprueba el nombre o escribe directamente una dirección IP.`,
  // Explains the changed meaning of the result: a TCP attempt tests whether a port accepts
  // connections, which a machine that answers ping may still refuse.
  pingTcpFallbackNotice: (port) =>
    `ICMP no está disponible aquí. En su lugar se prueba una conexión TCP en el puerto ${port}: indica si el equipo acepta una conexión, no si responde al ping.`,
  pingIcmpHeader: (host, address, payloadBytes) =>
    `PING ${host} (${address}): ${payloadBytes} bytes de datos`,
  pingIcmpReply: (bytes, address, sequence, ttl, milliseconds) =>
    `${bytes} bytes de ${address}: icmp_seq=${sequence} ttl=${ttl} tiempo=${milliseconds} ms`,
  pingIcmpTimeout: (sequence) => `icmp_seq=${sequence}: tiempo de espera agotado`,
  // Inserts the reason as text, so it needs a translated value such as "host inaccesible", not the
  // key that pingIcmpReasons stores it under.
  pingIcmpError: (sequence, from, reason) => `icmp_seq=${sequence}: ${reason} (de ${from})`,
  pingIcmpStatsHeader: (host) => `--- Estadísticas del ping a ${host} ---`,
  pingIcmpStats: (transmitted, received, lossPercent) =>
    `paquetes enviados: ${transmitted}, recibidos: ${received}, pérdida: ${lossPercent} %`,
  pingIcmpReasons: {
    'ttl-expire': 'TTL agotado en tránsito',
    'reseau-inatteignable': 'red inaccesible',
    'hote-inatteignable': 'host inaccesible',
    'protocole-inatteignable': 'protocolo inaccesible',
    'port-inatteignable': 'puerto inaccesible',
    'fragmentation-requise': 'se necesita fragmentación',
    'interdit-administrativement': 'prohibido por el administrador',
    inatteignable: 'inaccesible',
  },
  pingIcmpAllLost:
    'Sin respuesta. Puede que el host sea accesible pero filtre ICMP, como hacen muchos cortafuegos. Indica un puerto para probar un servicio concreto.',
  portCheckHeader: (host, port, attempts) => `Prueba del puerto ${port} en ${host}, ${attempts} intentos`,
  portCheckOpen: (attempt, milliseconds) =>
    `intento ${attempt}: abierto, conexión establecida en ${milliseconds} ms`,
  // Refused and unanswered are kept apart: a refusal proves that the machine replied, while
  // silence in portCheckNoAnswer leaves a filter or an unreachable host as possible causes.
  portCheckRefused: (attempt) =>
    `intento ${attempt}: rechazado, el equipo responde pero no hay nada a la escucha`,
  portCheckNoAnswer: (attempt) => `intento ${attempt}: sin respuesta, puerto filtrado o host inaccesible`,
  portCheckResultHeader: (host, port) => `--- Resultado para ${host}:${port} ---`,
  // Takes the port first and no host, unlike the other two verdicts. With 22, 3 and 4 it ends
  // "(intentos correctos: 3 de 4)".
  portCheckVerdictOpen: (port, successes, attempts) =>
    `El puerto ${port} está abierto (intentos correctos: ${successes} de ${attempts}).`,
  portCheckVerdictRefused: (host, port) =>
    `El puerto ${port} está cerrado. ${host} responde, pero ningún servicio escucha en ese puerto.`,
  portCheckVerdictFiltered: (host, port) =>
    `Sin respuesta en el puerto ${port}. Está filtrado o no se puede acceder a ${host}.`,
  portCheckLatency: (min, average, max) => `conexión mín/media/máx = ${min}/${average}/${max} ms`,
  traceIcmpHeader: (host, address, maxHops) =>
    `traceroute a ${host} (${address}), ${maxHops} saltos como máximo`,
  // Pads the hop number to two characters so the columns line up: 3 becomes " 3" and 12 stays
  // "12". The times arrive as one formatted string.
  traceIcmpHop: (hop, address, times) => `${String(hop).padStart(2)}  ${address}  ${times}`,
  // Uses the same padding as traceIcmpHop, so hops without an answer stay aligned with the others.
  traceIcmpStar: (hop) => `${String(hop).padStart(2)}  * * *`,
  traceIcmpIpv6Unsupported: (host) =>
    `Traceroute a ${host}: sin dirección IPv4. Este traceroute solo sondea por IPv4; ICMP sobre IPv6 no es compatible aquí. Indica una dirección IPv4 o un nombre que tenga una.`,
};
