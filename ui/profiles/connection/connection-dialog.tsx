/*
 * Shows the connection form while the preferences store says so, and has the choices for its
 * inputs read: the serial ports once on mounting, the others at each opening.
 */
import { useEffect } from 'react';
import { UiPrefsStore } from '../../shell/preferences/ui-prefs-store.ts';
import { ConnectionChoicesStore } from './connection-choices-store.ts';
import { ConnectionForm } from './connection-form.tsx';

/** Makes a connection profile or changes one, when the user asks for it. */
export function ConnectionDialog() {
  const isOpen = UiPrefsStore((state) => state.connectionDialogOpen);
  const editedId = UiPrefsStore((state) => state.editingProfileId);

  useEffect(() => void ConnectionChoicesStore.getState().readSerialPorts(), []);
  useEffect(() => {
    if (isOpen) ConnectionChoicesStore.getState().refresh();
  }, [isOpen]);

  // Another profile changes the key, which makes React build a new form instead of keeping the
  // inputs of the last one.
  return isOpen && <ConnectionForm key={editedId} editedId={editedId ?? undefined} />;
}
