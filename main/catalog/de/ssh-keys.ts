/*
 * Contains the German text for creating, importing, installing and deleting SSH keys, and for
 * choosing a key or passphrase in a profile. Some entries depend on the platform or on how many
 * hosts use a key, so they are functions that return the full sentence. The wording distinguishes
 * managed keys, encrypted by the keyring, from key files that are read from disk.
 */
import type { SshKeysTexts } from '../fr/ssh-keys.ts';

export const sshKeys: SshKeysTexts = {
  // The flag swaps just the keyring name, “macOS-Schlüsselbund” or “Systemschlüsselbund”. Both are
  // masculine, so the preceding “vom” suits either; a replacement of another gender would need the
  // article moved into the choice.
  keysHelp: (onMac) =>
    `Erzeugen und verwalten Sie Ihre SSH-Schlüssel direkt in Tolvix. Private Schlüssel werden vom ${onMac ? 'macOS-Schlüsselbund' : 'Systemschlüsselbund'} verschlüsselt und nie in ~/.ssh abgelegt.`,
  // Repeats the platform choice from the help text above, so a change to the keyring name has to
  // be made in both.
  keysPrivacyNote: (onMac) =>
    `Private Schlüssel werden auf diesem Computer vom ${onMac ? 'macOS-Schlüsselbund' : 'Systemschlüsselbund'} verschlüsselt und nie an die Oberfläche weitergegeben.`,
  keysEmpty: 'Noch keine Schlüssel',
  keysGenerate: 'Schlüssel erzeugen',
  keysImport: 'Schlüssel importieren',
  keysName: 'Name',
  keysNamePlaceholder: 'z. B. prod-server',
  keysType: 'Typ',
  keysRecommended: 'empfohlen',
  keysPrivateKeyPaste: 'Privaten Schlüssel einfügen',
  keysPassphrase: 'Passphrase',
  keysGenerateBtn: 'Erzeugen',
  keysImportBtn: 'Importieren',
  keysGenerated: 'Schlüssel erzeugt',
  keysImported: 'Schlüssel importiert',
  keysImportError: 'Import fehlgeschlagen (ungültiger Schlüssel oder Passphrase erforderlich)',
  keysDefaultImportedName: 'Importierter Schlüssel',
  keysCopyPublic: 'Öffentlichen Schlüssel kopieren',
  keysCopied: 'Öffentlicher Schlüssel kopiert',
  keysDeploy: 'Auf einem Host installieren',
  keysDeployNoSession:
    'Öffnen Sie zuerst eine SSH-Sitzung: Der Schlüssel wird über eine bestehende Verbindung installiert.',
  // For a key that was newly installed; the next entry reports that the host already had it, so
  // the caller has to tell the two outcomes apart.
  keysDeployed: (host) => `Schlüssel auf ${host} installiert`,
  keysDeployAlready: (host) => `Schlüssel auf ${host} bereits vorhanden`,
  keysDeployError: 'Der Schlüssel konnte nicht installiert werden',
  // 1 gives “1 Host”, 4 gives “4 Hosts”.
  keysUsageCount: (hosts) => `${hosts} ${hosts > 1 ? 'Hosts' : 'Host'}`,
  keysUsedByHostsTitle: 'Hosts, die diesen Schlüssel verwenden',
  keysPassphraseProtectedTitle: 'Durch eine Passphrase geschützt',
  // Each branch is a whole sentence because number affects the noun, both verbs and the pronoun
  // before “Verbindung”. With 3 it starts “3 Hosts verwenden”, with 1 “1 Host verwendet”. The
  // wording presumes that at least one host uses the key.
  keysDeleteConfirm: (hosts) =>
    hosts > 1
      ? `${hosts} Hosts verwenden diesen Schlüssel. Wenn Sie ihn löschen, funktionieren diese Verbindungen nicht mehr. Fortfahren?`
      : `${hosts} Host verwendet diesen Schlüssel. Wenn Sie ihn löschen, funktioniert diese Verbindung nicht mehr. Fortfahren?`,
  fingerprintUnavailable: 'Fingerabdruck nicht verfügbar (geschützter Schlüssel)',

  sshKeyLabel: 'SSH-Schlüssel',
  privateKey: 'Privater Schlüssel',
  keySourceLocalFile: 'Lokale Datei…',
  managedKeysLabel: 'Verwaltete Schlüssel',
  managedKeyInfo: 'Tolvix verwaltet diesen Schlüssel unter Einstellungen › SSH-Schlüssel.',
  managedKeyHint: 'Tolvix kann einen Schlüssel auch für Sie aufbewahren: Einstellungen › SSH-Schlüssel.',
  selectPrivateKey: 'Privaten Schlüssel auswählen',
  sshKeysFilter: 'SSH-Schlüssel',
  keyFileAccessible: 'Schlüsseldatei lesbar',
  keyFileInaccessible: 'Schlüsseldatei nicht lesbar',
  keyFileInaccessibleWarning:
    'Tolvix kann diese Datei nicht lesen: Wählen Sie sie über „Durchsuchen“ erneut aus.',
  keyAddToManaged: 'Zu den verwalteten Schlüsseln hinzufügen',
  // The text is fixed, yet this is a function, as is the next entry, so callers must invoke it
  // rather than display it directly. TypeScript accepts a function with fewer parameters than its
  // type declares, so an argument passed by a caller is simply ignored.
  keyAddedToManaged: () => 'Schlüssel zu den verwalteten Schlüsseln hinzugefügt',
  keyImportFailed: () => 'Der Schlüssel konnte nicht importiert werden',

  passphrase: 'Passphrase',
  passphraseConfirm: 'Passphrase bestätigen',
  passphraseMinChars: '(mindestens 8 Zeichen)',
  passphraseProtected: 'Schlüssel durch eine Passphrase geschützt',
  passphraseStoredPlaceholder: '(Passphrase gespeichert)',
  passphraseEnter: 'Passphrase eingeben',
};
