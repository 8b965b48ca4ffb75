import { getTranslations } from '../../main/catalog/message-catalog.ts';
import { SessionStore } from '../shell/sessions/session-store.ts';

/** Reads the profiles anew. When that fails the page keeps those it has, and answers false. */
export async function reloadProfiles(): Promise<boolean> {
  const { data, error } = await api.profile.getAll();
  if (data) SessionStore.getState().setProfiles(data);
  else console.error(`${getTranslations().profileLoadError}: ${error}`);
  return data !== undefined;
}
