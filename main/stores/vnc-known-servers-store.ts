/*
 * Decides whether the identity key that a VNC server shows matches the one pinned for its host,
 * port and security type. `approuver` takes the verdict of `verify`: a matching key passes, a
 * first key is pinned without a question, and the other verdicts become warnings that the user
 * answers. `approuverDeclassement` covers a pinned server that shows no key at all. Pins change
 * only through `trust` and `remove`, which replace the whole list in the file and report whether
 * that worked.
 */
import type { VncKnownServerEntry } from '../../model/known-server.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { logInfo, logWarn } from '../core/log.ts';
import { fingerprintOf } from './fingerprint.ts';
import {
  type IdentityWarning,
  IdentityWarnings,
  type QuestionPlace,
  subjectChange,
} from './identity-question.ts';
import type { JsonFile } from './json-file.ts';
import { createPinFile } from './pin-file.ts';
import { replaceOrAppend } from './record-fields.ts';
import { isAt } from './server-address.ts';

/**
 * 'typeChange' means that the server has pins, but none under the security type now used;
 * 'indisponible' means that the pins could not be read, so nothing can be compared.
 */
export type VncIdentityVerdict = 'trusted' | 'changed' | 'unknown' | 'typeChange' | 'indisponible';

export interface VncApproval {
  approuve: boolean;
  /** Whether the identity is pinned for the next time. */
  persiste: boolean;
}

/** RFB's number of the authentication that the first pins were made under. */
const defaultSecurityType = 6;

const securityTypeNames: Record<number, string> = {
  2: 'VncAuth',
  5: 'RA2 (RSA-AES)',
  6: 'RA2ne (RSA-AES)',
  19: 'VeNCrypt (TLS, certificat X.509)',
  30: 'ARD',
};

/**
 * A type without a name is still shown to the user by its number: 16 gives `#16`.
 */
function securityTypeName(type: number): string {
  return securityTypeNames[type] ?? `#${type}`;
}

/** The identity keys of VNC servers: one for each host, port and security type. */
export class VncKnownServersStore {
  readonly #file: JsonFile<readonly VncKnownServerEntry[]>;
  readonly #warnings: IdentityWarnings;

