/** The lines that ping, port check and traceroute write to their output box. */
export const networkProbes = {
  // Host and port are joined by a bare colon, so an IPv6 address appears without brackets unless
  // the caller adds them.
  pingTcpHeader: (host: string, port: number, probes: number) =>
    `Ping TCP vers ${host}:${port}, ${probes} sondes`,
  pingTcpStatsHeader: (host: string, port: number) => `--- Statistiques du ping TCP ${host}:${port} ---`,
  // Placing each label before its number avoids any plural agreement. The loss is not computed or
  // rounded here: 4 sent, 3 replies and 25 give « sondes envoyées : 4, réponses : 3, perte : 25 %
  // ».
  pingTcpStats: (sent: number, replies: number, lossPercent: number) =>
    `sondes envoyées : ${sent}, réponses : ${replies}, perte : ${lossPercent} %`,
  // The three times are strings, already rounded by the caller. The average goes in the middle, as
  // the min/moy/max label announces.
  pingTcpRtt: (min: string, average: string, max: string) => `rtt min/moy/max = ${min}/${average}/${max} ms`,
  // The suffix follows « ms » directly, so it must bring its own leading space, as
  // pingTcpPortClosed does. An empty string leaves a plain reply line.
  pingTcpProbe: (sequence: number, host: string, port: number, replyTime: string, suffix: string) =>
    `sonde tcp_seq=${sequence} hôte=${host}:${port} rtt=${replyTime} ms${suffix}`,
  pingTcpTimeout: (sequence: number, host: string, port: number) =>
    `sonde tcp_seq=${sequence} hôte=${host}:${port} délai dépassé`,
  pingTcpPortClosed: ' (port fermé)',
  pingTcpAllLost: (port: number) =>
    `Aucune réponse sur le port ${port}. L'hôte écoute peut-être ailleurs : l'outil « Test de port » permet d'en essayer un autre.`,
  pingHostUnresolved: (host: string) =>
    `Impossible de résoudre ${host}. Vérifiez le nom, ou saisissez directement une adresse IP.`,
  // Warns that the result has another meaning: a machine may refuse the TCP port and still answer
  // a ping, or the reverse.
  pingTcpFallbackNotice: (port: number) =>
    `ICMP n'est pas disponible ici. À la place, test de connexion TCP sur le port ${port} : il dit si la machine accepte une connexion, pas si elle répond au ping.`,
  // Shows both the name and the address it resolved to, so the reader can see which machine is
  // really probed.
  pingIcmpHeader: (host: string, address: string, payloadBytes: number) =>
    `PING ${host} (${address}) : ${payloadBytes} octets de données`,
  pingIcmpReply: (bytes: number, address: string, sequence: number, ttl: number, milliseconds: string) =>
    `${bytes} octets de ${address} : icmp_seq=${sequence} ttl=${ttl} temps=${milliseconds} ms`,
  pingIcmpTimeout: (sequence: number) => `icmp_seq=${sequence} : délai dépassé`,
  // The reason is printed as it comes, so pass a text such as a value of pingIcmpReasons and not
  // its key: 'ttl-expire' would appear literally. The address in « de » is the sender of the
  // error, which may be a router on the way and not the target.
  pingIcmpError: (sequence: number, from: string, reason: string) =>
    `icmp_seq=${sequence} : ${reason} (de ${from})`,
  pingIcmpStatsHeader: (host: string) => `--- Statistiques du ping ${host} ---`,
  pingIcmpStats: (transmitted: number, received: number, lossPercent: number) =>
    `paquets envoyés : ${transmitted}, reçus : ${received}, perte : ${lossPercent} %`,
  pingIcmpReasons: {
    'ttl-expire': 'TTL expiré en transit',
    'reseau-inatteignable': 'réseau inatteignable',
    'hote-inatteignable': 'hôte inatteignable',
    'protocole-inatteignable': 'protocole inatteignable',
    'port-inatteignable': 'port inatteignable',
    'fragmentation-requise': 'fragmentation requise',
    'interdit-administrativement': 'interdit administrativement',
    inatteignable: 'inatteignable',
  },
  pingIcmpAllLost:
    "Aucune réponse. L'hôte est peut-être joignable mais filtre ICMP, comme le font beaucoup de pare-feu. Indiquez un port pour tester un service précis.",
  portCheckHeader: (host: string, port: number, attempts: number) =>
    `Test du port ${port} sur ${host}, ${attempts} essais`,
  // Takes the time as a formatted string, whereas the attempt is a number: 1 and '12.4' give «
  // essai 1 : ouvert, connexion établie en 12.4 ms ».
  portCheckOpen: (attempt: number, milliseconds: string) =>
    `essai ${attempt} : ouvert, connexion établie en ${milliseconds} ms`,
  // A refusal is an answer, which is why this line says that the machine responds;
  // portCheckNoAnswer covers silence, where a filter and an unreachable host look the same.
  portCheckRefused: (attempt: number) =>
    `essai ${attempt} : refusé, la machine répond mais rien n'écoute sur ce port`,
  portCheckNoAnswer: (attempt: number) =>
    `essai ${attempt} : pas de réponse, port filtré ou hôte injoignable`,
  portCheckResultHeader: (host: string, port: number) => `--- Résultat pour ${host}:${port} ---`,
  // Gives successes out of attempts because an open port may still miss some of them: 443, 3 and 4
  // give « essais réussis : 3 sur 4 ».
  portCheckVerdictOpen: (port: number, successes: number, attempts: number) =>
    `Le port ${port} est ouvert (essais réussis : ${successes} sur ${attempts}).`,
  portCheckVerdictRefused: (host: string, port: number) =>
    `Le port ${port} est fermé. ${host} répond, mais aucun service n'écoute sur ce port.`,
  portCheckVerdictFiltered: (host: string, port: number) =>
    `Pas de réponse sur le port ${port}. Il est filtré, ou ${host} est injoignable.`,
  portCheckLatency: (min: string, average: string, max: string) =>
    `établissement min/moy/max = ${min}/${average}/${max} ms`,
  traceIcmpHeader: (host: string, address: string, maxHops: number) =>
    `traceroute vers ${host} (${address}), ${maxHops} sauts au plus`,
  // Padding the hop to two characters keeps the addresses aligned: 3 becomes ' 3' and 12 stays
  // '12'. The times arrive as one string, so several measurements must be joined beforehand.
  traceIcmpHop: (hop: number, address: string, times: string) =>
    `${String(hop).padStart(2)}  ${address}  ${times}`,
  // Uses the same padding as traceIcmpHop so that silent hops stay in line: 7 gives ' 7  * * *'.
  // The three stars are fixed, whatever the number of probes.
  traceIcmpStar: (hop: number) => `${String(hop).padStart(2)}  * * *`,
  traceIcmpIpv6Unsupported: (host: string) =>
    `Traceroute vers ${host} : pas d'adresse IPv4. Ce traceroute ne sonde qu'en IPv4, ICMP sur IPv6 n'est pas pris en charge ici. Indiquez une adresse IPv4, ou un nom qui en a une.`,
};

export type NetworkProbesTexts = typeof networkProbes;
