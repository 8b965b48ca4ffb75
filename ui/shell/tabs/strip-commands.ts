import { isMenuKey } from '../menus/is-menu-key.ts';

export type StripCommand =
  'open-menu' | 'move-right' | 'move-left' | 'next' | 'previous' | 'first' | 'last' | 'activate' | 'leave';

type Keys = Pick<KeyboardEvent, 'key' | 'altKey' | 'ctrlKey' | 'metaKey' | 'shiftKey'>;

/** What a key asks of the strip's element that has the focus; nothing for keys that are not its own. */
export function stripCommand(event: Keys): StripCommand | undefined {
  const { key, altKey, ctrlKey, metaKey, shiftKey } = event;
  if (key === 'Escape') return 'leave';
  if (ctrlKey || metaKey) return undefined;
  if (isMenuKey(event)) return altKey ? undefined : 'open-menu';
  if (shiftKey) return undefined;
  if (altKey) return ({ ArrowRight: 'move-right', ArrowLeft: 'move-left' } as const)[key];
  return (
    {
      ArrowRight: 'next',
      ArrowLeft: 'previous',
      Home: 'first',
      End: 'last',
      Enter: 'activate',
      ' ': 'activate',
    } as const
  )[key];
}
