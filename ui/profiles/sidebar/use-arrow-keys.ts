import { type FocusEvent, type KeyboardEvent, useState } from 'react';

const steps: Record<string, 1 | -1> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** Makes a row or column of buttons one stop of the Tab key; the arrow keys, Home and End go between them. */
export function useArrowKeys<Id extends string>(ids: readonly Id[]) {
  const [focused, setFocused] = useState<Id>();
  const stop = focused !== undefined && ids.includes(focused) ? focused : ids[0];

  const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    const buttons = [...event.currentTarget.querySelectorAll<HTMLElement>('[data-arrow-stop]')];
    const index = buttons.indexOf(event.target as HTMLElement);
    const step = steps[event.key];
    const target =
      event.key === 'Home'
        ? buttons[0]
        : event.key === 'End'
          ? buttons.at(-1)
          : step && buttons[index + step];
    if (index < 0 || !target) return;
    event.preventDefault();
    target.focus();
  };

  return {
    listProps: { onKeyDown },
    stopProps: (id: Id) => ({
      tabIndex: id === stop ? 0 : -1,
      'data-arrow-stop': '',
      onFocus: (_event: FocusEvent) => setFocused(id),
    }),
  };
}
