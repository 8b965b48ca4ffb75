/*
 * Holds the English messages for file transfers and path checks over SFTP, FTP and FTPS. Three
 * entries insert a session identifier or a path; the rest are fixed.
 */
import type { ErrorsFilesTexts } from '../fr/errors-files.ts';

/**
 * The 10 MB limit is written into two of these texts and not passed in, so a change of limit means
 * editing both.
 */
export const errorsFiles: ErrorsFilesTexts = {
  errPathMissing: 'Missing path',
  errResumeNothingToSend:
    'Nothing to send: the remote file is already as large as the local one. Start the transfer again instead of resuming it.',
  errFileTooLarge: 'File too large (> 10 MB) - use SFTP transfer',
  // Tells of a channel that has closed, not of an unknown session, hence the advice to try again.
  errCannotGetSFTPChannel: (sessionId) => `The SFTP channel of session ${sessionId} has closed. Try again.`,
  errFTPSessionNotFound: (sessionId) => `FTP session ${sessionId} not found`,
  errFileNotFound: (path) => `File not found: ${path}`,
  errSftpChannelLost: 'SFTP connection lost before the operation finished',
  errSftpSubsystemMissing:
    'This server does not offer SFTP: the terminal works, but the file browser does not.',
  errFtpsIdentityRejected:
    'FTPS connection stopped: the server identity was not confirmed. No credentials were sent.',
  errFtpsDataIdentity: 'Transfer stopped: the FTPS data connection does not present the server certificate.',
  errSftpSpecialFile: 'Nothing to download: socket, named pipe or device, not a file.',
  errPathNullByte: 'The path cannot contain null characters',
  errPathTraversal: 'Path traversal is not allowed',
  errSftpContentTooLarge: 'Content too large (max 10 MB)',
};
