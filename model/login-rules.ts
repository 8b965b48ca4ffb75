/** A host name, an IPv4 address or an IPv6 address without a zone, which names an interface of this machine only. */
export function isHost(host: string): boolean {
  return /^[a-zA-Z0-9]([a-zA-Z0-9.-]*[a-zA-Z0-9])?$/.test(host) || isIpv6(host);
}

function isIpv6(text: string): boolean {
  return /^[0-9a-fA-F:.]+$/.test(text) && URL.canParse(`http://[${text}]`);
}

/** Empty where none is needed. */
export function isUsername(username: string): boolean {
  return /^[a-zA-Z0-9_.-]*$/.test(username);
}
