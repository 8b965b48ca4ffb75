/*
 * Shows a message with buttons in a modal dialog and turns the first answer into the promise's
 * result. A click on a button and a cancelled dialog both go through choose, which closes the
 * dialog and then resolves with an index into box.buttons.
 */
import type { DrawnMessageBox } from '../../drawn-messages.ts';
import { element, icon } from './element.ts';
import { buttonRow, openModal } from './modal.ts';
import type { Surface } from './surface.ts';

const circle = 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18z';
const signs = {
  info: `${circle} M12 11v5 M12 7.8v.2`,
  question: `${circle} M9.5 9.5a2.5 2.5 0 1 1 3.6 2.3c-.8.4-1.1.9-1.1 1.7 M12 16.3v.2`,
  warning: 'M12 4L2.8 20h18.4z M12 10v4.5 M12 17.2v.2',
  error: `${circle} M9 9l6 6 M15 9l-6 6`,
};

/** Answers the index of the chosen button. */
export function askWithBox(surface: Surface, box: DrawnMessageBox): Promise<number> {
  return new Promise((resolve) => {
    // Uses close before its declaration, which works because choose runs only on later events,
    // when openModal has returned.
    const choose = (index: number) => {
      close();
      resolve(index);
    };
    // Without a default the first button gets both the main style and the focus.
    const defaultButton = box.defaultButton ?? 0;
    const buttons = box.buttons.map((label, index) => {
      const button = element('button', { type: 'button', class: index === defaultButton && 'main' }, label);
      button.addEventListener('click', () => choose(index));
      return button;
    });
    const texts = element(
      'div',
      { class: 'texts' },
      box.title && element('h1', {}, box.title),
      element('p', { id: 'message' }, box.message),
      box.detail && element('p', { id: 'detail', class: 'detail' }, box.detail),
    );
    // The type "none" and a missing type both leave the sign out.
    const sign = box.type && box.type !== 'none' && icon(signs[box.type], `sign ${box.type}`);
    // The dialog has to be open before the text's height is compared below, since a closed one has
    // no layout.
    const close = openModal(surface, {
      className: 'message-box',
      title: box.title || box.message,
      describedBy: 'message detail',
      content: [element('div', { class: 'question' }, sign, texts), buttonRow(surface, buttons)],
      cancel: () => choose(box.cancelButton),
      // A key still held from before the box must not answer it.
      press: (event) => event.repeat && (event.key === 'Enter' || event.key === ' '),
    });
    // A long text is scrolled by keyboard, too.
    if (texts.scrollHeight > texts.clientHeight) texts.tabIndex = 0;
    // A default index beyond the buttons falls back to the first one, so the keyboard still starts
    // on an answer.
    (buttons[defaultButton] ?? buttons[0])?.focus();
  });
}
