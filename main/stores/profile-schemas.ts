/*
 * Checks what the page sends about profiles and brings it into one form, in which a field without
 * a value is undefined. Two shared field tables feed both the create and the update schema, and
 * both schemas end with the same user name rule, because that rule has to look at two fields
 * together. The other schemas describe test profiles, reordering, AI access and folder moves, with
 * limits on batch sizes and path lengths.
 */
import { z } from 'zod';
import { profileAgentChoices } from '../../model/agent-choices.ts';
import {
  authMethods,
  fileProtocols,
  needsUsername,
  type ProfileInput,
  profileLimits,
  profileTypes,
  rdpQualities,
} from '../../model/profile.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { HostSchema, PortSchema, UsernameSchema, UuidSchema } from '../core/field-schemas.ts';

/**
 * Only strings can be blank. A null or a number counts as a value here and goes on to the field's
 * own check.
 */
function isBlank(value: unknown): boolean {
  return typeof value === 'string' && value.trim() === '';
}

/** An optional field for which the page may also give one of the values that mean "none". */
function clearable<T extends z.ZodType>(field: T, meansNone: (value: unknown) => boolean) {
  // The inner optional accepts the undefined that the function makes of a "none" value, and the
  // outer one lets the key be left out altogether. A given '' therefore stays visible as a key
  // with undefined, which an update takes as clearing the field.
  return z.preprocess((value) => (meansNone(value) ? undefined : value), field.optional()).optional();
}

const isNullOrEmpty = (value: unknown) => value === null || value === '';
const isNullOrBlank = (value: unknown) => value === null || isBlank(value);

const GroupSchema = clearable(z.string().max(profileLimits.group), isNullOrBlank);

const JumpChainSchema = z
  .preprocess((chain) => {
    if (!Array.isArray(chain)) return chain;
    // Blank hops go before the length check, so only real ones count towards the limit. [' '] ends
    // as undefined rather than as an empty list, and a value that is no array passes through
    // unchanged for the array schema to refuse.
    const hops = chain.filter((hop) => !isBlank(hop));
    return hops.length > 0 ? hops : undefined;
  }, z.array(UuidSchema).max(profileLimits.jumpChain).optional())
  .optional();

const ForwardHostSchema = z.string().min(1).max(profileLimits.forwardHost);

const requiredFields = {
  name: z.string().min(1).max(profileLimits.name),
  type: z.enum(profileTypes),
  host: HostSchema,
  port: PortSchema,
  username: UsernameSchema,
  authMethod: z.enum(authMethods),
};

const optionalFields = {
  fileProtocol: z.enum(fileProtocols).optional(),
  privateKeyPath: z.string().optional(),
  privateKeyBookmark: z.string().optional(),
  managedKeyId: UuidSchema.optional(),
  hasPassphrase: z.boolean().optional(),
  keepAliveInterval: z.int().min(0).max(profileLimits.keepAliveInterval).optional(),
  startupCommand: z.string().max(profileLimits.startupCommand).optional(),
  agentForward: z.boolean().optional(),
  sshAgent: clearable(z.enum(profileAgentChoices), isNullOrEmpty),
  agentKey: clearable(z.string().regex(/^SHA256:[A-Za-z0-9+/]{43}$/), isNullOrEmpty),
  jumpHostProfileId: clearable(UuidSchema, isBlank),
  jumpChain: JumpChainSchema,
  localForwards: z
    .array(z.object({ localPort: PortSchema, remoteHost: ForwardHostSchema, remotePort: PortSchema }))
    .max(profileLimits.localForwards)
    .optional(),
  remoteForwards: z
    .array(z.object({ remotePort: PortSchema, localHost: ForwardHostSchema, localPort: PortSchema }))
    .max(profileLimits.remoteForwards)
    .optional(),
  socksPort: PortSchema.min(profileLimits.minSocksPort).optional(),
  domain: z.string().max(profileLimits.domain).optional(),
  rdpResolution: z
    .string()
    .regex(/^\d{3,5}x\d{3,5}$/)
    .optional(),
  rdpQuality: z.enum(rdpQualities).optional(),
  vpnProfileId: z.string().optional(),
  accountId: UuidSchema.optional(),
  favorite: z.boolean().optional(),
  tags: z.array(z.string().max(profileLimits.tag)).max(profileLimits.tags).optional(),
  color: z
    .string()
    .regex(/^#[0-9a-fA-F]{6}$/)
    .optional(),
  group: GroupSchema,
  sortOrder: z.number().optional(),
  mcpAllowed: z.boolean().optional(),
  savePasswordInKeychain: z.boolean().optional(),
  allowLegacyRdpSecurity: z.boolean().optional(),
};

function demandUsername(
  { type, username }: Partial<Pick<ProfileInput, 'type' | 'username'>>,
  context: z.RefinementCtx,
): void {
  // An update may give only one of the two fields, and then there is nothing to compare. Zod runs
  // this rule even after a length check has failed, but not when the type itself was refused.
  if (type === undefined || username === undefined || !needsUsername(type) || username.trim() !== '') return;
  context.addIssue({ code: 'custom', path: ['username'], message: getTranslations().usernameRequired });
}

export const ProfileCreateSchema = z
  .object({ ...requiredFields, ...optionalFields })
  .superRefine(demandUsername);

/** A field without a value clears the profile's; those that every profile has can't be cleared. */
export const ProfileUpdateSchema = z
  .object({
    name: requiredFields.name.exactOptional(),
    type: requiredFields.type.exactOptional(),
    host: requiredFields.host.exactOptional(),
    port: requiredFields.port.exactOptional(),
    username: requiredFields.username.exactOptional(),
    authMethod: requiredFields.authMethod.exactOptional(),
    ...optionalFields,
  })
  .superRefine(demandUsername);

const TestSecretSchema = z.string().min(1).max(8_192).optional();

/**
 * Only a password and a passphrase can be typed for a test. A typed secret must not be empty, so a
 * form without one has to leave the key out.
 */
export const EphemeralProfileRequest = z.object({
  profil: ProfileCreateSchema,
  secrets: z.object({ password: TestSecretSchema, passphrase: TestSecretSchema }).optional(),
  heriterSecretsDe: UuidSchema.optional(),
});

/**
 * A null place takes the number away from the profile, and a blank or null group takes the profile
 * out of its folder.
 */
export const ProfileReorderRequest = z.object({
  updates: z
    .array(z.object({ id: UuidSchema, sortOrder: z.number().nullable() }))
    .min(1)
    .max(1_000),
  moved: z.object({ id: UuidSchema, group: GroupSchema }).optional(),
});

export const McpAllowanceUpdate = z.object({
  updates: z
    .array(z.object({ id: UuidSchema, allowed: z.boolean() }))
    .min(1)
    .max(1_000),
});

const FolderPathSchema = z.string().min(1).max(200);

/**
 * A null target dissolves the folder.
 */
export const FolderMoveRequest = z.object({ from: FolderPathSchema, to: FolderPathSchema.nullable() });
