/*
 * Holds the English messages for serial consoles, local terminals, session logs and Telnet. Only
 * the Linux permission message takes a value.
 */
import type { ErrorsTerminalsTexts } from '../fr/errors-terminals.ts';

export const errorsTerminals: ErrorsTerminalsTexts = {
  errSerialInvalidDevice: 'Invalid serial device',
  errSerialInvalidSession: 'Invalid session',
  errSerialUnavailable: 'Serial console unavailable on this machine',
  // The group differs between distributions, so both names are given. Logging out is needed
  // because group membership is read at login.
  errSerialPermissionLinux: (path) =>
    `Access to ${path} was denied. Add your account to the port's group ("dialout" on Debian, Ubuntu and Fedora, "uucp" on Arch), then log out and back in.`,
  errLocalTerminalUnavailable: 'Local terminal unavailable (Mac App Store)',
  errLogFileNotFound: 'Log file not found',
  errSessionLogAlreadyActive: 'Logging already active for this session',
  errTelnetTimeout: 'Timeout: Telnet server does not respond',
  errTerminalNotAvailableMas: 'Local terminal not available on Mac App Store',
  errTelnetConnRefused: 'Connection refused (Telnet port closed or server unreachable)',
  errTelnetGeneric: 'Telnet connection error',
};
