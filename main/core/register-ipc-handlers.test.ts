/*
 * Pins down exactly which requests a locked application refuses. It sets up user data in a
 * temporary folder, turns the lock on, then sends every request of the bridge's table and compares
 * the refused names with the list. A request that gains or loses its gate makes the test fail
 * until the list follows.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { requestNames } from '../../bridge/table.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { openUserData } from '../stores/user-data-fixture.ts';

/**
 * Kept in sorted order, because the test compares it with the sorted names, element by element.
 */
const refusedWhileLocked = [
  ...['ftp.connect', 'keys.deploy', 'mcp.localFoldersAdd', 'miseAJour.installer'],
  ...['rdp.assistantResume', 'rdp.connect', 'rdp.paste'],
  ...['sauvegarde.choisirFichier', 'sauvegarde.configurer', 'sauvegarde.desactiver'],
  ...['sauvegarde.maintenant', 'sauvegarde.ouvrirDossier', 'sauvegarde.rappel', 'sauvegarde.restaurer'],
  ...['serial.open', 'serial.sendBreak'],
  ...['ssh.agentApprove', 'ssh.agentCompanionOpen', 'ssh.agentCompanionStatus', 'ssh.agentForHost'],
  ...['ssh.agentKeys', 'ssh.agentList', 'ssh.agentRevoke', 'ssh.agentSelect', 'ssh.agentTest'],
  ...['ssh.configAccessGrant', 'ssh.configAccessRevoke'],
  ...['ssh.connect', 'ssh.connectAdhoc', 'ssh.openExtraShell'],
  ...['telnet.connect', 'telnet.input', 'terminal.spawn', 'vnc.connect', 'vnc.passwordRetry'],
];

test('a locked application refuses what starts or drives a session, and nothing else', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'lock-'));
  const { appLock, ask } = openUserData(folder);
  await appLock.enable('a master password');
  appLock.lock();
  const refused: string[] = [];
  for (const name of requestNames()) {
    // Requests go out without input, which suffices because a gate answers before the input is
    // looked at. A handler that fails on the missing input counts as not refused, as does any
    // error other than the lock's own.
    const answer = await ask(name).catch(() => undefined);
    if (answer && 'error' in answer && answer.error === getTranslations().errAppLocked) refused.push(name);
  }
  expect(refused.sort()).toEqual(refusedWhileLocked);
  rmSync(folder, { recursive: true });
});
