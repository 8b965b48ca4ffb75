import { getTranslations } from '../../main/catalog/message-catalog.ts';

/** What to tell the user of a thrown value. */
export function thrownMessage(thrown: unknown): string {
  return (thrown instanceof Error && thrown.message) || getTranslations().unexpectedError;
}
