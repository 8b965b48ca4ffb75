import { useEffect, useState } from 'react';

/** Whether the main process can read the key file; nothing until it has answered. */
export function useKeyFileAccess(keyPath: string, bookmark: string): boolean | undefined {
  const [isAccessible, setIsAccessible] = useState<boolean>();
  useEffect(() => {
    setIsAccessible(undefined);
    if (!keyPath) return;
    let isCurrent = true;
    const keep = (accessible: boolean) => isCurrent && setIsAccessible(accessible);
    api.ssh.testKeyAccess({ keyPath, ...(bookmark && { bookmark }) }).then(
      ({ accessible }) => keep(accessible),
      () => keep(false),
    );
    return () => {
      isCurrent = false;
    };
  }, [keyPath, bookmark]);
  return isAccessible;
}
