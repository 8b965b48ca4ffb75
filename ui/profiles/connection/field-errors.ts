import type { Dictionary } from '../../../main/catalog/message-catalog.ts';
import { isHost, isUsername } from '../../../model/login-rules.ts';
import {
  type LocalForward,
  needsUsername,
  profileLimits,
  type RemoteForward,
} from '../../../model/profile.ts';
import { type ConnectionFormState, formUsername } from './connection-form-state.ts';
import { isPort } from './default-ports.ts';

/** A row of a list is named by its place: "localForwards.0.localPort". */
export type CheckedField =
  | 'name'
  | 'host'
  | 'port'
  | 'username'
  | 'accountId'
  | 'socksPort'
  | `localForwards.${number}.${keyof LocalForward}`
  | `remoteForwards.${number}.${keyof RemoteForward}`;

/** What is wrong with which field, in the order in which the fields stand. */
export type FieldErrors = Partial<Record<CheckedField, string>>;

const advancedFields = /^(localForwards|remoteForwards|socksPort)/;

export function hasAdvancedErrors(errors: FieldErrors): boolean {
  return Object.keys(errors).some((field) => advancedFields.test(field));
}

/** The fields that a connection needs, by the rules that the main process applies to them. */
export function serverFieldErrors(form: ConnectionFormState, t: Dictionary): FieldErrors {
  const errors: FieldErrors = {};
  const host = form.host.trim();
  if (!host) errors.host = t.hostRequired;
  else if (!isHost(host)) errors.host = t.errHostInvalidChars;
  if (!isPort(form.port)) errors.port = portRange(t.port);

  const username = formUsername(form);
  if (!username && needsUsername(form.type)) {
    if (form.accountId) errors.accountId = t.accountNoUsername;
    else errors.username = t.usernameRequired;
  } else if (!isUsername(username)) {
    errors[form.accountId ? 'accountId' : 'username'] = t.errInvalidUsername;
  }
  return errors;
}

/** Everything that must be right before the profile is saved. */
export function profileFieldErrors(form: ConnectionFormState, t: Dictionary): FieldErrors {
  const errors: FieldErrors = {
    ...(!form.name.trim() && { name: t.nameRequired }),
    ...serverFieldErrors(form, t),
  };
  if (form.type !== 'ssh') return errors;

  for (const [index, { localPort, remoteHost, remotePort }] of form.localForwards.entries()) {
    if (!isPort(localPort)) errors[`localForwards.${index}.localPort`] = portRange(t.tunnelLocalPortLabel);
    if (!remoteHost) errors[`localForwards.${index}.remoteHost`] = t.hostRequired;
    if (!isPort(remotePort)) errors[`localForwards.${index}.remotePort`] = portRange(t.tunnelRemotePortLabel);
  }
  for (const [index, { remotePort, localHost, localPort }] of form.remoteForwards.entries()) {
    if (!isPort(remotePort))
      errors[`remoteForwards.${index}.remotePort`] = portRange(t.tunnelRemotePortLabel);
    if (!localHost) errors[`remoteForwards.${index}.localHost`] = t.hostRequired;
    if (!isPort(localPort)) errors[`remoteForwards.${index}.localPort`] = portRange(t.tunnelLocalPortLabel);
  }
  const { minSocksPort } = profileLimits;
  if (form.socksPort > 0 && !isPort(form.socksPort, minSocksPort)) {
    errors.socksPort = portRange(t.socksProxy, minSocksPort);
  }
  return errors;
}

/** One message for all, in the words in which the main process would refuse the profile. */
export function errorSummary(errors: FieldErrors, t: Dictionary): string | undefined {
  const texts = Object.values(errors);
  const [first] = texts;
  const missing = [t.nameRequired, t.hostRequired, t.usernameRequired, t.accountNoUsername];
  return missing.find((text) => texts.includes(text)) ?? (first && t.errValidationFailed(first));
}

function portRange(label: string, lowest = 1): string {
  return `${label} ${lowest}–65535`;
}
