/*
 * Decides whether a failed connection may be macOS withholding access to the local network.
 * isLocalNetworkBlockedError needs three things at once: the permission applies on this system,
 * some attempt ended in EHOSTUNREACH, and the dialled host or an attempted address is local.
 * Addresses are judged by their text, without a name lookup.
 */
import { isIPv4, isIPv6 } from 'node:net';
import { release } from 'node:os';
import { isMac } from '../platform.ts';

/** Addresses that macOS lets an application reach only with the user's consent. */
export function isLocalNetworkAddress(host: string): boolean {
  const address = host
    .trim()
    .toLowerCase()
    .replace(/^\[(.*)\]$/, '$1')
    .replace(/%.*$/, '')
    .replace(/\.$/, '');
  if (address.endsWith('.local')) return true;
  const ipv4 = address.replace(/^::ffff:/, '');
  if (isIPv4(ipv4)) return isPrivateIpv4(ipv4);
  return isIPv6(address) && isPrivateIpv6(address);
}

function isPrivateIpv4(address: string): boolean {
  const [a = 0, b = 0] = address.split('.').map(Number);
  return (
    a === 10 || (a === 172 && b >= 16 && b <= 31) || (a === 192 && b === 168) || (a === 169 && b === 254)
  );
}

function isPrivateIpv6(address: string): boolean {
  // The first group of ::1 is empty and counts as 0.
  const firstGroup = Number.parseInt(address.split(':', 1)[0] || '0', 16);
  // The masks keep the top 10 and 7 bits: febf gives fe80 and fd12 gives fc00, while fec0 matches
  // neither.
  return (firstGroup & 0xffc0) === 0xfe80 || (firstGroup & 0xfe00) === 0xfc00;
}

/** macOS asks from version 15 on, whose kernel is Darwin 24. */
export function needsLocalNetworkPermission(onMac = isMac, kernelRelease = release()): boolean {
  return onMac && Number.parseInt(kernelRelease, 10) >= 24;
}

interface ConnectionFailure {
  code?: unknown;
  address?: unknown;
}

/** A connection that tried several addresses reports each attempt in `errors`. */
function attemptsOf(error: unknown): ConnectionFailure[] {
  const attempts =
    error instanceof Error && 'errors' in error && Array.isArray(error.errors) ? error.errors : [];
  return [error, ...attempts].filter((attempt) => typeof attempt === 'object' && attempt !== null);
}

export function isLocalNetworkBlockedError(
  error: unknown,
  dialledHost: string,
  permissionNeeded = needsLocalNetworkPermission(),
): boolean {
  if (!permissionNeeded) return false;
  const attempts = attemptsOf(error);
  const unreachable =
    attempts.some(({ code }) => code === 'EHOSTUNREACH') ||
    (error instanceof Error && error.message.includes('EHOSTUNREACH'));
  // A dialled name such as example.org doesn't show where it leads, so the attempted addresses
  // count as well.
  const addresses = [dialledHost, ...attempts.map(({ address }) => address)];
  return unreachable && addresses.some((host) => typeof host === 'string' && isLocalNetworkAddress(host));
}
