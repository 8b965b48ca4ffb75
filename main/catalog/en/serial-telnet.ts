/*
 * Contains the English text for serial console settings and for the closing and error messages of
 * serial and Telnet sessions.
 */
import type { SerialTelnetTexts } from '../fr/serial-telnet.ts';

export const serialTelnet: SerialTelnetTexts = {
  serialTitle: 'Serial console',
  serialBadge: 'SERIAL',
  serialSubtitle: 'Console cable of a router, a switch or a firewall.',
  serialPort: 'Device',
  serialSystemPort: '(system port)',
  serialNoPort: 'No serial port detected. Plug in your USB to serial adapter, then refresh.',
  serialBaud: 'Baud rate',
  serialDataBits: 'Data bits',
  serialParity: 'Parity',
  serialParityNone: 'None',
  serialParityEven: 'Even',
  serialParityOdd: 'Odd',
  serialStopBits: 'Stop bits',
  serialFlowControl: 'Flow control',
  serialFlowNone: 'None',
  serialRefresh: 'Refresh',
  serialConnect: 'Open',
  serialOpenFailed: 'Could not open the port.',
  serialClosed: 'Serial port closed.',
  // Adds the cause when one is known; `serialClosed` is the form without it.
  serialClosedWithReason: (reason) => `Serial port closed: ${reason}`,
  serialBreakSent: 'BREAK signal sent',
  serialBreakFailed: 'The BREAK signal could not be sent',

  telnetConnectionClosed: '[Telnet connection closed]',
  // The square brackets, also used by `telnetConnectionClosed`, set the application's message
  // apart from the remote output: `refused` gives `[Telnet: refused]`.
  telnetErrorMessage: (error) => `[Telnet: ${error}]`,
};
