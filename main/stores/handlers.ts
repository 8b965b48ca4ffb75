import type { RequestRegistration } from '../core/register-requests.ts';
import type { Services } from '../core/services.ts';
import { registerAppLockHandlers } from '../secrets/app-lock-handlers.ts';
import { registerCredentialHandlers } from '../secrets/credential-handlers.ts';
import { registerOtpHandlers } from '../secrets/otp-handlers.ts';
import { registerAccountHandlers } from './account-handlers.ts';
import type { ChangeFollowers } from './change-followers.ts';
import { registerHistoryHandlers } from './history-handlers.ts';
import { registerKnownHostHandlers, registerVncKnownServerHandlers } from './known-server-handlers.ts';
import { registerManagedKeyHandlers } from './managed-key-handlers.ts';
import { registerProfileHandlers } from './profile-handlers.ts';

/** Opens what users entrust to Tolvix to the page: their connections, identities and secrets. */
export function registerUserDataHandlers(requests: RequestRegistration, services: Services): void {
  const {
    accounts,
    appLock,
    credentials,
    history,
    identities,
    managedKeys,
    masterVault,
    otpVault,
    profiles,
  } = services;
  const followers: ChangeFollowers = {};
  registerCredentialHandlers(requests, credentials);
  registerVncKnownServerHandlers(requests, identities.vnc);
  registerProfileHandlers(requests, { profiles, credentials, history, followers });
  registerAccountHandlers(requests, { accounts, credentials, followers });
  registerHistoryHandlers(requests, history);
  registerOtpHandlers(requests, otpVault);
  registerAppLockHandlers(requests, { appLock, credentials, vault: masterVault });
  registerKnownHostHandlers(requests, identities.ssh);
  registerManagedKeyHandlers(requests, managedKeys);
}
