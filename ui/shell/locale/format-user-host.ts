/** How a connection is named everywhere: user@host:port, as far as each part is known. */
export function formatUserHost(
  username: string | undefined,
  host: string | undefined,
  port?: number | string,
): string {
  const user = username?.trim();
  const address = `${host?.trim() ?? ''}${port ? `:${port}` : ''}`;
  return user ? `${user}@${address}` : address;
}
