import { useEffect } from 'react';
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import { toast } from '../notifications/toast.ts';
import { UiPrefsStore } from '../preferences/ui-prefs-store.ts';

/** Until the settings dialog is built: who asks for it is told so rather than left waiting. */
export function SettingsToCome() {
  const isAskedFor = UiPrefsStore((state) => state.settingsDialogOpen);
  useEffect(() => {
    if (!isAskedFor) return;
    UiPrefsStore.getState().closeSettingsDialog();
    const t = getTranslations();
    toast.info(t.settings, t.agentSshUnavailable);
  }, [isAskedFor]);
  return null;
}
