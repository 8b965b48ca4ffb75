/*
 * Words the refusals and failures of the tools that an assistant calls through the MCP server:
 * sessions, remote files, background jobs, transfers and RDP control. Many messages name the exact
 * tool or parameter to use next, so renaming one of those elsewhere means changing the text here
 * too. Values such as limits, sizes and identifiers are inserted as received, without conversion.
 * Several texts also state that nothing was written or started, which binds the caller to use them
 * only when that is true.
 */
import type { ErrorsMcpTexts } from '../fr/errors-mcp.ts';

export const errorsMcp: ErrorsMcpTexts = {
  errMcpSessionIdCommandRequired: 'sessionId and command are required',
  errMcpProfileIdRequired: 'profileId is required',
  errMcpSessionIdRequired: 'sessionId is required',
  // The wording sends the user to the app because the key has to be approved there; the assistant
  // gets no parameter to accept it. Host "nas" and port 22 give "nas:22".
  errMcpHostKeyUnknown: (host, port) =>
    `Unknown host key for ${host}:${port}. Approving a fingerprint has to stay a human decision: connect once from the app, then try again.`,
  errMcpHostKeyChanged: (host, port) =>
    `The host key for ${host}:${port} has changed since the last connection. Connection refused. Check the server from the app before trying again.`,
  errMcpTouchIdRefused: 'Touch ID authentication failed: the assistant could not open the session.',
  errMcpSessionNotOwned: 'This session was opened by the user and can only be closed from the app.',
  errMcpProfileNotSsh: 'This profile is not an SSH or SFTP connection.',
  errMcpConnectNotAllowed:
    'The assistant is not allowed to open sessions. Turn on "Let the assistant open sessions" in Settings > MCP.',
  errMcpProfileNotAllowed:
    "This server was put out of the assistant's reach. To make it reachable: Settings > MCP, server list.",
  errMcpUnavailable: 'The MCP server is not available.',
  errMcpConnectFailed: 'The connection failed.',
  errMcpAppLocked: 'Tolvix is locked. Unlock the app for the assistant to continue.',
  // The path is shown as received, so the assistant can tell which of its arguments was refused.
  errMcpLocalPathDenied: (path) =>
    `Access denied: ${path} stays out of the assistant's reach, like the Tolvix data folder and the hidden folders of the home directory. Use a visible folder, such as Documents or Downloads.`,
  errMcpLocalFolderNotAuthorized: (path, allowedFolders) => {
    // An empty list gets its own sentence, because joining it would leave "Allowed folders: ." in
    // the text. Two folders "/a" and "/b" give "Allowed folders: /a, /b.".
    const folders =
      allowedFolders.length > 0 ? `Allowed folders: ${allowedFolders.join(', ')}.` : 'No folder allowed yet.';
    // The folder sentence already ends with a full stop, so it is inserted with only spaces around
    // it.
    return `Tolvix has no access to ${path}. In the Mac App Store edition, the assistant only reads and writes in the Downloads folder (~/Downloads) and in the folders the user has allowed for it (Settings > MCP > Folders on this Mac). ${folders} Use one of them, or ask the user to allow this folder.`;
  },
  errMcpNoWindow: 'No Tolvix window is open, so the session cannot be shown. Open the app, then try again.',
  errMcpSessionIdRemotePathRequired: 'sessionId and remotePath are required',
  errMcpRemoteTildeUser: 'The ~user shortcut is not resolved. Give an absolute path.',
  errMcpEditOldStringRequired: 'oldString is required and cannot be empty.',
  errMcpEditNoop: 'oldString and newString are identical: there is nothing to change.',
  errMcpEditNotUtf8: 'This file is not UTF-8 text. Editing it would corrupt it.',
  // The last sentence is a promise: this text fits only when the search fails before any write.
  errMcpEditNotFound: (path) => `Text not found in ${path}. Nothing was written.`,
  // Meant for two matches or more, since a single match is not ambiguous. The count lets the
  // assistant judge whether replaceAll is what it wants.
  errMcpEditAmbiguous: (matches) =>
    `Text found ${matches} times. Add surrounding context to make it unique, or set replaceAll to true. Nothing was written.`,
  errMcpReadIsDirectory: 'This path is a directory. Use sftp_list.',
  errMcpRmdirNotEmpty: 'The directory is not empty. Set recursive to true to delete its contents.',
  // The limit is printed without a unit and has to be in bytes like the size: 2000 and 1000 give
  // "2000 bytes, limit: 1000".
  errMcpFileTooLarge: (size, limit) => `File too large (${size} bytes, limit: ${limit})`,
  errMcpContentTooLarge: (limit) =>
    `Content too large (limit ${limit} bytes): use sftp_write_file_chunk or sftp_write_from_local_path.`,
  errMcpBase64DataRequired: 'base64Data is required and cannot be empty.',
  // The length counts encoded characters, not the bytes they stand for. Base64 uses 4 characters
  // for 3 bytes, so 4000 characters carry about 3000 bytes.
  errMcpBase64TooLarge: (length) =>
    `base64Data too long (${length} characters): send the file in several chunks.`,
  errMcpBase64Invalid: 'base64Data invalid (non-base64 characters detected)',
  errMcpChunkTooLarge: (size, limit) => `Chunk too large (${size} bytes, limit: ${limit})`,
  errMcpSessionLocalRemoteRequired: 'sessionId, localPath and remotePath are required',
  errMcpNotAFile: (path) => `${path} is not a file`,
  errMcpCwdInvalid: 'cwd must be a folder path on the server, on a single line.',
  errMcpEnvInvalid:
    'env must be an object: names made of letters, digits and "_" that do not start with a digit, and values that are text, numbers or booleans.',
  // Says that the command never ran, so the assistant can correct cwd and call again without
  // running it twice.
  errMcpCwdMissing: (folder) =>
    `The folder ${folder} does not exist on the server, or cannot be entered: the command was not started.`,
  // The || operator also replaces an empty answer with "none"; ?? would let an empty string
  // through and leave the sentence without an ending. errMcpJobStatusFailed relies on the same
  // rule.
  errMcpJobStartFailed: (serverAnswer) =>
    `The background job could not be started: it needs a POSIX shell (sh) on the server and a writable home directory. Server answer: ${serverAnswer || 'none'}`,
  // The profileId is part of the text so that the assistant can reopen the session directly. The
  // job does not depend on the session, so only the way to query it is lost.
  errMcpJobNoSession: (profileId) =>
    `No session is open on the server of this job. Open one again with ssh_connect (profileId ${profileId}), then call this tool again: the job keeps running on the server.`,
  errMcpJobStatusFailed: (serverAnswer) =>
    `The state of the job could not be read. Server answer: ${serverAnswer || 'none'}`,
  // An unknown identifier may also follow a restart of the app, so the message asks for the
  // sessionId as a second way to find the job.
  errMcpJobUnknown: (jobId) =>
    `Unknown job: ${jobId}. If Tolvix has restarted since the job began, try again with jobId and the sessionId of a session open on the same server.`,
  errMcpJobCommandRequired: 'sessionId and command are required.',
  // The reason stands in brackets inside the sentence, so it should be a short phrase without a
  // full stop.
  errMcpSessionGone: (reason, server, profileId) =>
    `This session is closed (${reason}). Server: ${server}. Open it again with ssh_connect, profileId ${profileId}.`,
  // Unlike errMcpSessionGone, this asks the assistant to wait first; opening a new session is only
  // the second choice.
  errMcpSessionReconnecting: (profileId) =>
    `The session is reconnecting automatically and did not come back in time. Try again in a few seconds; if it does not come back, ssh_connect with profileId ${profileId}.`,
  // Offers two ways out, creating the folder first or letting the write create it, and states that
  // no partial file was left.
  errMcpRemoteParentMissing: (folder) =>
    `The remote folder ${folder} does not exist: nothing was written. Create it with sftp_mkdir (recursive: true), or pass createParents: true.`,
  // Argument order matters: the checksum of the sent file comes first, the one read back from the
  // server second. By this point the remote file has been written, so it must be sent again.
  errMcpChecksumMismatch: (sent, readBack) =>
    `The written file does not match the file sent (SHA-256 sent ${sent}, read back ${readBack}). The remote file must be sent again.`,
  errMcpCopySameFile: 'Source and destination are the same file.',
  errMcpCopyArgsRequired: 'sourceSessionId, sourcePath, targetSessionId and targetPath are required',
  errMcpLocalFileInaccessible: (detail) => `Local file inaccessible: ${detail}`,
  // Finished and never started look the same here, so the text leaves both open.
  errMcpTransferUnknown: (transferId) =>
    `Unknown transfer: ${transferId}. It may have finished long ago, or never existed.`,
  // Both numbers are in bytes. The message names the start tool and the status tool together
  // because the first returns before the transfer ends.
  errMcpUseBackgroundUpload: (size, limit) =>
    `File of ${size} bytes, beyond the ${limit} bytes a synchronous call can hold: use sftp_upload_start, which returns at once and is tracked with sftp_transfer_status.`,
  errMcpSessionRemoteLocalRequired: 'sessionId, remotePath and localPath are required',
  errMcpSessionPathsRequired: 'sessionId, oldPath and newPath are required',
  errMcpUnknownTool: (tool) => `Unknown tool: ${tool}`,
  errMcpRdpControlOff:
    'The assistant is not allowed to see or control Windows sessions. Turn on "Let the assistant see and control Windows sessions (RDP)" in Settings > MCP.',
  errMcpRdpSessionNotFound:
    'RDP session not found: it was closed, or this identifier is not the one of an RDP session. Use rdp_list_sessions.',
  errMcpRdpStopped:
    'The user stopped the assistant on this session, from the banner of its tab. They can allow it again there: do not retry until then.',
  // Coordinates start at zero, so the last valid one is one less than the size: 1920 by 1080 gives
  // x from 0 to 1919 and y from 0 to 1079. The size passed must be that of the full screenshot,
  // not of a region.
  errMcpRdpCoordinates: (width, height) =>
    `Coordinates outside the screenshot: x from 0 to ${width - 1} and y from 0 to ${height - 1}, in pixels of the full screenshot (rdp_screenshot without region).`,
  // Width and height are not reduced by one here, because they are shown as a size and not as the
  // last coordinate.
  errMcpRdpRegion: (width, height) =>
    `Invalid region: x, y, width and height in pixels of the full screenshot (${width} x ${height}). It starts inside the screenshot and measures at least one pixel on each side.`,
  errMcpRdpCaptureFailed:
    'Screenshot unavailable: the session has not displayed anything yet, or has just closed. Try again in a moment.',
  // The accepted names are written out by hand and have to follow the code that reads the keys; a
  // name added there stays unknown to the assistant until it is listed here.
  errMcpRdpKeyUnknown: (key) =>
    `Unknown key: "${key}". Accepted names: ctrl, alt, shift, win, enter, tab, escape, space, backspace, delete, insert, home, end, pageup, pagedown, up, down, left, right, f1 to f12, menu, printscreen, or a single character, joined with +.`,
  errMcpRdpKeysRequired:
    'keys is required: a key or a combination joined with +, for example ctrl+s or enter, 64 characters at most.',
  errMcpRdpClipboardUnavailable:
    'The clipboard of this session did not take the text (login screen, or redirection forbidden by policy). Type it with rdp_type.',
  // This limit is in bytes, while the one for typed text below is in characters, so the two
  // numbers cannot be compared directly for text beyond ASCII.
  errMcpRdpClipboardTooLarge: (limit) => `Text too large for the clipboard (limit: ${limit} bytes).`,
  errMcpRdpTextRequired: 'text is required and cannot be empty.',
  // The advice has an order: the clipboard has to be filled before ctrl+v can paste it.
  errMcpRdpTextTooLong: (limit) =>
    `Text too long to be typed (limit: ${limit} characters). Use rdp_clipboard_set, then rdp_key with ctrl+v.`,
  errMcpRdpButton: 'button is left, right or middle.',
  errMcpRdpDirection: 'direction is up, down, left or right.',
  // One template serves any whole-number parameter, and both bounds are allowed values: "clicks",
  // 1 and 3 give "clicks is an integer from 1 to 3.".
  errMcpRdpInteger: (field, min, max) => `${field} is an integer from ${min} to ${max}.`,
};
