/*
 * Answers the page's requests about theme, dialogs, clipboard, full screen and system state by
 * passing them on to the desktop shell. Dialog input arrives unchecked and goes through a schema
 * first; when that fails, the answer is a failure and no dialog opens. One flow runs the other
 * way: a change of the screen reader is broadcast to the windows without a request. All of this is
 * set up by one call of registerAppHandlers, whose handlers keep using the shell they were given.
 */
import { z } from 'zod';
import type { MessageBoxOptions } from '../../../desktop/dialogs.ts';
import type { Shell } from '../../../desktop/shell.ts';
import { type ConfirmRequest, confirmLimits } from '../../../model/dialogs.ts';
import type { KeyringState } from '../../../model/keyring-state.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import type { EventDelivery } from '../event-delivery.ts';
import { logDebug, logInfo } from '../log.ts';
import { isLinux } from '../platform.ts';
import { failure, type RequestRegistration } from '../register-requests.ts';
import { toggleFullScreen } from '../window/full-screen.ts';
import { themeSourceFor } from '../window/theme-source.ts';
import { readClipboardForSync } from './clipboard-for-sync.ts';
import { getLinuxSystemInfo } from './linux-system-info.ts';
import { openExternalAddress, openSharingSettings } from './open-with-system.ts';

/**
 * Strict, so a request with an additional key is refused as a whole. The length limits come from
 * the shared model.
 */
const ConfirmRequestSchema = z.strictObject({
  texte: z.string().min(1).max(confirmLimits.texte),
  bouton: z.string().min(1).max(confirmLimits.bouton).optional(),
  destructif: z.boolean().optional(),
});

/**
 * Shared by the open and save schemas. These are not strict: zod drops unknown keys, so they never
 * reach the dialog.
 */
const pickerFields = {
  title: z.string().optional(),
  message: z.string().optional(),
  buttonLabel: z.string().optional(),
  defaultPath: z.string().optional(),
  filters: z.array(z.object({ name: z.string(), extensions: z.array(z.string()) })).optional(),
};

/**
 * The whole input may be missing; the handler then opens the dialog with an empty set of options.
 */
const SaveDialogSchema = z.object(pickerFields).optional();
const OpenDialogSchema = z
  .object({
    ...pickerFields,
    properties: z
      .array(z.enum(['openFile', 'openDirectory', 'multiSelections', 'showHiddenFiles', 'createDirectory']))
      .optional(),
  })
  .optional();

/**
 * Turns a request into a box whose first line is the question. "Supprimer ?\nPour\ntoujours" gives
 * the message "Supprimer ?" and the detail "Pour\ntoujours"; a text of one line has no detail. The
 * confirming button must stay at index 0 and the cancelling one at 1, because the handler compares
 * the answer with 0. For a destructive request the default is 1, so that pressing Enter doesn't
 * confirm.
 */
function confirmationBox({ texte, bouton, destructif }: ConfirmRequest): MessageBoxOptions {
  const { ok, cancel } = getTranslations();
  const [message = '', ...detail] = texte.split('\n');
  return {
    type: 'warning',
    message,
    detail: detail.length > 0 ? detail.join('\n') : undefined,
    buttons: [bouton ?? ok, cancel],
    defaultButton: destructif ? 1 : 0,
    cancelButton: 1,
  };
}

export interface AppHandlersOptions {
  shell: Shell;
  events: EventDelivery;
  /**
   * A function and not a value: it is called for each request, so the answer is the state at that
   * moment.
   */
  keyringState(): KeyringState;
}

/** What the page needs of the desktop and the system; all of it works while the application is locked. */
export function registerAppHandlers(
  requests: RequestRegistration,
  { shell, events, keyringState }: AppHandlersOptions,
): void {
  const { theme, dialogs, clipboard, opener, accessibility } = shell;

  requests.registerHandler('app.getTheme', () => ({
    success: true,
    data: { shouldUseDarkColors: theme.isDark(), themeSource: theme.source() },
  }));
  // The name is mapped to a source that the system knows, so app.getTheme may report another word:
  // after "high-contrast" it says "dark".
  requests.registerHandler('app.setTheme', (name) => {
    theme.setSource(themeSourceFor(name));
    return { success: true };
  });

  requests.registerHandler('app.showOpenDialog', async (input) => {
    const options = OpenDialogSchema.safeParse(input);
    // The failure carries an empty list too, so data is a list in every answer.
    if (!options.success) return { ...failure(getTranslations().errInvalidParams), data: [] };
    const { canceled, filePaths, bookmarks } = await dialogs.showOpenDialog(options.data ?? {});
    return { success: !canceled, data: filePaths, ...(bookmarks && { bookmarks }) };
  });
  // Needs the caller, because the box belongs over the window that asked.
  requests.registerCallerHandler('app.confirm', async (caller, input) => {
    const request = ConfirmRequestSchema.safeParse(input);
    if (!request.success) return failure('Parametres invalides');
    const answer = await dialogs.showMessageBox(confirmationBox(request.data), caller);
    // Closing the box counts as cancelling, since cancelButton is 1 and only 0 gives true.
    return { success: true, data: answer === 0 };
  });
  requests.registerHandler('app.showSaveDialog', async (input) => {
    const options = SaveDialogSchema.safeParse(input);
    if (!options.success) return failure(getTranslations().errInvalidParams);
    const { canceled, filePath } = await dialogs.showSaveDialog(options.data ?? {});
    return { success: !canceled, data: filePath };
  });

  requests.registerHandler('clipboard.readText', async () => ({
    success: true,
    data: await clipboard.readText(),
  }));
  // Unlike clipboard.readText, this leaves out what a password manager marked as concealed.
  requests.registerHandler('clipboard.readTextForSync', () => readClipboardForSync(clipboard));
  requests.registerHandler('clipboard.writeText', async (text) => {
    // The input may be of any type; String makes it text, so a number 7 is written as "7".
    await clipboard.writeText(String(text));
    return { success: true };
  });

  requests.registerCallerHandler('app.toggleFullscreen', (caller) => ({
    success: true,
    data: toggleFullScreen(caller),
  }));

  // The address is passed on unchecked here; openExternalAddress decides on its scheme.
  requests.registerHandler('system.openExternal', (address) => openExternalAddress(address, opener));
  requests.registerHandler('system.openSharingSettings', () => openSharingSettings(opener));
  // Outside Linux the request succeeds with null, so the page needn't know the platform before
  // asking.
  requests.registerHandler('system.infosLinux', () => ({
    success: true,
    data: isLinux ? getLinuxSystemInfo() : null,
  }));
  requests.registerHandler('system.etatTrousseau', () => ({ success: true, data: keyringState() }));
  requests.registerHandler('system.lecteurEcran', () => ({
    success: true,
    data: accessibility.isScreenReaderOn(),
  }));
  // The request above gives the state at one moment, this event its later changes. Nothing removes
  // the listener, so registering twice would broadcast each change twice.
  accessibility.on('screen-reader-changed', (actif) => {
    logInfo("Lecteur d'ecran", { actif });
    events.broadcastToWindows('screenReaderChanged', actif);
  });
  logDebug('Handlers App enregistrés');
}
