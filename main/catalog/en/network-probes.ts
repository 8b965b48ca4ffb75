/*
 * Formats in English the output lines of the TCP ping, ICMP ping, port check and traceroute tools.
 * Each tool has a header, one line per probe and closing text; the functions only place values
 * that the caller has already measured. Rounding, loss percentages and averages must therefore be
 * worked out before the call.
 */
import type { NetworkProbesTexts } from '../fr/network-probes.ts';

export const networkProbes: NetworkProbesTexts = {
  pingTcpHeader: (host, port, probes) => `TCP ping to ${host}:${port}, ${probes} probes`,
  pingTcpStatsHeader: (host, port) => `--- TCP ping statistics ${host}:${port} ---`,
  // The percentage is not derived here from the two counts: 4, 3 and 25 give `4 probes sent, 3
  // replies, 25% loss`.
  pingTcpStats: (sent, replies, lossPercent) =>
    `${sent} probes sent, ${replies} replies, ${lossPercent}% loss`,
  pingTcpRtt: (min, average, max) => `rtt min/avg/max = ${min}/${average}/${max} ms`,
  // `suffix` follows the unit with no separator, which is why `pingTcpPortClosed` begins with a
  // space. An empty suffix leaves the line ending in `ms`.
  pingTcpProbe: (sequence, host, port, replyTime, suffix) =>
    `probe tcp_seq=${sequence} host=${host}:${port} rtt=${replyTime} ms${suffix}`,
  pingTcpTimeout: (sequence, host, port) => `probe tcp_seq=${sequence} host=${host}:${port} timeout`,
  pingTcpPortClosed: ' (port closed)',
  pingTcpAllLost: (port) =>
    `No reply on port ${port}. The host may listen elsewhere: the "Port check" tool lets you try another one.`,
  pingHostUnresolved: (host) => `Cannot resolve ${host}. Check the name, or enter an IP address directly.`,
  // Spells out what the fallback measures, because a refused or filtered port says nothing certain
  // about whether the host would answer ICMP.
  pingTcpFallbackNotice: (port) =>
    `ICMP is not available here. Falling back to a TCP connection test on port ${port}: this tells you whether the machine accepts a connection, not whether it answers a ping.`,
  pingIcmpHeader: (host, address, payloadBytes) => `PING ${host} (${address}): ${payloadBytes} bytes of data`,
  pingIcmpReply: (bytes, address, sequence, ttl, milliseconds) =>
    `${bytes} bytes from ${address}: icmp_seq=${sequence} ttl=${ttl} time=${milliseconds} ms`,
  pingIcmpTimeout: (sequence) => `icmp_seq=${sequence}: request timed out`,
  pingIcmpError: (sequence, from, reason) => `icmp_seq=${sequence}: ${reason} (from ${from})`,
  pingIcmpStatsHeader: (host) => `--- ${host} ping statistics ---`,
  // The keys of `pingIcmpReasons`, just below, are lookup codes and stay the same in each
  // language; translate only their values.
  pingIcmpStats: (transmitted, received, lossPercent) =>
    `${transmitted} packets transmitted, ${received} received, ${lossPercent} % packet loss`,
  pingIcmpReasons: {
    'ttl-expire': 'TTL expired in transit',
    'reseau-inatteignable': 'network unreachable',
    'hote-inatteignable': 'host unreachable',
    'protocole-inatteignable': 'protocol unreachable',
    'port-inatteignable': 'port unreachable',
    'fragmentation-requise': 'fragmentation needed',
    'interdit-administrativement': 'administratively prohibited',
    inatteignable: 'unreachable',
  },
  pingIcmpAllLost:
    'No reply. The host may be reachable but filtering ICMP, which many firewalls do. Enter a port to probe a specific service.',
  portCheckHeader: (host, port, attempts) => `Checking port ${port} on ${host}, ${attempts} attempts`,
  portCheckOpen: (attempt, milliseconds) =>
    `attempt ${attempt}: open, connection established in ${milliseconds} ms`,
  portCheckRefused: (attempt) => `attempt ${attempt}: refused, the machine answers but nothing is listening`,
  portCheckNoAnswer: (attempt) => `attempt ${attempt}: no answer, port filtered or host unreachable`,
  portCheckResultHeader: (host, port) => `--- Result for ${host}:${port} ---`,
  // A port counts as open even when some attempts failed, so both figures are shown: 2 out of 3
  // gives `(2 successful attempts out of 3)`.
  portCheckVerdictOpen: (port, successes, attempts) =>
    `Port ${port} is open (${successes} successful attempts out of ${attempts}).`,
  portCheckVerdictRefused: (host, port) =>
    `Port ${port} is closed. ${host} answers, but no service is listening on that port.`,
  // Silence cannot tell a filtered port from an unreachable host, so the text gives both, unlike a
  // refusal, which proves that the machine answered.
  portCheckVerdictFiltered: (host, port) =>
    `No answer on port ${port}. It is filtered, or ${host} is unreachable.`,
  portCheckLatency: (min, average, max) => `setup min/avg/max = ${min}/${average}/${max} ms`,
  traceIcmpHeader: (host, address, maxHops) => `traceroute to ${host} (${address}), ${maxHops} hops max`,
  // The hop number is padded to two characters so that addresses line up: 3 becomes a space and
  // `3`, while 12 stays as it is.
  traceIcmpHop: (hop, address, times) => `${String(hop).padStart(2)}  ${address}  ${times}`,
  // Uses the same padding as `traceIcmpHop`, so hops without a reply stay aligned with the others.
  traceIcmpStar: (hop) => `${String(hop).padStart(2)}  * * *`,
  traceIcmpIpv6Unsupported: (host) =>
    `Traceroute to ${host}: no IPv4 address. This traceroute probes over IPv4 only, ICMP over IPv6 is not supported here. Enter an IPv4 address, or a name that has one.`,
};
