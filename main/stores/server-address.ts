export interface ServerAddress {
  host: string;
  port: number;
}

/** Hosts are compared as they were typed: two names of one server are two servers. */
export function isAt({ host, port }: ServerAddress): (other: ServerAddress) => boolean {
  return (other) => other.host === host && other.port === port;
}
