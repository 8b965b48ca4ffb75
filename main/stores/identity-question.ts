import type { Dialogs, MessageBoxOptions } from '../../desktop/dialogs.ts';
import type { EventDelivery } from '../core/event-delivery.ts';

/** Where questions about a server's identity are shown. */
export interface QuestionPlace {
  dialogs: Pick<Dialogs, 'showMessageBox'>;
  events: Pick<EventDelivery, 'promptWindow'>;
}

export interface IdentityQuestion
  extends Required<Pick<MessageBoxOptions, 'type' | 'title' | 'message' | 'defaultButton'>> {
  details: readonly string[];
  buttons: readonly [refuse: string, accept: string];
}

export type IdentityWarning = Omit<IdentityQuestion, 'type' | 'defaultButton'>;

/** Whether the user accepts; closing the box refuses. */
export async function askAboutIdentity(place: QuestionPlace, question: IdentityQuestion): Promise<boolean> {
  const { details, ...options } = question;
  const box = { ...options, detail: details.join('\n'), cancelButton: 0 };
  return (await place.dialogs.showMessageBox(box, place.events.promptWindow())) === 1;
}

/**
 * Warnings about servers whose identity was pinned. Connections that raise the same question at the same
 * time share one box and its answer; with no window to show it in, the answer is no.
 */
export class IdentityWarnings {
  readonly #place: QuestionPlace;
  readonly #dialoguesEnCours = new Map<string, Promise<boolean>>();

  constructor(place: QuestionPlace) {
    this.#place = place;
  }

  /** `accepted` runs once, before anybody hears the answer. */
  ask(key: string, warning: () => IdentityWarning, accepted?: () => void): Promise<boolean> {
    const pending = this.#dialoguesEnCours.get(key);
    if (pending) return pending;
    const answer = this.#show(warning(), accepted).finally(() => this.#dialoguesEnCours.delete(key));
    this.#dialoguesEnCours.set(key, answer);
    return answer;
  }

  async #show(warning: IdentityWarning, accepted?: () => void): Promise<boolean> {
    if (!this.#place.events.promptWindow()) return false;
    const answer = await askAboutIdentity(this.#place, { ...warning, type: 'warning', defaultButton: 0 });
    if (answer) accepted?.();
    return answer;
  }
}

/** The lines that show another certificate's names beside the former ones, when either is known. */
export function subjectChange(former: string | undefined, presented: string | undefined): string[] {
  return former || presented ? ['', `${former || '?'}  ->  ${presented || '?'}`] : [];
}
