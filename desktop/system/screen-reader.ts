import { Events } from '../events.ts';
import type { Accessibility } from '../shell.ts';

export class ScreenReader
  extends Events<{ 'screen-reader-changed': [on: boolean] }>
  implements Accessibility
{
  isScreenReaderOn = () => false;
}
