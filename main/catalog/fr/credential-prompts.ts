/**
 * Words the prompts that ask for a password or a second factor while a connection is being made,
 * including the retries after a refusal. One entry is a function that adds the agent's error; the
 * others are fixed strings.
 */
export const credentialPrompts = {
  passwordPromptTitle: 'Mot de passe requis',
  passwordPromptHint:
    "Aucun mot de passe n'est enregistré pour ce serveur. Celui que vous saisissez ici ne sert que pour cette session.",
  passwordPromptRefused: 'Le serveur a refusé ce mot de passe. Saisissez-le à nouveau.',
  passwordPromptUpdateSaved: 'Mettre à jour le mot de passe enregistré',

  kbdintTitle: 'Authentification à deux facteurs',
  kbdintHint: 'Le serveur demande une vérification supplémentaire.',
  kbdintSubmit: 'Valider',
  kbdintUseOtp: 'OTP',
  kbdintSavedPasswordRefused: 'Le serveur a refusé le mot de passe enregistré.',
  kbdintSavedPasswordRetry:
    'Le serveur a refusé le mot de passe enregistré. Saisissez-en un autre, ou laissez le champ vide pour renvoyer le même.',
  kbdintSavedPasswordPlaceholder: 'Vide : mot de passe enregistré',
  // The error is appended after a full stop, so it must be a complete sentence that explains why
  // the agent could not sign.
  kbdintAgentFallback: (agentError: string) =>
    `L'agent SSH n'a pas pu servir, le serveur demande donc une autre réponse. ${agentError}`,
  kbdintFromAi: "Cette connexion a été demandée par l'assistant IA, et non par une action de votre part.",
};
export type CredentialPromptsTexts = typeof credentialPrompts;
