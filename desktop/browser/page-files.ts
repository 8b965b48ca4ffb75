import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { extname, join, normalize, sep } from 'node:path';

/**
 * Where the page lives: an address that is never looked up, as we answer for it. Notifications show its name.
 * It must not change, or local storage is lost.
 */
export const pageOrigin = 'https://tolvix';

/** An empty document to draw in when there is no page. */
export const blankPage = `${pageOrigin}/-/blank`;

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.mjs': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.woff2': 'font/woff2',
  '.woff': 'font/woff',
  '.wasm': 'application/wasm',
  '.map': 'application/json',
};

export interface PageFile {
  status: number;
  headers: Record<string, string>;
  /** In base64, as the browser wants it. */
  body: string;
}

/** Scripts come from the page's files alone; WebSockets reach this machine alone; nothing opens a window. */
function contentSecurityPolicy(html: string): string {
  const inlineScripts = [...html.matchAll(/<script>([\s\S]*?)<\/script>/g)].map(
    ([, script = '']) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`,
  );
  return [
    "default-src 'none'",
    `script-src 'self' 'wasm-unsafe-eval' ${inlineScripts.join(' ')}`,
    "style-src 'self' 'unsafe-inline'",
    "img-src 'self' data: blob:",
    "font-src 'self' data:",
    "media-src 'self' data: blob:",
    "worker-src 'self' blob:",
    "connect-src 'self' data: blob: ws://127.0.0.1:* ws://localhost:*",
    "base-uri 'none'",
    "form-action 'none'",
    "frame-ancestors 'none'",
    'sandbox allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-pointer-lock',
  ].join('; ');
}

const blankDocument = '<!doctype html><title>Tolvix</title><body style="background: #1a1b26"></body>';

const missing: PageFile = { status: 404, headers: {}, body: '' };

/** Answers the page's requests from the folder of its built files. */
export class PageFiles {
  readonly #folder: string;
  readonly #icon: string | undefined;
  readonly #ahead = new Map<string, Promise<PageFile>>();

  constructor(folder: string, icon?: string) {
    this.#folder = folder;
    this.#icon = icon;
  }

  /** Reads the first document and what it names, for the browser will ask for them as soon as it is up. */
  async readAhead(url: string): Promise<void> {
    const document = this.#read(url);
    this.#ahead.set(url, document);
    const html = Buffer.from((await document).body, 'base64').toString();
    for (const [, path = ''] of html.matchAll(/(?:src|href)="([^"]+)"/g)) {
      const file = new URL(path, url).href;
      this.#ahead.set(file, this.#read(file));
    }
  }

  read(url: string): Promise<PageFile> {
    const file = this.#ahead.get(url) ?? this.#read(url);
    // A reload gets what lies there then.
    this.#ahead.delete(url);
    return file;
  }

  async #read(url: string): Promise<PageFile> {
    const { origin, pathname } = new URL(url);
    if (origin !== pageOrigin) return missing;
    if (url === blankPage) return this.#document(blankDocument);
    try {
      const path = this.#pathFor(pathname);
      if (!path) return missing;
      const body = await readFile(path);
      const type = types[extname(path)] ?? 'application/octet-stream';
      return type.startsWith('text/html') ? this.#document(body.toString()) : this.#file(type, body);
    } catch {
      return missing;
    }
  }

  #pathFor(pathname: string): string | undefined {
    if (pathname === '/favicon.ico') return this.#icon;
    const path = normalize(join(this.#folder, decodeURIComponent(pathname)));
    return path.startsWith(this.#folder + sep) && !path.includes('\0') ? path : undefined;
  }

  #document(html: string): PageFile {
    const file = this.#file('text/html; charset=utf-8', Buffer.from(html));
    return { ...file, headers: { ...file.headers, 'content-security-policy': contentSecurityPolicy(html) } };
  }

  #file(type: string, body: Buffer): PageFile {
    const headers = {
      'content-type': type,
      'cache-control': 'no-store',
      'x-content-type-options': 'nosniff',
    };
    return { status: 200, headers, body: body.toString('base64') };
  }
}
