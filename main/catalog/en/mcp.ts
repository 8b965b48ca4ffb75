/*
 * Provides the English text for the MCP server settings and for the results of commands that an
 * assistant runs over SSH. Fixed labels are strings, while texts that carry a count, a duration, a
 * folder or a job number are functions that build the sentence from their arguments. The command
 * outcomes are worded for a reader who must decide what to do next, so they keep apart a command
 * that ended, one that may still be running and one whose result is unknown.
 */
import type { McpTexts } from '../fr/mcp.ts';

/**
 * `mcpDesktopPromptIntro` contains `{path}` inside an ordinary quoted string, not a template
 * literal, so JavaScript leaves it as it stands. The calling code has to replace it with the
 * configuration file's path, and the marker must survive any rewording.
 */
export const mcp: McpTexts = {
  mcpFolderMissing: 'Folder not found, renamed or deleted? This exclusion no longer covers any server.',
  mcpAllowConnect: 'Let the assistant open sessions',
  mcpAllowConnectDesc:
    'The assistant connects by itself to the servers in its scope, with their saved credentials.',
  mcpAllowConnectWarning:
    'The assistant can open a session on each of these servers by itself. Remove the ones it should never reach.',
  mcpRdpControl: 'Let the assistant see and control Windows sessions (RDP)',
  mcpRdpControlDesc:
    'In the RDP sessions you have opened, the assistant sees the screen, clicks and types. You can stop it at any time from the tab.',
  mcpLocalFoldersPanelTitle: 'Allow a folder for the assistant',
  mcpLocalFoldersPanelMessage:
    'Choose a folder the assistant may read and write files in during its transfers.',
  mcpLocalFoldersPanelButton: 'Allow',
  mcpLocalFoldersErrNotKept: 'macOS did not keep access to this folder. Try again.',
  mcpLocalFoldersErrTooBroad:
    'This folder contains your home folder and those of other accounts. Choose your home folder, or a folder inside it.',
  // The limit comes from the caller instead of being written in the sentence, so the message
  // follows the value actually enforced. With 20 it reads `20 folders at most. Remove one before
  // adding another.`
  mcpLocalFoldersErrTooMany: (limit) => `${limit} folders at most. Remove one before adding another.`,
  mcpLocalFoldersTitle: 'Folders on this Mac',
  mcpLocalFoldersDesc:
    'During its transfers, the assistant reads and writes in the Downloads folder and in the folders allowed here.',
  mcpLocalFoldersAdd: 'Allow a folder…',
  mcpLocalFoldersRemove: 'Remove',
  // Names the folder, unlike the bare `mcpLocalFoldersRemove`, so that several remove buttons in
  // one list can be told apart by their label.
  mcpLocalFoldersRemoveLabel: (folder) => `Remove ${folder}`,
  mcpLocalFoldersEmpty: 'No folder allowed: Downloads only.',
  mcpLocalFoldersRenew: 'Access to renew',
  // The plural ending is added above one: 1 gives `1 reachable server` and 3 gives `3 reachable
  // servers`. An empty scope has its own sentence in `mcpReachableNone`.
  mcpReachableCount: (count) => `${count} reachable server${count > 1 ? 's' : ''}`,
  mcpReachableNone:
    'No SSH or SFTP profile yet. The ones you create will be reachable, unless you remove them here.',
  mcpScopeRule: 'All your SSH and SFTP profiles belong to it, new ones included, until you remove them.',
  mcpRemoveServer: 'Remove a server…',
  // Counts items and not servers, since a folder can be removed as well as a single server. The
  // plural ending goes on the noun, before the verb: 2 gives `2 items removed`. When nothing is
  // removed, `mcpNothingRemoved` is the matching text.
  mcpRemovedCount: (count) => `${count} item${count > 1 ? 's' : ''} removed`,
  mcpNothingRemoved: 'No servers removed',
  mcpPickerSearch: 'Search for a server or folder…',
  // Describes a folder row in the picker by its size: 4 gives `Folder, 4 servers`, and 1 drops the
  // plural ending.
  mcpPickerFolder: (servers) => `Folder, ${servers} server${servers > 1 ? 's' : ''}`,
  mcpPickerNone: 'No result.',
  mcpRestoreAll: 'Restore all',
  mcpFolderHint: 'Removing a folder also removes the servers you add to it later.',
  // A timeout ends the wait, not necessarily the remote command, so the text says that the output
  // is partial and that the command may still be running. Without that warning a reader could
  // start the same command twice. The duration is printed in milliseconds as received: 30000 gives
  // `timed out after 30000 ms`.
  mcpExecTimedOut: (milliseconds) =>
    `timed out after ${milliseconds} ms, partial output, the command may still be running on the server`,
  mcpExecTruncatedCode: 'unknown (output truncated at the limit, channel closed)',
  mcpJobLostAttached:
    'The SSH channel closed before the command ended: its result is unknown, and it may still be running on the server.',
  mcpJobLostDetached: 'The process is gone and left no exit code: it was killed, or the server restarted.',
  mcpJobAttachedNote: 'Command followed through its SSH channel: it does not survive a dropped session.',
  // Covers a command that outlives the wait but remains followed as a job, unlike
  // `mcpExecTimedOut`, which offers no way to get the rest. The job number appears in the sentence
  // because the reader needs it for the follow-up calls. `ssh_job_status` and `ssh_job_cancel` are
  // literal names, so renaming either one means changing this text too, and they must stay
  // untranslated.
  mcpExecPromoted: (milliseconds, jobId) =>
    `still running after ${milliseconds} ms, partial output below. The command goes on, followed as jobId ${jobId}: ssh_job_status for the rest, ssh_job_cancel to stop it`,
  mcpExecNoExitStatus:
    'unknown (channel closed without an exit status: the connection dropped, or the server sends none)',
  // Says `none` where the neighbouring outcomes say `unknown`: a process killed by a signal has no
  // exit code of its own, whereas a closed channel leaves the result undetermined. With `KILL` it
  // reads `none, command killed by signal KILL`.
  mcpExecSignal: (signal) => `none, command killed by signal ${signal}`,
  mcpExecInterrupted: 'unknown, command interrupted by the user from Tolvix',
  mcpExecInterruptedUnconfirmed:
    'unknown, command interrupted by the user from Tolvix. Warning: the server did not confirm the stop, the command may still be running',
  mcpJobCancelUnconfirmed: 'The server did not confirm the stop: the command may still be running.',
  mcpSessionEndLost: 'connection lost, automatic reconnection gave up',
  mcpSessionEndExit: 'the remote shell exited',
  mcpSessionEndClosed: 'closed from the app',
  mcpTitle: 'MCP Server',
  mcpDesc: 'Gives the AI assistants on this computer access to your sessions and files.',
  mcpEnabled: 'Turn on the MCP server',
  mcpEnabledDesc: 'AI assistants on this computer can use your SSH sessions and your files.',
  mcpPort: 'Port',
  mcpPortDesc: 'Local port of the server, from 1024 to 65535',
  mcpToken: 'Bearer Token',
  mcpTokenDesc: 'The secret each AI client presents to connect',
  mcpTokenCopy: 'Copy',
  mcpTokenRegen: 'Regenerate',
  mcpTokenRegenConfirm: 'Confirm?',
  mcpRunning: 'Active',
  mcpStopped: 'Stopped',
  mcpConfigClaudeCode: 'Claude Code: CLI & IDE extension',
  mcpConfigDesktop: 'Claude Desktop (standalone app): SSE via mcp-remote',
  mcpConfigSSE: 'Other SSE client',
  mcpPathClaudeCode: '~/.claude.json (NOT ~/.claude/settings.json which handles permissions, not MCP)',
  mcpPathCursor: '~/.cursor/mcp.json',
  mcpPathClaudeDesktop: '~/Library/Application Support/Claude/claude_desktop_config.json',
  mcpHintClaudeCodeCli: 'Command line: adds the server for all your projects',
  mcpDesktopPromptLabel: 'Prompt to paste into an AI',
  mcpDesktopPromptIntro:
    'Add this MCP server to my Claude Desktop configuration, in the file {path}. Merge it into the existing mcpServers key (do not remove my other servers) and copy its arguments and its env block as they are:',
  mcpAutoConfig: 'Tolvix automatically configures the AI clients it recognizes on this computer.',
  mcpExtensionTitle: 'Extension for Claude Desktop',
  mcpExtensionDesc: 'Adds Tolvix to Claude Desktop without editing a file by hand.',
  mcpExtensionButton: 'Install the extension',
  mcpExtensionOpened: 'Extension opened',
  mcpExtensionOpenedDetail: 'Finish the installation in Claude Desktop.',
  mcpExtensionMissing: 'Extension not found inside the application.',
  mcpTabServer: 'Server',
  mcpTabScope: 'Scope',
  mcpTabClients: 'Clients',
  mcpAdvanced: 'Advanced: port, token',
  mcpSensitive: 'Sensitive',
  mcpStoppedHint:
    'Server stopped: no assistant can reach your sessions. Turn it on to set the scope and connect a client.',
  // Repeats the server count inside the link, with the same plural rule as `mcpReachableCount`: 5
  // gives `Manage the scope (5 servers) →`. The arrow is part of the text, so the caller does not
  // add one.
  mcpManageScopeLink: (servers) => `Manage the scope (${servers} server${servers > 1 ? 's' : ''}) →`,
  mcpScopeWithoutAutonomy:
    'The assistant does not open sessions by itself: on these servers, it uses the ones you have opened.',
  mcpAutonomyLink: 'Set autonomy →',
  mcpSectionExclusions: "Servers within the assistant's reach",
  mcpSectionManual: 'Connect a client',
  mcpHelpEnable:
    'The server only listens on this computer (127.0.0.1) and only answers programs that have its token.',
  mcpHelpAutonomy:
    'When this is off, the assistant only uses the sessions you have opened. Turning it off closes the ones it opened itself.',
  mcpHelpPort: 'Change it if another program already uses this port.',
  mcpHelpToken:
    'Any program that has this token can use the server. If it may have leaked, regenerate it: the old one stops working immediately.',
  mcpHelpScope: 'The scope is the set of servers the assistant can use.',
  mcpHelpManual:
    'The App Store version cannot edit the files of other applications: copy each configuration into the file shown.',
  mcpHelpManualAuto:
    'Claude Code, Cursor and Claude Desktop are configured when the server starts. For another client, copy a configuration into its settings file.',
  mcpManualConfig: 'For the others, copy one of the configurations below.',
  mcpOpenFolder: 'Open folder',
  mcpCopyPath: 'Copy path',
  mcpPathCopied: 'Path copied to clipboard',
  mcpPortRestart: 'Changing the port requires restarting the server.',
  mcpClientsRestart: 'AI clients must be restarted to detect the configuration.',
  mcpSecurityWarning:
    'Any local program with this token can execute commands on your SSH servers and read/write your files. Only enable MCP if you trust the programs on this machine.',
  mcpStartError: 'Could not start the MCP server',
  mcpStopError: 'Could not stop the MCP server',
  mcpRegenError: 'Could not regenerate the token',
};
