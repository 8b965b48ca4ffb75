/**
 * Gives the French wording for what can go wrong with a VNC connection, from finding the profile
 * and starting the proxy to negotiation, encryption and login. Plain strings cover the cases with
 * nothing to add. The functions insert a detail such as a version, a method or a reason exactly as
 * they receive it, so the caller has to pass text that is fit to display.
 */
export const errorsVnc = {
  errVncProfileNotFound: 'Profil VNC introuvable',
  errVncProxyPortDetermined: "Le port du proxy VNC n'a pas pu être déterminé",
  errVncConnectionRefused: 'Connexion refusée par le serveur (port fermé ou VNC désactivé)',
  errVncTimeout: 'Délai de connexion dépassé : le serveur ne répond pas',
  errVncUnknown: 'Erreur de connexion VNC inconnue',
  errVncProxyStartFailed: (error: string) => `Impossible de démarrer le proxy VNC : ${error}`,
  errVncUnsupportedVersion: (version: string) => `Version du protocole VNC non prise en charge : ${version}`,
  errVncNotAVncServer: 'Ce port ne répond pas comme un serveur VNC',
  // Concerns the version of the VeNCrypt security layer, while errVncUnsupportedVersion concerns
  // the VNC protocol itself.
  errVncVencryptVersion: (version: string) =>
    `Ce serveur parle une version de VeNCrypt que Tolvix ne connaît pas (${version}).`,
  errVncVencryptRejected: 'Le serveur a refusé la négociation VeNCrypt.',
  errVncSubtypeRejected: "Le serveur a refusé la méthode d'authentification chiffrée proposée par Tolvix.",
  errVncBridgeUsernameRequired:
    "Ce serveur demande un nom d'utilisateur en plus du mot de passe. Ajoutez-le dans le profil.",
  errVncBridgePasswordRequired: 'Ce serveur demande un mot de passe. Ajoutez-le dans le profil.',
  errVncCredentialsTooLong:
    "Nom d'utilisateur ou mot de passe trop long : ce serveur les limite à 255 octets.",
  errVncCertificateRefused: "Connexion annulée : le certificat du serveur n'a pas été approuvé.",
  errVncAuthFailed: 'Le serveur a refusé ces identifiants.',
  // Needs a non-empty reason, or the sentence stops after its colon; errVncAuthFailed is the
  // wording without one.
  errVncAuthFailedReason: (reason: string) => `Le serveur a refusé ces identifiants : ${reason}`,
  // Takes one string, so several methods must be joined beforehand.
  errVncNoUsableSubtype: (methods: string) =>
    `Ce serveur n'accepte qu'une méthode d'authentification que Tolvix ne prend pas en charge (${methods}).`,
  errVncHandshakeIncomplete: 'Le serveur VNC a fermé la connexion pendant la négociation',
  errVncSessionNotFound: 'Session VNC introuvable',
  // Differs from errVncNoUsableSubtype: here the method is refused because it would expose the
  // credentials on the network.
  errVncCleartextOnly: (method: string) =>
    `Ce serveur n'accepte qu'une méthode qui enverrait le nom d'utilisateur et le mot de passe en clair sur le réseau (${method}). Tolvix refuse de les transmettre ainsi : il faut activer une autre méthode d'authentification sur le serveur.`,
};

export type ErrorsVncTexts = typeof errorsVnc;
