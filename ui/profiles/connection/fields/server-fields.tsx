/*
 * Asks for the kind of connection, its name, host and port. A change of type or file protocol goes
 * through `changeKind` with the present inputs and the known ports, and what that returns is
 * reported as the change. Name, host and port are reported directly, one field at a time. The file
 * protocol is asked for only under the type `sftp`, and checking is done elsewhere: the messages
 * arrive in `errors`.
 */
import { Cable } from 'lucide-react';
import { profileLimits } from '../../../../model/profile.ts';
import { classNames } from '../../../shell/class-names.ts';
import { Button } from '../../../shell/controls/button.tsx';
import { ChoiceField } from '../../../shell/controls/choice-field.tsx';
import { TextField } from '../../../shell/controls/text-field.tsx';
import { currentCatalog } from '../../../shell/locale/locale-store.ts';
import { UiPrefsStore } from '../../../shell/preferences/ui-prefs-store.ts';
import { ConnectionChoicesStore } from '../connection-choices-store.ts';
import { changeKind } from '../connection-inputs.ts';
import { PortField } from './port-field.tsx';
import type { SectionProps } from './section-props.ts';

/**
 * The value `sftp` stands for file transfer as a whole, as its label says. Which protocol is used
 * is held apart in `fileProtocol`, so code that tests `type` alone cannot tell SFTP from FTP.
 */
const types = [
  { value: 'ssh', label: 'SSH' },
  { value: 'sftp', label: 'SFTP / FTP' },
  { value: 'telnet', label: 'TELNET' },
  { value: 'rdp', label: 'RDP' },
  { value: 'vnc', label: 'VNC' },
] as const;

/**
 * Each value needs an entry of the same name in `protocolHints`, which is indexed by the chosen
 * protocol.
 */
const fileProtocols = [
  { value: 'sftp', label: 'SFTP' },
  { value: 'ftps', label: 'FTPS' },
  { value: 'ftp', label: 'FTP' },
] as const;

/** What to connect to, and under which name to keep it. */
export function ServerFields({ inputs, errors, onChange }: SectionProps) {
  const { t } = currentCatalog();
  // Not shown here, but handed to `changeKind` whenever the type or the file protocol changes.
  const ports = ConnectionChoicesStore((state) => state.ports);
  // Decides whether the serial button is drawn. That button opens a dialog of its own through the
  // preferences store and leaves the inputs of this form untouched.
  const hasSerialPorts = ConnectionChoicesStore((state) => state.hasSerialPorts);
  const { type, fileProtocol, name, host, port } = inputs;
  // Built within the component because the texts follow the current language. The one for `ftp` is
  // a warning and is drawn in the warning style; the other two appear as ordinary hints.
  const protocolHints = {
    sftp: t.fileProtocolSftpHint,
    ftps: t.fileProtocolFtpsHint,
    ftp: t.fileProtocolFtpWarning,
  };
  return (
    <>
      <div className="connection-row">
        <ChoiceField
          label={t.connectionType}
          value={type}
          options={types}
          onChange={(choice) => onChange(changeKind(inputs, { type: choice }, ports))}
        />
        {hasSerialPorts && (
          <Button
            look="quiet"
            className="connection-beside-field"
            onClick={() => UiPrefsStore.getState().openSerialDialog()}
          >
            <Cable size={16} aria-hidden />
            {t.serialTitle}
          </Button>
        )}
      </div>
      {type === 'sftp' && (
        <div className="connection-row">
          <ChoiceField
            label={t.fileProtocolLabel}
            value={fileProtocol}
            options={fileProtocols}
            onChange={(choice) => onChange(changeKind(inputs, { fileProtocol: choice }, ports))}
          />
          <p
            className={classNames(
              'connection-protocol-hint',
              fileProtocol === 'ftp' ? 'connection-warning' : 'field-hint',
            )}
            role="status"
          >
            {protocolHints[fileProtocol]}
          </p>
        </div>
      )}
      <TextField
        label={t.name}
        placeholder={t.serverPlaceholder}
        error={errors.name}
        value={name}
        maxLength={profileLimits.name}
        autoFocus
        onChange={(text) => onChange({ name: text })}
      />
      <div className="connection-row">
        <TextField
          className="connection-grow"
          label={t.host}
          placeholder={t.hostPlaceholder}
          error={errors.host}
          value={host}
          maxLength={profileLimits.host}
          onChange={(text) => onChange({ host: text })}
        />
        <PortField
          className="connection-port"
          label={t.port}
          error={errors.port}
          value={port}
          onChange={(number) => onChange({ port: number })}
        />
      </div>
    </>
  );
}
