let locked = false;

/** Whether App Lock holds the page. Views ignore keys and focus changes meanwhile. */
export function isAppLocked(): boolean {
  return locked;
}

/** Only the application's root calls it. */
export function setAppLocked(isLocked: boolean): void {
  locked = isLocked;
}

/** The handler, deaf while the page is locked: what comes meanwhile is dropped, not kept for later. */
export function unlessAppLocked<Args extends unknown[]>(
  handler: (...args: Args) => unknown,
): (...args: Args) => void {
  return (...args) => {
    if (!locked) handler(...args);
  };
}
