/*
 * Holds the form's inputs along with the profile and ports they were loaded from. When a newer
 * profile arrives, or other ports for a new profile, that remembered pair is the base for telling
 * untouched inputs from edited ones, and then moves forward itself.
 */
import { useState } from 'react';
import type { ProfileRecord } from '../../../model/profile.ts';
import { ConnectionChoicesStore } from './connection-choices-store.ts';
import { type ConnectionInputs, followStoredProfile, loadConnectionForm } from './connection-inputs.ts';
import { defaultPortFor } from './default-ports.ts';

/** The state of the form. It follows the stored profile and the default ports, but never over what was typed. */
export function useConnectionInputs(edited: ProfileRecord | undefined) {
  const ports = ConnectionChoicesStore((state) => state.ports);
  const [inputs, setInputs] = useState(() => loadConnectionForm(edited, ports));
  const [loaded, setLoaded] = useState({ edited, ports });

  // Setting state while rendering makes React render again before the outdated inputs are shown.
  // `setLoaded` has to go along, or this condition would stay true and the renders would never
  // end.
  if (edited && edited.updatedAt !== loaded.edited?.updatedAt) {
    setLoaded({ edited, ports });
    setInputs(
      followStoredProfile(
        inputs,
        loadConnectionForm(loaded.edited, loaded.ports),
        loadConnectionForm(edited, ports),
      ),
    );
  } else if (!edited && ports !== loaded.ports) {
    setLoaded({ edited, ports });
    const { type, fileProtocol, port } = inputs;
    // A port equal to the old default counts as untouched: when the default goes from 22 to 2222,
    // a 22 follows and an 8022 stays.
    if (port === defaultPortFor(type, fileProtocol, loaded.ports)) {
      setInputs({ ...inputs, port: defaultPortFor(type, fileProtocol, ports) });
    }
  }

  // Merging into `current` lets several changes from one event add up.
  const change = (changes: Partial<ConnectionInputs>) => setInputs((current) => ({ ...current, ...changes }));
  return { inputs, change };
}