  constructor(path: string, place: QuestionPlace) {
    this.#file = createPinFile(path, (pins) => {
      logInfo('Serveurs VNC connus charges', { count: pins.length });
      // `#find` compares security types strictly, so a pin saved without one would never match.
      // Read as type 6, it answers to callers that leave the type out.
      return pins.map((pin) => ({ ...pin, securityType: pin.securityType ?? defaultSecurityType }));
    });
    this.#warnings = new IdentityWarnings(place);
  }

  getFingerprint(key: Uint8Array): string {
    return fingerprintOf(key);
  }

  verify(
    host: string,
    port: number,
    key: Uint8Array,
    securityType: number = defaultSecurityType,
  ): VncIdentityVerdict {
    // This has to come first: with unreadable pins a missing one proves nothing, and the verdict
    // 'unknown' would make `approuver` accept the key unasked.
    if (this.#file.unreadable) return 'indisponible';
    const known = this.getKnownFingerprint(host, port, securityType);
    // A server pinned under type 6 that now uses 19 gives 'typeChange'; one without a pin of any
    // type gives 'unknown'.
    if (known === undefined) return this.estEpingle(host, port) ? 'typeChange' : 'unknown';
    return known === fingerprintOf(key) ? 'trusted' : 'changed';
  }

  getKnownFingerprint(
    host: string,
    port: number,
    securityType: number = defaultSecurityType,
  ): string | undefined {
    return this.#find(host, port, securityType)?.fingerprint;
  }

  trust(
    host: string,
    port: number,
    key: Uint8Array,
    securityType: number = defaultSecurityType,
    subject?: string,
  ): boolean {
    const entry: VncKnownServerEntry = {
      host,
      port,
      fingerprint: fingerprintOf(key),
      securityType,
      ...(subject && { subject }),
      addedAt: new Date().toISOString(),
    };
    // The former pin is matched by reference. Without one, `former` is undefined, no entry equals
    // it and the new pin goes to the end; pins of the same server under other types stay.
    const former = this.#find(host, port, securityType);
    return this.#file.write(replaceOrAppend(this.#file.value, entry, (other) => other === former));
  }

  /** Without a security type the pins of all of them go. */
  remove(host: string, port: number, securityType?: number): boolean {
    const isServer = isAt({ host, port });
    const kept = this.#file.value.filter(
      (entry) => !isServer(entry) || (securityType !== undefined && entry.securityType !== securityType),
    );
    // When no pin matched there is nothing to write, and that counts as success.
    return kept.length === this.#file.value.length || this.#file.write(kept);
  }

  estEpingle(host: string, port: number): boolean {
    return this.#file.value.some(isAt({ host, port }));
  }

  getAll(): VncKnownServerEntry[] {
    return [...this.#file.value];
  }

  /** Whether credentials may go to the server that showed this identity. */
  async approuver(
    host: string,
    port: number,
    key: Uint8Array,
    securityType: number = defaultSecurityType,
    subject?: string,
  ): Promise<VncApproval> {
    const verdict = this.verify(host, port, key, securityType);
    if (verdict === 'trusted') return { approuve: true, persiste: true };
    const trust = () => this.trust(host, port, key, securityType, subject);
    // The first key is accepted even when the pin can't be written; `persiste` is then false, and
    // the next connection finds the server unknown again.
    if (verdict === 'unknown') return { approuve: true, persiste: trust() };
    const presented = fingerprintOf(key);
    // The verdict and the fingerprint are part of the question's name, so an answer about one key
    // is not filed under the same name as a question about another.
    const question = [verdict, host, port, securityType, presented].join(':');
    if (verdict === 'indisponible') {
      // No `trust` is handed over here, so a yes holds for this connection and leaves the
      // unreadable file alone.
      const approuve = await this.#warnings.ask(question, () => this.#unreadableWarning(host, port));
      return { approuve, persiste: false };
    }
    // The text is built only when `ask` calls this. `#changeWarning` looks up the old pin, so it
    // must run before `trust` replaces it.
    const warning = () =>
      verdict === 'changed'
        ? this.#changeWarning(host, port, presented, securityType, subject)
        : this.#typeChangeWarning(host, port, presented, securityType);
    const approuve = await this.#warnings.ask(question, warning, trust);
    // `ask` gives only the user's answer, so a second `verify` finds out whether the pin was
    // really stored. After a refusal there was nothing to store, and `persiste` is true.
    return { approuve, persiste: !approuve || this.verify(host, port, key, securityType) === 'trusted' };
  }

  /** Whether credentials may go to a pinned server that no longer shows an identity. */
  approuverDeclassement(host: string, port: number): Promise<boolean> {
    const warning = () => {
      const t = getTranslations();
      return {
        title: t.dlgVncSecurityWarning,
        message: t.dlgVncDowngrade(host, port),
        details: [t.dlgVncDowngradeDetail, '', t.dlgVncDowngradeAdvice],
        buttons: [t.dlgBtnCancelConnection, t.dlgBtnTrustAndContinue] as const,
      };
    };
    // Called without a security type, `remove` drops every pin of the server; one left under
    // another type would keep `estEpingle` true.
    return this.#warnings.ask(`declassement:${host}:${port}`, warning, () => this.remove(host, port));
  }

  #find(host: string, port: number, securityType: number): VncKnownServerEntry | undefined {
    const isServer = isAt({ host, port });
    return this.#file.value.find((entry) => isServer(entry) && entry.securityType === securityType);
  }

  #unreadableWarning(host: string, port: number): IdentityWarning {
    logWarn('Identite VNC invérifiable : magasin illisible', { host, port });
    const t = getTranslations();
    return {
      title: t.dlgVncSecurityWarning,
      message: t.dlgVncStoreUnreadable(host, port),
      details: [t.dlgVncStoreUnreadableDetail, '', t.dlgVncKeyChangedAdvice],
      buttons: [t.dlgBtnCancelConnection, t.dlgBtnTrustAndContinue],
    };
  }

  #changeWarning(
    host: string,
    port: number,
    nouvelle: string,
    securityType: number,
    subject: string | undefined,
  ): IdentityWarning {
    const former = this.#find(host, port, securityType);
    const ancienne = former?.fingerprint ?? '';
    logWarn('Empreinte du serveur VNC modifiee', { host, port, ancienne, nouvelle });
    const t = getTranslations();
    return {
      title: t.dlgVncSecurityWarning,
      message: t.dlgVncKeyChanged(host, port),
      details: [
        t.dlgVncMitmWarning,
        '',
        t.dlgVncFingerprintPrevious(ancienne),
        t.dlgVncFingerprintNew(nouvelle),
        ...subjectChange(former?.subject, subject),
        '',
        t.dlgVncKeyChangedAdvice,
      ],
      buttons: [t.dlgBtnCancelConnection, t.dlgBtnUpdateAndContinue],
    };
  }

  #typeChangeWarning(host: string, port: number, presented: string, maintenant: number): IdentityWarning {
    // This warning comes up only when no pin has the current type, so the list holds former types
    // alone. Pins under 6 and 30 read as "RA2ne (RSA-AES), ARD".
    const avant = this.#file.value.filter(isAt({ host, port })).map((entry) => entry.securityType);
    logWarn('Le serveur VNC a change de protocole d authentification', { host, port, avant, maintenant });
    const t = getTranslations();
    const formerNames = avant.map(securityTypeName).join(', ');
    return {
      title: t.dlgVncSecurityWarning,
      message: t.dlgVncProtocolChanged(host, port),
      details: [
        t.dlgVncProtocolChangedDetail(formerNames, securityTypeName(maintenant)),
        '',
        t.dlgVncFingerprintNew(presented),
        '',
        t.dlgVncKeyChangedAdvice,
      ],
      buttons: [t.dlgBtnCancelConnection, t.dlgBtnTrustAndContinue],
    };
  }
}
