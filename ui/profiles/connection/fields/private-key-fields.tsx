/*
 * Lets the user pick the SSH key of a profile: one from the managed keys, or a file on disk.
 * `managedKeyId` decides between them, and while it is empty `KeyFileFields` is drawn with the
 * path, the passphrase and an offer to import the file. A finished import comes back through
 * `onImported`, which switches the form to the new managed key and so removes the file fields. The
 * values themselves stay with the parent and are changed through `onChange`.
 */
import { Check, TriangleAlert } from 'lucide-react';
import { useRef } from 'react';
import type { ManagedKey } from '../../../../model/managed-key.ts';
import type { ProfileRecord } from '../../../../model/profile.ts';
import { Button } from '../../../shell/controls/button.tsx';
import { Checkbox } from '../../../shell/controls/checkbox.tsx';
import { Field } from '../../../shell/controls/field.tsx';
import { TextField } from '../../../shell/controls/text-field.tsx';
import { currentCatalog } from '../../../shell/locale/locale-store.ts';
import { toast } from '../../../shell/notifications/toast.ts';
import { thrownMessage } from '../../../shell/thrown-message.ts';
import { useOneAtATime } from '../../../shell/use-one-at-a-time.ts';
import { ConnectionChoicesStore } from '../connection-choices-store.ts';
import { importKeyToManaged } from './import-key-to-managed.ts';
import type { SectionProps } from './section-props.ts';
import { useIsKeyTooLarge } from './use-is-key-too-large.ts';
import { useKeyFileAccess } from './use-key-file-access.ts';
import { withCurrent } from './with-current.ts';

interface PrivateKeyFieldsProps extends SectionProps {
  edited: ProfileRecord | undefined;
  /**
   * Only picks the placeholder of the passphrase field; the stored passphrase itself is not passed
   * in.
   */
  hasStoredPassphrase: boolean;
}

/** A key that Tolvix keeps, or a file of the user's. */
export function PrivateKeyFields({ inputs, edited, hasStoredPassphrase, onChange }: PrivateKeyFieldsProps) {
  const { t } = currentCatalog();
  const managedKeys = ConnectionChoicesStore((state) => state.managedKeys);
  const isTooLarge = useIsKeyTooLarge(edited, inputs);
  // Stays mounted whichever kind of key is chosen, which makes it a sound place for the focus
  // after an import.
  const keySelect = useRef<HTMLSelectElement>(null);
  const { managedKeyId } = inputs;
  // A key named "Work" of type `rsa` with a passphrase is listed as "Work · RSA 🔒".
  const keys = managedKeys.map(({ id, name, type, hasPassphrase }) => ({
    value: id,
    label: `${name} · ${type.toUpperCase()}${hasPassphrase ? ' 🔒' : ''}`,
  }));
  // A chosen managed key gets its explanation. Without one, the hint about managed keys appears
  // only while there are none to choose from.
  const hint = managedKeyId ? t.managedKeyInfo : keys.length === 0 ? t.managedKeyHint : undefined;
  return (
    <>
      <Field label={t.sshKeyLabel} hint={hint}>
        {(control) => (
          <select
            ref={keySelect}
            className="field-control"
            {...control}
            value={managedKeyId}
            onChange={(event) => onChange({ managedKeyId: event.target.value })}
          >
            <option value="">{t.keySourceLocalFile}</option>
            {(keys.length > 0 || managedKeyId) && (
              <optgroup label={t.managedKeysLabel}>
                {(managedKeyId ? withCurrent(keys, managedKeyId) : keys).map(({ value, label }) => (
                  <option key={value} value={value}>
                    {label}
                  </option>
                ))}
              </optgroup>
            )}
          </select>
        )}
      </Field>
      {isTooLarge && (
        <p className="connection-warning">
          <strong>{t.syncKeysTooLarge}</strong> {t.syncKeyTooLargeProfileDesc}
        </p>
      )}
      {!managedKeyId && (
        <KeyFileFields
          inputs={inputs}
          hasStoredPassphrase={hasStoredPassphrase}
          onChange={onChange}
          onImported={({ id }) => {
            // The path and bookmark are cleared in the same change that sets the id, so the
            // profile does not refer to a managed key and a file at once.
            onChange({ managedKeyId: id, privateKeyPath: '', privateKeyBookmark: '' });
            // The import link that was just used disappears with the file fields, and the focus
            // would be lost with it.
            keySelect.current?.focus();
          }}
        />
      )}
    </>
  );
}

