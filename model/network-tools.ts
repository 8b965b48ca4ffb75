/**
 * Results of the network tools: DNS records, interfaces, block list checks and mail servers, plus
 * line-by-line output tied to its request by an id.
 */
export interface DnsLookupResult {
  a: string[];
  aaaa: string[];
  mx: { priority: number; exchange: string }[];
  cname: string[];
  /**
   * One inner array per record, since a TXT record can consist of several strings.
   */
  txt: string[][];
  ns: string[];
  resolverWarning?: string;
}

export interface NetworkInterfaceInfo {
  name: string;
  mac: string;
  addresses: { family: 'IPv4' | 'IPv6'; address: string; netmask: string; internal: boolean }[];
}

export interface DnsblResult {
  zone: string;
  listed: boolean;
  /**
   * Tells `unknown` apart from `clean`, which a false `listed` alone can't.
   */
  status: 'listed' | 'clean' | 'unknown';
  returnCode?: string;
  reason?: string;
}

export interface MxReport {
  priority: number;
  exchange: string;
  ips: string[];
  rdns: string[];
  blacklisted: boolean;
  blacklistDetails?: Pick<DnsblResult, 'zone' | 'listed' | 'status'>[];
}

export interface ToolOutputEvent {
  requestId: string;
  line: string;
}

export interface ToolCompleteEvent {
  requestId: string;
  exitCode: number;
}
