import { z } from 'zod';
import { isHost, isUsername } from '../../model/login-rules.ts';
import { profileLimits } from '../../model/profile.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { failure } from './register-requests.ts';

export const HostSchema = z
  .string()
  .max(profileLimits.host)
  .refine((host) => host !== '', { error: () => getTranslations().hostRequired })
  .refine((host) => host === '' || isHost(host), { error: () => getTranslations().errHostInvalidChars });

export const PortSchema = z.int().min(1).max(65_535);

export const UsernameSchema = z
  .string()
  .max(profileLimits.username)
  .refine(isUsername, { error: () => getTranslations().errInvalidUsername });

export const RequiredUsernameSchema = UsernameSchema.refine((username) => username !== '', {
  error: () => getTranslations().usernameRequired,
});

/** Any UUID: ids that other devices or older versions made need not follow today's version digit. */
export const UuidSchema = z.guid();

export const RemotePathSchema = z
  .string()
  .min(1)
  .refine((path) => !path.includes('\0'), { error: () => getTranslations().errPathNullByte })
  .refine((path) => !climbsAboveStart(path), { error: () => getTranslations().errPathTraversal });

function climbsAboveStart(path: string): boolean {
  let depth = 0;
  for (const segment of path.replaceAll('\\', '/').split('/')) {
    if (segment === '..') depth -= 1;
    else if (segment !== '' && segment !== '.') depth += 1;
    if (depth < 0) return true;
  }
  return false;
}

/** For ids, which no schema limits: what isn't a text finds nothing, like an id that doesn't exist. */
export function textOrNothing(value: unknown): string {
  return typeof value === 'string' ? value : '';
}

/** The answers that name every issue; they hold codes, messages and field paths, never the values. */
export function validationFailure(error: z.ZodError) {
  return failure(getTranslations().errValidationFailed(error.message));
}

export function invalidParams(error: z.ZodError) {
  return failure(getTranslations().errInvalidParamsDetail(error.message));
}
