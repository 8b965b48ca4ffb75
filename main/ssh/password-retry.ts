/*
 * Runs a caller's connection function in a loop, swapping in a newly typed password after each
 * refusal. The caller decides what counts as a refusal and whether the attempt was cancelled, so
 * the loop knows nothing of the connection itself. A typed password is stored after it has worked,
 * and the one that worked is returned with the result.
 */
import { errorMessage } from '../core/error-message.ts';
import { logWarn } from '../core/log.ts';
import type { ChangeFollowers } from '../stores/change-followers.ts';
import type { ProfileStore } from '../stores/profile-store.ts';
import type { CredentialPromptBroker } from '../terminals/credential-prompt-broker.ts';
import type { SessionOrigin } from './connect-params.ts';

export interface PasswordRetryServices {
  profiles: Pick<ProfileStore, 'estEphemere' | 'motDePasseEnregistre' | 'remplacerMotDePasse'>;
  prompts: Pick<CredentialPromptBroker, 'redemanderMotDePasse'>;
  cloudSync?: ChangeFollowers['cloudSync'];
}

export interface PasswordRetryRequest<Result> {
  profileId?: string | undefined;
  host: string;
  username: string;
  origin?: SessionOrigin | undefined;
  /** The first password to try. */
  motDePasse: string;
  connecter(motDePasse: string): Promise<Result>;
  /** Whether an error says that the server refused the password. */
  estRefus(error: unknown): boolean;
  annulee?: (() => boolean) | undefined;
}

const maxQuestions = 3;

/** Connects, and asks the user for another password as long as the server refuses the one it got. */
export async function connectWithPasswordRetry<Result>(
  services: PasswordRetryServices,
  request: PasswordRetryRequest<Result>,
): Promise<{ resultat: Result; motDePasse: string }> {
  const { profiles, prompts } = services;
  const { profileId = '', host, username, origin = 'ui', connecter, estRefus } = request;
  const isCancelled = () => request.annulee?.() === true;
  // Sessions from another origin than the interface, and ephemeral profiles, get a single attempt.
  const mayAsk = origin === 'ui' && !profiles.estEphemere(profileId);
  let { motDePasse } = request;
  let save = false;
  // Has no end condition, as each round returns, throws or sets up the next password. The count
  // reaches 3 after three questions, so the fourth refusal is final.
  for (let questions = 0; ; questions += 1) {
    try {
      const resultat = await connecter(motDePasse);
      if (save) savePassword(services, profileId, motDePasse);
      return { resultat, motDePasse };
    } catch (refusal) {
      // Throws the original error, not a new one, so that callers can still tell its class.
      if (!mayAsk || !estRefus(refusal) || questions === maxQuestions || isCancelled()) throw refusal;
      const proposerEnregistrement = profiles.motDePasseEnregistre(profileId);
      const answer = await prompts.redemanderMotDePasse({ host, username, proposerEnregistrement });
      // The user may take long to answer, and the connection may have been cancelled meanwhile.
      if (!answer || isCancelled()) throw refusal;
      motDePasse = answer.motDePasse;
      // Concerns the password just typed, and takes effect if the next attempt succeeds.
      save = answer.enregistrer;
    }
  }
}

function savePassword(
  { profiles, cloudSync }: PasswordRetryServices,
  profileId: string,
  password: string,
): void {
  // The session is already open here. An error that got out would make the caller lose it over a
  // failed save.
  try {
    if (profiles.remplacerMotDePasse(profileId, password)) cloudSync?.scheduleSync();
  } catch (error) {
    logWarn('Mot de passe corrige non enregistre', { profileId, error: errorMessage(error) });
  }
}
