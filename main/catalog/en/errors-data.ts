/*
 * Holds the English messages for importing and exporting profiles or snippets and for
 * synchronizing through iCloud. A single entry takes a value; the others are fixed, so a caller
 * cannot add detail to them.
 */
import type { ErrorsDataTexts } from '../fr/errors-data.ts';

export const errorsData: ErrorsDataTexts = {
  errInvalidImportFileContent: 'Invalid import file: unrecognized content. Nothing was changed.',
  errUnknownFormatOrNoProfile: 'Unrecognized format or no profile found',
  errInvalidSnippetFile: 'Invalid snippets file',
  errPassphraseRequiredForExport: 'Passphrase required for password export',
  errInvalidImportFileJsonMalformed: 'Invalid import file: malformed JSON',
  errInvalidImportFileFormatVersion: 'Invalid import file: unrecognized format or version',
  errEncryptedFilePassphraseRequired: 'This file is encrypted: passphrase required',
  errIncorrectPassphraseOrCorruptFile: 'Incorrect passphrase or corrupted file',
  // The underlying error is appended unchanged and without a full stop. A wrong passphrase has its
  // own fixed text, so this one suits failures that need the technical detail.
  errDecryptionFailed: (error) => `Decryption error: ${error}`,

  errCloudSyncDisabled: 'Synchronization turned off',
  errCloudSyncInProgress: 'Synchronization already in progress',
  errCloudSyncTimeout: 'iCloud synchronization expired (operation not completed)',
  errCloudAccountNone: 'No iCloud account is signed in on this Mac',
  errCloudAccountRestricted: 'iCloud account restricted',
  errCloudAccountUnavailable: 'iCloud temporarily unavailable',
  errCloudAccountUnknown: 'iCloud status could not be determined',
  errCloudSyncUnsupported: 'iCloud is not available on this platform',
};
