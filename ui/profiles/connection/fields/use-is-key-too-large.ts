/*
 * Combines the cloud sync status with the key chosen in the form to give a yes or no for the
 * edited profile. The status is asked for once and then followed through change events; for a new
 * profile neither happens.
 */
import { useEffect, useState } from 'react';
import type { CloudSyncStatus } from '../../../../model/cloud-sync.ts';
import type { ProfileRecord } from '../../../../model/profile.ts';
import type { ConnectionInputs } from '../connection-inputs.ts';

/** Whether iCloud can't take the key that the edited profile has, and would keep. */
export function useIsKeyTooLarge(
  edited: ProfileRecord | undefined,
  { authMethod, managedKeyId, privateKeyPath }: ConnectionInputs,
): boolean {
  const [status, setStatus] = useState<CloudSyncStatus>();
  const isEdit = edited !== undefined;
  useEffect(() => {
    if (!isEdit) return;
    // A failed request leaves the status unset, which reads as false until a change event brings
    // one.
    api.cloud.status().then(
      ({ data }) => setStatus(data),
      () => {},
    );
    return api.cloud.onStatusChanged(setStatus);
  }, [isEdit]);

  if (!edited || !status?.supported || !status.enabled) return false;
  // As soon as the form names another key or leaves key login, what the status says about the
  // stored key no longer matters.
  const keepsKey =
    edited.authMethod === 'privateKey' &&
    authMethod === 'privateKey' &&
    (edited.managedKeyId ?? '') === managedKeyId &&
    (edited.privateKeyPath ?? '') === privateKeyPath;
  return keepsKey && status.oversizedKeys.some(({ profileId }) => profileId === edited.id);
}
