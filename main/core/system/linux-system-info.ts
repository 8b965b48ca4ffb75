/*
 * Finds out which distribution, session, desktop and package format the application runs with.
 * Files that can't be read count as absent, so gaps end in default values and not in errors.
 * getLinuxSystemInfo puts the parts together once and keeps the result, while the functions below
 * it take their input as arguments and can be used alone.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import type { LinuxPackageFormat, LinuxSystemInfo } from '../../../model/system-state.ts';

type Environment = NodeJS.ProcessEnv;

function unquote(value: string): string {
  // A single quote character would otherwise count as both the opening and the closing one.
  if (value.length < 2) return value;
  // Between double quotes a backslash escapes a quote, a backslash, a dollar sign or a backtick;
  // before other characters it stays.
  if (value.startsWith('"') && value.endsWith('"')) return value.slice(1, -1).replace(/\\(["\\$`])/g, '$1');
  if (value.startsWith("'") && value.endsWith("'")) return value.slice(1, -1);
  return value;
}

/**
 * Keeps the lines of the form NAME=value and skips the rest, comments included. When a name occurs
 * twice, the later line wins.
 */
export function parseOsRelease(text: string): Pick<LinuxSystemInfo, 'id' | 'versionId' | 'nom'> {
  const values = new Map<string, string>();
  for (const line of text.split('\n')) {
    const [, name, value] = /^\s*([A-Z0-9_]+)=(.*)$/.exec(line) ?? [];
    if (name !== undefined && value !== undefined) values.set(name, unquote(value.trim()));
  }
  return {
    id: values.get('ID')?.toLowerCase() ?? 'linux',
    versionId: values.get('VERSION_ID') ?? '',
    nom: values.get('PRETTY_NAME') ?? values.get('NAME') ?? 'Linux',
  };
}

export function readOrNothing(path: string): string | undefined {
  try {
    return readFileSync(path, 'utf8');
  } catch {
    return undefined;
  }
}

export function readOsReleaseText(): string {
  // The second path is tried when the first can't be read, not when it is empty.
  return readOrNothing('/etc/os-release') ?? readOrNothing('/usr/lib/os-release') ?? '';
}

export function listFolderOrEmpty(folder: string): string[] {
  try {
    return readdirSync(folder);
  } catch {
    return [];
  }
}

/** A desktop shell that changes XDG_CURRENT_DESKTOP keeps the former name, or the text "undefined". */
export function linuxDesktopName(environment: Environment): string {
  const original = environment.ORIGINAL_XDG_CURRENT_DESKTOP;
  if (original && original !== 'undefined') return original;
  // Uses || and not ??, so that a variable set to an empty text also falls through to the next
  // one.
  return environment.XDG_CURRENT_DESKTOP || environment.DESKTOP_SESSION || '';
}

/**
 * Compares with a slash at the end, so "/mnt/ap" doesn't hold "/mnt/app/tolvix" but "/mnt/app//"
 * does. An unset folder holds nothing, nor does "/", which is empty once trimmed.
 */
function holds(folder: string | undefined, path: string): boolean {
  const trimmed = folder?.replace(/\/+$/, '');
  return Boolean(trimmed) && path.startsWith(`${trimmed}/`);
}

/**
 * Name, version and release, the last two without hyphens: "tolvix-bin-2.0.11-1" fits,
 * "tolvix-extra-2.0.11-1" has one part too many.
 */
const pacmanEntry = /^tolvix(-bin)?-[^-]+-[^-]+$/;

export function detectLinuxPackageFormat(
  environment: Environment,
  exists: (path: string) => boolean,
  executable = process.execPath,
  listFolder = listFolderOrEmpty,
): LinuxPackageFormat {
  // Programs started from an AppImage inherit these variables, so the executable must also lie in
  // the mounted folder. The bundle formats come first, because traces of an installed package may
  // exist beside them.
  if (environment.APPIMAGE && holds(environment.APPDIR, executable)) return 'appimage';
  if (exists('/.flatpak-info')) return 'flatpak';
  if (holds(environment.SNAP, executable)) return 'snap';
  if (exists('/var/lib/dpkg/info/tolvix.list')) return 'deb';
  if (listFolder('/var/lib/pacman/local').some((entry) => pacmanEntry.test(entry))) return 'pacman';
  // An rpm database alone only tells about the system, so it is looked for after the program
  // folder was found.
  const usesRpm = () => exists('/var/lib/rpm') || exists('/usr/lib/sysimage/rpm');
  if (exists('/usr/lib/tolvix') && usesRpm()) return 'rpm';
  return 'autre';
}

let systemInfo: LinuxSystemInfo | undefined;

/** Gathered at the first call and kept for the life of the process. */
export function getLinuxSystemInfo(environment: Environment = process.env): LinuxSystemInfo {
  // The environment matters at the first call alone; later calls get the kept object whatever they
  // pass.
  systemInfo ??= {
    ...parseOsRelease(readOsReleaseText()),
    session: environment.XDG_SESSION_TYPE?.toLowerCase() ?? '',
    bureau: linuxDesktopName(environment),
    paquet: detectLinuxPackageFormat(environment, existsSync),
  };
  return systemInfo;
}
