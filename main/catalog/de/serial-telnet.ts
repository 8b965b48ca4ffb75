/*
 * Supplies the German labels for serial port settings and the messages shown when a serial or
 * Telnet connection ends or fails.
 */
import type { SerialTelnetTexts } from '../fr/serial-telnet.ts';

export const serialTelnet: SerialTelnetTexts = {
  serialTitle: 'Serielle Konsole',
  serialBadge: 'SERIELL',
  serialSubtitle: 'Konsolenkabel eines Routers, eines Switches oder einer Firewall.',
  serialPort: 'Gerät',
  serialSystemPort: '(Systemport)',
  serialNoPort:
    'Kein serieller Port gefunden. Schließen Sie Ihren USB-Seriell-Adapter an und aktualisieren Sie die Liste.',
  serialBaud: 'Baudrate',
  serialDataBits: 'Datenbits',
  serialParity: 'Parität',
  serialParityNone: 'Keine',
  serialParityEven: 'Gerade',
  serialParityOdd: 'Ungerade',
  serialStopBits: 'Stoppbits',
  serialFlowControl: 'Flusssteuerung',
  serialFlowNone: 'Keine',
  serialRefresh: 'Aktualisieren',
  serialConnect: 'Öffnen',
  serialOpenFailed: 'Der Port konnte nicht geöffnet werden.',
  serialClosed: 'Serieller Port geschlossen.',
  // For a closure with a known cause; the fixed text above serves when there is none, so an empty
  // reason would leave a dangling colon.
  serialClosedWithReason: (reason) => `Serieller Port geschlossen: ${reason}`,
  serialBreakSent: 'BREAK-Signal gesendet',
  serialBreakFailed: 'Das BREAK-Signal konnte nicht gesendet werden',

  telnetConnectionClosed: '[Telnet-Verbindung geschlossen]',
  // The square brackets match the closing notice above. The error text is inserted untranslated.
  telnetErrorMessage: (error) => `[Telnet: ${error}]`,
};
