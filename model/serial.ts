export interface SerialPortInfo {
  path: string;
  name: string;
  /** A port of the machine itself rather than an adapter. */
  system: boolean;
}

export interface SerialPortList {
  available: boolean;
  ports: SerialPortInfo[];
  baudRates: number[];
}

export interface SerialOpenRequest {
  path: string;
  baudRate?: number;
  dataBits?: 5 | 6 | 7 | 8;
  parity?: 'none' | 'even' | 'odd';
  stopBits?: 1 | 2;
  flowControl?: 'none' | 'rtscts' | 'xonxoff';
}