type KeyFileFieldsProps = Pick<PrivateKeyFieldsProps, 'inputs' | 'hasStoredPassphrase' | 'onChange'> & {
  onImported(key: ManagedKey): void;
};

/**
 * The path is read-only and changes only through the file dialog, which also delivers the matching
 * bookmark. Unticking the passphrase box empties the passphrase along with the flag, so that no
 * typed secret stays behind in a field that is no longer drawn.
 */
function KeyFileFields({ inputs, hasStoredPassphrase, onChange, onImported }: KeyFileFieldsProps) {
  const { t } = currentCatalog();
  const isKeyringUnsafe = ConnectionChoicesStore((state) => state.isKeyringUnsafe);
  const { privateKeyPath, privateKeyBookmark, hasPassphrase, passphrase } = inputs;
  // Has three states, hence the comparisons with `false`. Undefined shows neither icon nor
  // warning, and the import is still offered; only `false` marks the file as inaccessible and
  // hides the import link.
  const isAccessible = useKeyFileAccess(privateKeyPath, privateKeyBookmark);

  const browse = useOneAtATime(async () => {
    // Starts at the present key file, or in `.ssh` under the home directory when there is none. A
    // rejected call is not caught here but where the button calls `browse`, which shows it in a
    // toast.
    const { data, bookmarks } = await api.app.showOpenDialog({
      title: t.selectPrivateKey,
      defaultPath: privateKeyPath || `${api.system.homeDir}/.ssh`,
      properties: ['openFile', 'showHiddenFiles'],
      filters: [{ name: t.sshKeysFilter, extensions: ['*'] }],
    });
    const [path] = data;
    // Without a path in the answer the present key stays. Otherwise both fields change together,
    // and a missing bookmark becomes empty, because the former one belongs to the former file.
    if (path) onChange({ privateKeyPath: path, privateKeyBookmark: bookmarks?.[0] ?? '' });
  });

  const importKey = useOneAtATime(async () => {
    const key = await importKeyToManaged(inputs);
    // A failure has already been shown by `importKeyToManaged`, so the form is simply left as it
    // was.
    if (key) onImported(key);
  });

  return (
    <>
      <div className="connection-row">
        <Field
          className="connection-grow"
          label={t.privateKey}
          error={isAccessible === false ? t.keyFileInaccessibleWarning : undefined}
        >
          {(control) => (
            <div className="connection-key-path">
              <input
                className="field-control"
                {...control}
                type="text"
                readOnly
                placeholder="~/.ssh/id_ed25519"
                value={privateKeyPath}
              />
              {isAccessible && (
                <Check role="img" aria-label={t.keyFileAccessible} data-tooltip={t.keyFileAccessible} />
              )}
              {isAccessible === false && (
                <TriangleAlert
                  role="img"
                  aria-label={t.keyFileInaccessible}
                  data-tooltip={t.keyFileInaccessible}
                />
              )}
            </div>
          )}
        </Field>
        <Button
          className="connection-beside-field"
          onClick={() => browse().catch((thrown) => toast.error(t.error, thrownMessage(thrown)))}
        >
          {t.browse}
        </Button>
      </div>
      {privateKeyPath && isAccessible !== false && (
        <Button look="quiet" className="connection-link" onClick={importKey}>
          {t.keyAddToManaged}
        </Button>
      )}
      <Checkbox
        label={t.passphraseProtected}
        hint={isKeyringUnsafe && hasPassphrase ? t.secretSansTrousseauPassphrase : undefined}
        checked={hasPassphrase}
        onChange={(isProtected) =>
          onChange({ hasPassphrase: isProtected, ...(!isProtected && { passphrase: '' }) })
        }
      />
      {hasPassphrase && (
        <TextField
          label={t.passphrase}
          type="password"
          autoComplete="new-password"
          placeholder={hasStoredPassphrase ? t.passphraseStoredPlaceholder : t.passphraseEnter}
          value={passphrase}
          onChange={(text) => onChange({ passphrase: text })}
        />
      )}
    </>
  );
}
