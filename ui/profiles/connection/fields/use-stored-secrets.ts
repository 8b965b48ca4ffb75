import { useEffect, useState } from 'react';
import { profileCredentialKey } from '../../../../model/credential.ts';

/** Which secrets of a profile are kept. The page learns only that they are there. */
export function useStoredSecrets(profileId: string | undefined): { password: boolean; passphrase: boolean } {
  const [password, setPassword] = useState(false);
  const [passphrase, setPassphrase] = useState(false);
  useEffect(() => {
    if (!profileId) return;
    const ask = (key: string, tell: (isStored: boolean) => void) =>
      api.credential.has(key).then(
        ({ data }) => tell(data === true),
        () => {},
      );
    ask(profileCredentialKey(profileId), setPassword);
    ask(profileCredentialKey(profileId, 'passphrase'), setPassphrase);
  }, [profileId]);
  return { password, passphrase };
}
