import { classNames } from './class-names.ts';
import { WindowLayout } from './layout/window-layout.tsx';
import { useAppLock } from './lock/use-app-lock.ts';

/** The root of the page. */
export function AppShell() {
  const lock = useAppLock();
  const isOpen = lock === 'unlocked';
  return (
    <div
      className={classNames('window', lock === 'unknown' && 'window-concealed')}
      inert={!isOpen}
      aria-hidden={!isOpen || undefined}
    >
      <WindowLayout />
    </div>
  );
}
