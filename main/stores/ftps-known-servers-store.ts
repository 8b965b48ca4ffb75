import type { FtpsKnownServerEntry } from '../../model/known-server.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { logWarn } from '../core/log.ts';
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

export type FtpsIdentityVerdict = 'trusted' | 'changed' | 'unknown' | 'indisponible';

/** The certificates of FTPS servers that no authority vouches for: one for each host and port. */
export class FtpsKnownServersStore {
  readonly #file: JsonFile<readonly FtpsKnownServerEntry[]>;
  readonly #warnings: IdentityWarnings;

  constructor(path: string, place: QuestionPlace) {
    this.#file = createPinFile(path, (pins) => pins);
    this.#warnings = new IdentityWarnings(place);
  }

  getFingerprint(key: Uint8Array): string {
    return fingerprintOf(key);
  }

  verify(host: string, port: number, key: Uint8Array): FtpsIdentityVerdict {
    if (this.#file.unreadable) return 'indisponible';
    const entry = this.#find(host, port);
    if (!entry) return 'unknown';
    return entry.fingerprint === fingerprintOf(key) ? 'trusted' : 'changed';
  }

  trust(host: string, port: number, key: Uint8Array, subject?: string): boolean {
    const entry: FtpsKnownServerEntry = {
      host,
      port,
      fingerprint: fingerprintOf(key),
      ...(subject && { subject }),
      addedAt: new Date().toISOString(),
    };
    const written = this.#file.write(replaceOrAppend(this.#file.value, entry, isAt(entry)));
    if (!written) logWarn('Empreinte FTPS non enregistree', { host, port });
    return written;
  }

  /** False when the entry may still be there: the file can't be read or written. */
  remove(host: string, port: number): boolean {
    if (this.#file.unreadable) return false;
    const entry = this.#find(host, port);
    return !entry || this.#file.write(this.#file.value.filter((other) => other !== entry));
  }

  /**
   * Whether the connection may go on to send credentials. `authorised` means that the system's authorities
   * vouch for this certificate under this host name; a valid chain to another name doesn't.
   */
  async approuver(
    host: string,
    port: number,
    key: Uint8Array,
    subject: string,
    authorised: boolean,
  ): Promise<boolean> {
    const verdict = this.verify(host, port, key);
    if (verdict === 'trusted') return true;
    if (authorised || verdict === 'unknown') {
      if (verdict !== 'indisponible') this.trust(host, port, key, subject);
      return true;
    }
    const question = [verdict, host, port, fingerprintOf(key)].join(':');
    if (verdict === 'indisponible') {
      return this.#warnings.ask(question, () => this.#unreadableWarning(host, port));
    }
    return this.#warnings.ask(
      question,
      () => this.#changeWarning(host, port, fingerprintOf(key), subject),
      () => this.trust(host, port, key, subject),
    );
  }

  #find(host: string, port: number): FtpsKnownServerEntry | undefined {
    return this.#file.value.find(isAt({ host, port }));
  }

  #unreadableWarning(host: string, port: number): IdentityWarning {
    logWarn('Identite FTPS inverifiable : magasin illisible', { host, port });
    const t = getTranslations();
    return {
      title: t.dlgFtpsSecurityWarning,
      message: t.dlgFtpsStoreUnreadable(host, port),
      details: [t.dlgFtpsStoreUnreadableDetail],
      buttons: [t.dlgBtnCancelConnection, t.dlgBtnTrustAndContinue],
    };
  }

  #changeWarning(host: string, port: number, nouvelle: string, subject: string): IdentityWarning {
    const former = this.#find(host, port);
    logWarn('Certificat du serveur FTPS modifie', { host, port, ancienne: former?.fingerprint, nouvelle });
    const t = getTranslations();
    return {
      title: t.dlgFtpsSecurityWarning,
      message: t.dlgFtpsCertChanged(host, port),
      details: [
        t.dlgFtpsMitmWarning,
        '',
        t.dlgFtpsFingerprintPrevious(former?.fingerprint ?? '?'),
        t.dlgFtpsFingerprintNew(nouvelle),
        ...subjectChange(former?.subject, subject),
        '',
        t.dlgFtpsCertChangedAdvice,
      ],
      buttons: [t.dlgBtnCancelConnection, t.dlgBtnUpdateAndContinue],
    };
  }
}
