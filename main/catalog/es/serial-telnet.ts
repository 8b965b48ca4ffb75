/*
 * Supplies the Spanish wording for a serial console form, its status messages and the Telnet
 * session notices. Plain labels are strings, while messages that carry a cause are functions that
 * build the line when called.
 */
import type { SerialTelnetTexts } from '../fr/serial-telnet.ts';

export const serialTelnet: SerialTelnetTexts = {
  serialTitle: 'Consola serie',
  serialBadge: 'SERIE',
  serialSubtitle: 'Cable de consola de un router, un switch o un cortafuegos.',
  serialPort: 'Dispositivo',
  serialSystemPort: '(puerto del sistema)',
  serialNoPort: 'No se ha detectado ningún puerto serie. Conecta tu adaptador de USB a serie y actualiza.',
  serialBaud: 'Velocidad (baudios)',
  serialDataBits: 'Bits de datos',
  serialParity: 'Paridad',
  serialParityNone: 'Ninguna',
  serialParityEven: 'Par',
  serialParityOdd: 'Impar',
  serialStopBits: 'Bits de parada',
  serialFlowControl: 'Control de flujo',
  serialFlowNone: 'Ninguno',
  serialRefresh: 'Actualizar',
  serialConnect: 'Abrir',
  serialOpenFailed: 'No se ha podido abrir el puerto.',
  serialClosed: 'Puerto serie cerrado.',
  // The reason goes in unchanged after the colon, so a close with no known reason belongs to
  // serialClosed, which ends in a full stop.
  serialClosedWithReason: (reason) => `Puerto serie cerrado: ${reason}`,
  serialBreakSent: 'Señal BREAK enviada',
  serialBreakFailed: 'No se ha podido enviar la señal BREAK',

  telnetConnectionClosed: '[Conexión Telnet cerrada]',
  telnetErrorMessage: (error) => `[Telnet: ${error}]`,
};
