/*
 * Decides which port a connection starts with. The ports for SSH and RDP come from the settings,
 * with the built-in defaults in place of invalid values; the others are fixed here.
 */
import type { FileProtocol, ProfileType } from '../../../model/profile.ts';
import { type SettingsRecord, settingsDefaults } from '../../../model/settings.ts';

/** The ports that the settings can change. */
export interface DefaultPorts {
  readonly ssh: number;
  readonly rdp: number;
}

export const defaultPorts: DefaultPorts = {
  ssh: settingsDefaults.sshDefaultPort,
  rdp: settingsDefaults.rdpDefaultPort,
};

export function defaultPortsFrom({
  sshDefaultPort,
  rdpDefaultPort,
}: Pick<SettingsRecord, 'sshDefaultPort' | 'rdpDefaultPort'>): DefaultPorts {
  return {
    ssh: isPort(sshDefaultPort) ? sshDefaultPort : defaultPorts.ssh,
    rdp: isPort(rdpDefaultPort) ? rdpDefaultPort : defaultPorts.rdp,
  };
}

/**
 * Refuses NaN, fractions and 0, the inputs' sign for "none". A higher lowest narrows the range: 80
 * is a port, but not with a lowest of 1024.
 */
export function isPort(value: number, lowest = 1): boolean {
  return Number.isInteger(value) && value >= lowest && value <= 65_535;
}

export function defaultPortFor(type: ProfileType, fileProtocol: FileProtocol, ports: DefaultPorts): number {
  switch (type) {
    case 'rdp':
      return ports.rdp;
    case 'vnc':
      return 5900;
    case 'telnet':
      return 23;
    case 'sftp':
      return fileProtocol === 'sftp' ? ports.ssh : 21;
    default:
      return ports.ssh;
  }
}
