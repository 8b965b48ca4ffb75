import { Fingerprint, LockKeyhole } from 'lucide-react';
import { type FormEvent, useEffect, useRef, useState } from 'react';
import { getTranslations } from '../../main/catalog/message-catalog.ts';
import { classNames } from '../shell/class-names.ts';
import { Button } from '../shell/controls/button.tsx';
import { currentCatalog } from '../shell/locale/locale-store.ts';
import './app-lock-screen.css';

const shakeMs = 500;
const lockScreenKeyEvents = ['keydown', 'keyup'] as const;

/**
 * Covers the window while App Lock holds it, and takes every key. `onUnlocked` is only a hint: whoever shows
 * the screen asks the main process, which alone decides.
 */
export function AppLockScreen({ onUnlocked }: { onUnlocked(): void }) {
  const { t } = currentCatalog();
  const screen = useRef<HTMLDivElement>(null);
  const field = useRef<HTMLInputElement>(null);
  const [password, setPassword] = useState('');
  const [error, setError] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const [isShaking, setIsShaking] = useState(false);
  const [hasTouchId, setHasTouchId] = useState(false);

  useEffect(() => {
    field.current?.focus();
    return keepKeysInside(screen, field);
  }, []);

  useEffect(() => {
    if (!isShaking) return;
    const timer = setTimeout(() => setIsShaking(false), shakeMs);
    return () => clearTimeout(timer);
  }, [isShaking]);

  useEffect(() => {
    if (!api.system.isMac) return;
    api.settings.getAll().then(
      ({ data }) => setHasTouchId(data?.touchIdEnabled === true),
      () => {},
    );
  }, []);

  const unlock = async (event: FormEvent) => {
    event.preventDefault();
    if (isBusy || !password.trim()) return;
    setIsBusy(true);
    setError('');
    try {
      const answer = await api.appLock.unlock(password);
      setPassword('');
      if (answer.success) {
        onUnlocked();
      } else {
        setError(answer.error || t.appLockWrongPassword);
        setIsShaking(true);
        field.current?.focus();
      }
    } catch {
      setError(t.appLockCommError);
    }
    setIsBusy(false);
  };

  const unlockByTouch = async () => {
    if (isBusy) return;
    setIsBusy(true);
    setError('');
    const isAccepted = await api.appLock.unlockBiometric().then(
      ({ success }) => success,
      () => false,
    );
    if (isAccepted) {
      onUnlocked();
    } else {
      setError(getTranslations().touchIdRefused);
      field.current?.focus();
    }
    setIsBusy(false);
  };

  // Asks for the finger once by itself, as soon as that is possible.
  useEffect(() => {
    if (hasTouchId) void unlockByTouch();
  }, [hasTouchId]);

  return (
    <div
      ref={screen}
      className="lock-screen"
      role="dialog"
      aria-modal="true"
      aria-label={t.appLockScreenTitle}
      onKeyDown={(event) => event.stopPropagation()}
      onKeyUp={(event) => event.stopPropagation()}
    >
      <form className="lock-screen-form" onSubmit={unlock}>
        <LockKeyhole className="lock-screen-icon" size={36} strokeWidth={1.5} aria-hidden />
        <h1>Tolvix</h1>
        <p>{t.appLockScreenTitle}</p>
        <input
          ref={field}
          className={classNames('field-control', isShaking && 'lock-screen-shaking')}
          type="password"
          autoComplete="off"
          placeholder={t.appLockPasswordPlaceholder}
          aria-label={t.ariaLabelMasterPassword}
          aria-invalid={error !== ''}
          value={password}
          onChange={(event) => setPassword(event.target.value)}
        />
        {error && (
          <p className="field-error" role="alert">
            {error}
          </p>
        )}
        <Button type="submit" look="primary" disabled={isBusy || !password.trim()}>
          {isBusy ? t.appLockVerifying : t.appLockUnlock}
        </Button>
        {hasTouchId && (
          <Button disabled={isBusy} onClick={unlockByTouch}>
            <Fingerprint size={16} aria-hidden />
            {t.touchId}
          </Button>
        )}
      </form>
    </div>
  );
}

interface ElementRef {
  readonly current: HTMLElement | null;
}

/**
 * Sees every key before the rest of the page, and lets none through to it. A key typed elsewhere goes into the
 * field: the focus moves first, and the key's default action follows it.
 */
function keepKeysInside(screen: ElementRef, field: ElementRef): () => void {
  const catchKey = (event: KeyboardEvent) => {
    if (event.target instanceof Node && screen.current?.contains(event.target)) return;
    event.stopPropagation();
    if (event.type === 'keydown') field.current?.focus();
  };
  for (const type of lockScreenKeyEvents) window.addEventListener(type, catchKey, true);
  return () => {
    for (const type of lockScreenKeyEvents) window.removeEventListener(type, catchKey, true);
  };
}
