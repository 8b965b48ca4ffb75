/*
 * Answers the requests that list and remove remembered SSH and VNC server identities. Input is
 * checked against a schema before a store sees it, and what the store returns becomes the success
 * or failure reply. Each kind of server has its own registration function and its own store.
 */
import { z } from 'zod';
import { getTranslations } from '../catalog/message-catalog.ts';
import { HostSchema, PortSchema, validationFailure } from '../core/field-schemas.ts';
import { logDebug, logInfo } from '../core/log.ts';
import { failure, type RequestRegistration } from '../core/register-requests.ts';
import type { SshKnownHostsStore } from './ssh-known-hosts-store.ts';
import type { VncKnownServersStore } from './vnc-known-servers-store.ts';

/** Entries may name hosts that a profile couldn't: they come from links and other clients' files. */
const KnownHostRemoveRequest = z.object({ host: z.string().min(1), port: PortSchema });

/**
 * The security type fits one byte, as in the RFB protocol, hence 0 to 255. It may be left out, and
 * the store then gets undefined.
 */
const VncServerRemoveRequest = z.object({
  host: HostSchema,
  port: PortSchema,
  securityType: z.int().min(0).max(255).optional(),
});

export function registerKnownHostHandlers(
  registration: RequestRegistration,
  hosts: SshKnownHostsStore,
): void {
  registration.registerHandler('knownHosts.getAll', () => ({ success: true, data: hosts.getAll() }));

  registration.registerHandler('knownHosts.remove', (input) => {
    const { data, error } = KnownHostRemoveRequest.safeParse(input);
    if (error) return validationFailure(error);
    // A false result is reported as a failed write. Removing a host that was never remembered
    // doesn't end up here.
    if (!hosts.remove(data.host, data.port)) return failure(getTranslations().errWriteFailed);
    logInfo('Hôte SSH supprimé via IPC', data);
    return { success: true };
  });

  logDebug('Handlers KnownHosts enregistrés');
}

export function registerVncKnownServerHandlers(
  registration: RequestRegistration,
  servers: VncKnownServersStore,
): void {
  registration.registerHandler('vncKnownServers.getAll', () => ({ success: true, data: servers.getAll() }));

  registration.registerHandler('vncKnownServers.remove', (input) => {
    const { data, error } = VncServerRemoveRequest.safeParse(input);
    if (error) return validationFailure(error);
    const removed = servers.remove(data.host, data.port, data.securityType);
    // As for SSH hosts, false stands for a file that couldn't be written.
    return removed ? { success: true } : failure(getTranslations().errWriteFailed);
  });
}
