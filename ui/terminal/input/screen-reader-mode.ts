/*
 * Converts two stored flags to one three-way choice and back, so that a mode survives the round
 * trip.
 */
import type { SettingsRecord } from '../../../model/settings.ts';

export type ScreenReaderMode = 'on' | 'off' | 'auto';
type ScreenReaderSettings = Required<Pick<SettingsRecord, 'a11yScreenReader' | 'a11yScreenReaderAuto'>>;

/** The two settings as the one choice that users see. */
export function screenReaderMode({
  a11yScreenReader,
  a11yScreenReaderAuto,
}: ScreenReaderSettings): ScreenReaderMode {
  if (a11yScreenReader) return 'on';
  return a11yScreenReaderAuto ? 'auto' : 'off';
}

/**
 * "on" sets both flags and still reads back as "on", because a11yScreenReader is tested first.
 */
export function screenReaderSettings(mode: ScreenReaderMode): ScreenReaderSettings {
  return { a11yScreenReader: mode === 'on', a11yScreenReaderAuto: mode !== 'off' };
}
