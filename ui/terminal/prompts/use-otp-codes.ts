import { useCallback, useEffect, useState } from 'react';

export interface OtpChoice {
  id: string;
  label: string;
  /** Missing when the vault can't compute it. */
  code: string | undefined;
}

/** The codes that the vault can fill in now; none while it is locked. */
export function useOtpCodes() {
  const [choices, setChoices] = useState<readonly OtpChoice[]>([]);
  const refresh = useCallback(async () => {
    try {
      const [tokens, codes] = await Promise.all([api.otp.getAll(), api.otp.generateAll()]);
      const codeOf = new Map(codes.data?.map(({ tokenId, code }) => [tokenId, code]));
      setChoices(
        (tokens.data ?? []).map(({ id, issuer, account }) => ({
          id,
          label: issuer || account,
          code: codeOf.get(id),
        })),
      );
    } catch {
      setChoices([]);
    }
  }, []);
  useEffect(() => void refresh(), [refresh]);
  return { choices, refresh };
}
