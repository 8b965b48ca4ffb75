import { z } from 'zod';
import {
  isValidOtpSecret,
  normalizeOtpAlgorithm,
  normalizeOtpSecret,
  type OtpTokenInput,
} from '../../model/otp.ts';

const entrySchema = z.object({
  type: z.literal('totp'),
  issuer: z.string().default(''),
  name: z.string().default(''),
  info: z.object({
    secret: z.string().transform(normalizeOtpSecret).refine(isValidOtpSecret),
    algo: z
      .string()
      .default('')
      .transform((name) => normalizeOtpAlgorithm(name || 'SHA1'))
      .refine((algorithm) => algorithm !== undefined),
    digits: z.int().min(0).max(10).optional(),
    period: z.int().min(0).optional(),
  }),
});

/**
 * The entries of an Aegis JSON export, each with its fields or nothing when it gives no time-based codes. An
 * encrypted export has none, like any other text.
 */
export function readAegisExport(text: string): (OtpTokenInput | undefined)[] {
  return findEntries(text).map((candidate) => {
    const { data: entry } = entrySchema.safeParse(candidate);
    if (!entry) return undefined;
    const { secret, algo: algorithm, digits, period } = entry.info;
    return { issuer: entry.issuer, account: entry.name, secret, algorithm, digits, period };
  });
}

function findEntries(text: string): unknown[] {
  try {
    const document = JSON.parse(text) as { db?: { entries?: unknown }; entries?: unknown } | null;
    const entries = document?.db?.entries ?? document?.entries;
    return Array.isArray(entries) ? entries : [];
  } catch {
    return [];
  }
}
