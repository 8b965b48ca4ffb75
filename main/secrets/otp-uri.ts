/*
 * Reads an otpauth link into the fields of an entry. A broken label, secret or algorithm refuses
 * the whole link, while unusable digits or period fall back to 6 and 30.
 */
import {
  isValidOtpSecret,
  normalizeOtpAlgorithm,
  normalizeOtpSecret,
  type OtpUriFields,
} from '../../model/otp.ts';

/** What an otpauth link tells; nothing when it can't give codes. */
export function parseOtpUri(text: string): OtpUriFields | undefined {
  const url = URL.canParse(text) ? new URL(text) : undefined;
  const label = url && decodeLabel(url.pathname);
  if (url?.protocol !== 'otpauth:' || label === undefined) return undefined;
  // An empty parameter counts as missing, so the fallbacks apply to it too.
  const parameter = (name: string) => url.searchParams.get(name) || undefined;
  const secret = normalizeOtpSecret(parameter('secret') ?? '');
  const algorithm = normalizeOtpAlgorithm(parameter('algorithm') ?? 'SHA1');
  if (!isValidOtpSecret(secret) || !algorithm) return undefined;
  // Only the first colon separates: 'A:b:c' gives 'A' and 'b:c'. Without one, -1 leaves the issuer
  // empty and the whole label as account.
  const separator = label.indexOf(':');
  const period = Number.parseInt(parameter('period') ?? '', 10);
  return {
    issuer: parameter('issuer') ?? label.slice(0, Math.max(separator, 0)),
    account: label.slice(separator + 1),
    secret,
    algorithm,
    digits: Number.parseInt(parameter('digits') ?? '', 10) === 8 ? 8 : 6,
    period: period > 0 ? period : 30,
  };
}

function decodeLabel(path: string): string | undefined {
  try {
    // Throws on a malformed escape such as %zz.
    return decodeURIComponent(path.replace(/^\//, ''));
  } catch {
    return undefined;
  }
}
