import { z } from 'zod';
import { maxPromptResponseLength, maxPromptResponses } from '../../model/credential-prompt.ts';
import { profileLimits } from '../../model/profile.ts';
import { HostSchema, PortSchema, RequiredUsernameSchema, UuidSchema } from '../core/field-schemas.ts';

const SessionIdSchema = z.string().min(1);
const TerminalSize = z.object({ cols: z.int().min(1).max(500), rows: z.int().min(1).max(200) });

export const SshConnectRequest = TerminalSize.extend({
  profileId: UuidSchema,
  reuseSessionId: UuidSchema.optional(),
});

export const SshAdhocConnectRequest = TerminalSize.extend({
  host: HostSchema,
  port: PortSchema,
  username: RequiredUsernameSchema,
});

export const TerminalResizeRequest = TerminalSize.extend({ sessionId: SessionIdSchema });

export const KbdIntResponse = z.object({
  requestId: UuidSchema,
  responses: z.array(z.string().max(maxPromptResponseLength)).max(maxPromptResponses).nullish(),
  enregistrer: z.boolean().optional(),
});

const ForwardHostSchema = z.string().min(1).max(profileLimits.forwardHost);

export const TunnelOpenRequest = z.discriminatedUnion('type', [
  z.object({
    type: z.literal('local'),
    sessionId: SessionIdSchema,
    localPort: PortSchema,
    remoteHost: ForwardHostSchema,
    remotePort: PortSchema,
  }),
  z.object({
    type: z.literal('remote'),
    sessionId: SessionIdSchema,
    remotePort: PortSchema,
    localHost: ForwardHostSchema,
    localPort: PortSchema,
  }),
  z.object({
    type: z.literal('socks'),
    sessionId: SessionIdSchema,
    localPort: PortSchema.min(profileLimits.minSocksPort),
  }),
]);

export const TunnelCloseRequest = z.discriminatedUnion('type', [
  z.object({ type: z.enum(['local', 'socks']), sessionId: SessionIdSchema, localPort: PortSchema }),
  z.object({ type: z.literal('remote'), sessionId: SessionIdSchema, remotePort: PortSchema }),
]);

/** Never refused: what is missing or makes no sense counts as left out. */
export const ExtraShellRequest = z
  .object({
    parentSessionId: z.string().catch(''),
    cols: TerminalSize.shape.cols.catch(80),
    rows: TerminalSize.shape.rows.catch(24),
  })
  .catch({ parentSessionId: '', cols: 80, rows: 24 });

export const KeyAccessTestRequest = z
  .object({ keyPath: z.string().catch(''), bookmark: z.string().optional().catch(undefined) })
  .catch({ keyPath: '' });
