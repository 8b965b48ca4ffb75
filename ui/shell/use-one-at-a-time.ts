import { useRef } from 'react';

/** The same action, but deaf until it has ended: a double click asks for it once. */
export function useOneAtATime<Details extends unknown[]>(
  action: (...details: Details) => Promise<void>,
): (...details: Details) => Promise<void> {
  const isRunning = useRef(false);
  return async (...details) => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      await action(...details);
    } finally {
      isRunning.current = false;
    }
  };
}
