/*
 * Shows the dialog in which a connection profile is created or edited, tested and saved. On each
 * render the raw inputs are turned into a snapshot without the secrets; the checks, the test and
 * the save work on it, and the last two get the raw inputs beside it for the secrets. No field is
 * marked until a first test or save records an attempt, and from then on the same check runs again
 * with each render. What a test or a save answers is shown in the footer, ahead of the summary of
 * the field errors.
 */
import { useEffect, useId, useRef, useState } from 'react';
import { ColorSwatchPicker } from '../../shell/colors/color-swatch-picker.tsx';
import { normalizeColor } from '../../shell/colors/normalize-color.ts';
import { Button } from '../../shell/controls/button.tsx';
import { Dialog } from '../../shell/controls/dialog.tsx';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import { UiPrefsStore } from '../../shell/preferences/ui-prefs-store.ts';
import { SessionStore } from '../../shell/sessions/session-store.ts';
import { useOneAtATime } from '../../shell/use-one-at-a-time.ts';
import { SharedAccountStore } from '../accounts/shared-account-store.ts';
import './connection-form.css';
import { snapshotConnectionForm } from './connection-form-state.ts';
import { hasAdvancedOptions, isUsernameMissing } from './connection-inputs.ts';
import { errorSummary, hasAdvancedErrors, profileFieldErrors, serverFieldErrors } from './field-errors.ts';
import { AccountFields } from './fields/account-fields.tsx';
import { AdvancedFields } from './fields/advanced-fields.tsx';
import { AuthenticationFields } from './fields/authentication-fields.tsx';
import { FolderPicker } from './fields/folder-picker.tsx';
import { RdpFields } from './fields/rdp-fields.tsx';
import { ServerFields } from './fields/server-fields.tsx';
import { TagField } from './fields/tag-field.tsx';
import { saveConnection } from './save-connection.ts';
import { testConnection } from './test-connection.ts';
import { useConnectionInputs } from './use-connection-inputs.ts';

/** What the fields must hold: checked once the user has asked for it, and from then on as they are typed. */
const checks = { test: serverFieldErrors, save: profileFieldErrors };

/**
 * An undefined editedId means a new profile. The title and the submit label go by editedId rather
 * than by the record found, so they don't change if that record leaves the store while the dialog
 * is open.
 */
export function ConnectionForm({ editedId }: { editedId: string | undefined }) {
  const { t } = currentCatalog();
  const formId = useId();
  const element = useRef<HTMLFormElement>(null);
  const edited = SessionStore((state) => state.profiles.find(({ id }) => id === editedId));
  const accounts = SharedAccountStore((state) => state.accounts);
  const { inputs, change } = useConnectionInputs(edited);
  // The initializer runs on mount only. Later the section opens and closes by the user's toggle,
  // or by a check that finds an error inside it.
  const [isAdvancedOpen, setAdvancedOpen] = useState(() => hasAdvancedOptions(inputs));
  const [attempt, setAttempt] = useState<{ check: keyof typeof checks }>();
  const [refusal, setRefusal] = useState('');
  const [isTesting, setIsTesting] = useState(false);

  const form = snapshotConnectionForm(inputs, accounts, edited);
  const errors = attempt ? checks[attempt.check](form, t) : {};
  const summary = errorSummary(errors, t);
  const close = () => UiPrefsStore.getState().closeConnectionDialog();

  // Hangs on the attempt alone, so focus jumps to the first invalid field when a button is pressed
  // and not while the user types. Each press stores a new object, which makes the effect run again
  // even when the same check fails twice.
  useEffect(() => {
    if (summary) element.current?.querySelector<HTMLElement>('[aria-invalid="true"]')?.focus();
  }, [attempt]);

  /** Marks what is wrong; answers whether nothing is. */
  const isRight = (check: keyof typeof checks): boolean => {
    // Computed afresh, because the errors of this render still belong to the previous attempt, or
    // are empty before the first one.
    const found = checks[check](form, t);
    setAttempt({ check });
    setRefusal('');
    // The advanced fields are mounted only while the section is open: left closed, a wrong tunnel
    // port could be neither seen nor focused.
    if (hasAdvancedErrors(found)) setAdvancedOpen(true);
    return Object.keys(found).length === 0;
  };

  const save = useOneAtATime(async () => {
    if (!isRight('save')) return;
    // The dialog may have been closed meanwhile, and another one opened.
    const onSaved = () => element.current && close();
    // An answer without a text becomes '', which hides the refusal and lets the summary show
    // again.
    setRefusal((await saveConnection({ form, secrets: inputs, editedId, onSaved })) ?? '');
  });

  const test = async () => {
    // The button is only marked with aria-disabled, which by itself doesn't stop a click, so a
    // second press during a test is dropped here.
    if (isTesting || !isRight('test')) return;
    setIsTesting(true);
    setRefusal((await testConnection({ form, secrets: inputs, editedId })) ?? '');
    setIsTesting(false);
  };

  // Decides only how the buttons look. Nothing is trimmed: a host of one space enables the test,
  // and the check then marks it as required.
  const canTest = inputs.host !== '' && !isUsernameMissing(inputs);
  const canSave = canTest && inputs.name !== '';
  const section = { inputs, errors, onChange: change };
  return (
    <Dialog
      className="connection-dialog"
      title={editedId ? t.editConnection : t.newConnection}
      width={640}
      onClose={close}
      footer={
        <>
          {(refusal || summary) && (
            <p className="connection-refusal" role={refusal ? 'alert' : undefined}>
              {refusal || summary}
            </p>
          )}
          <Button aria-disabled={isTesting || !canTest} onClick={test}>
            {isTesting ? t.testInProgress : t.testConnection}
          </Button>
          <span className="connection-grow" />
          <Button onClick={close}>{t.cancel}</Button>
          <Button type="submit" form={formId} look="primary" aria-disabled={!canSave}>
            {editedId ? t.save : t.create}
          </Button>
        </>
      }
    >
      <form
        ref={element}
        id={formId}
        className="connection-form"
        noValidate
        onSubmit={(event) => {
          // Without this the browser would submit the form itself and reload the page. The submit
          // button sits in the footer, outside the form, and reaches this handler through the
          // form's id.
          event.preventDefault();
          void save();
        }}
      >
        <ServerFields {...section} />
        <AccountFields {...section} />
        <AuthenticationFields {...section} edited={edited} />
        {inputs.type === 'rdp' && !inputs.accountId && <RdpFields {...section} />}
        <hr className="connection-line" />
        <div className="connection-row">
          <FolderPicker value={inputs.group} onChange={(group) => change({ group })} />
          <TagField tags={inputs.tags} onChange={(tags) => change({ tags })} />
        </div>
        <ColorSwatchPicker
          titre={t.profileColor}
          valeur={inputs.color}
          onChoisir={(color = '') => change({ color: color === normalizeColor(inputs.color) ? '' : color })}
          t={t}
        />
        {inputs.type === 'ssh' && (
          <details open={isAdvancedOpen} onToggle={(event) => setAdvancedOpen(event.currentTarget.open)}>
            <summary>{t.advancedOptions}</summary>
            {isAdvancedOpen && (
              <div className="connection-form">
                <AdvancedFields {...section} editedId={editedId} />
              </div>
            )}
          </details>
        )}
      </form>
    </Dialog>
  );
}
