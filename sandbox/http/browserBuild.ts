import { readFile } from 'node:fs/promises';
import { request as httpRequest, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import { extname, join, normalize, sep } from 'node:path';
import type { Duplex } from 'node:stream';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.jpg': 'image/jpeg',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.mp4': 'video/mp4',
  '.mp3': 'audio/mpeg',
};
const COMPRESSED = /text|json|svg|ttf/;
const compress = promisify(gzip);

type StartScript = (url: URL) => string;

/** The page of the app, with the settings and the person that it opens as written into it. */
const withStart = (page: string, script: string) =>
  page.replace('<head>', `<head><script>${script}</script>`);

/** Serves the exported browser build from a folder; unknown paths get the page. */
export class BuiltApp {
  private files = new Map<string, { type: string; body: Buffer; zipped: boolean }>();

  constructor(
    private folder: string,
    private startScript: StartScript,
  ) {}

  async answer(message: IncomingMessage, response: ServerResponse, url: URL): Promise<void> {
    const path = normalize(decodeURIComponent(url.pathname));
    const file = extname(path) && !path.includes(`..${sep}`) ? await this.load(path) : undefined;
    if (file) {
      response.writeHead(200, {
        'content-type': file.type,
        // Names carry a hash of the content.
        'cache-control': 'public, max-age=31536000, immutable',
        ...(file.zipped && { 'content-encoding': 'gzip' }),
      });
      return void response.end(file.body);
    }
    if (extname(path)) return void response.writeHead(404).end();
    const page = await readFile(join(this.folder, 'index.html'), 'utf8').catch(() => undefined);
    if (!page) {
      response.writeHead(503, { 'content-type': 'text/plain' });
      return void response.end('The browser build is missing. "npm start" makes it.\n');
    }
    response.writeHead(200, { 'content-type': TYPES['.html'], 'cache-control': 'no-store' });
    response.end(withStart(page, this.startScript(url)));
  }

  private async load(path: string) {
    const known = this.files.get(path);
    if (known) return known;
    const content = await readFile(join(this.folder, path)).catch(() => undefined);
    if (!content) return undefined;
    const type = TYPES[extname(path)] ?? 'application/octet-stream';
    const zipped = COMPRESSED.test(type);
    const file = { type, zipped, body: zipped ? await compress(content) : content };
    this.files.set(path, file);
    return file;
  }

  upgrade(_message: IncomingMessage, socket: Duplex): void {
    socket.destroy();
  }
}

/** Passes everything on to Metro, whose page is the app as it is being written. */
export class LiveApp {
  constructor(
    private port: number,
    private startScript: StartScript,
  ) {}

  answer(message: IncomingMessage, response: ServerResponse, url: URL): void {
    const isPage = message.method === 'GET' && !extname(url.pathname);
    const headers = { ...message.headers, 'accept-encoding': 'identity' };
    const target = { port: this.port, path: message.url, method: message.method, headers };
    const outgoing = httpRequest(target, (answer) => {
      if (!isPage || !answer.headers['content-type']?.includes('html')) {
        response.writeHead(answer.statusCode ?? 502, answer.headers);
        return void answer.pipe(response);
      }
      const chunks: Buffer[] = [];
      answer.on('data', (chunk: Buffer) => chunks.push(chunk));
      answer.on('end', () => {
        response.writeHead(200, { 'content-type': TYPES['.html'], 'cache-control': 'no-store' });
        response.end(withStart(Buffer.concat(chunks).toString(), this.startScript(url)));
      });
    });
    outgoing.on('error', () => response.writeHead(502).end('Metro does not answer yet.\n'));
    message.pipe(outgoing);
  }

  /** Fast refresh talks over a socket of its own. */
  upgrade(message: IncomingMessage, socket: Duplex): void {
    const metro = connect(this.port, '127.0.0.1', () => {
      const headers = Object.entries(message.headers).map(([name, value]) => `${name}: ${value}`);
      metro.write([`GET ${message.url} HTTP/1.1`, ...headers, '', ''].join('\r\n'));
      socket.pipe(metro).pipe(socket);
    });
    metro.on('error', () => socket.destroy());
    socket.on('error', () => metro.destroy());
  }
}
