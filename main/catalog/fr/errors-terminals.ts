/**
 * Holds the French error texts for serial ports, Telnet, local terminals and session logs. They
 * are plain strings, except for the Linux permission message, which is a function because it has
 * to name the refused port.
 */
export const errorsTerminals = {
  errSerialInvalidDevice: 'Périphérique série invalide',
  errSerialInvalidSession: 'Session invalide',
  errSerialUnavailable: 'Console série indisponible sur cette machine',
  // The path goes in unchanged, as in « Accès refusé à /dev/ttyUSB0 ». Logging out matters because
  // Linux gives a session its groups at login.
  errSerialPermissionLinux: (path: string) =>
    `Accès refusé à ${path}. Ajoutez votre compte au groupe du port (« dialout » sur Debian, Ubuntu et Fedora, « uucp » sur Arch), puis fermez la session et rouvrez-la.`,
  errLocalTerminalUnavailable: 'Terminal local non disponible (Mac App Store)',
  errLogFileNotFound: 'Fichier journal introuvable',
  errSessionLogAlreadyActive: 'Un journal est déjà en cours pour cette session',
  errTelnetTimeout: 'Délai dépassé : le serveur Telnet ne répond pas',
  errTerminalNotAvailableMas: 'Terminal local non disponible dans la version Mac App Store',
  errTelnetConnRefused: 'Connexion refusée (port Telnet fermé ou serveur inaccessible)',
  errTelnetGeneric: 'Erreur de connexion Telnet',
};

export type ErrorsTerminalsTexts = typeof errorsTerminals;
