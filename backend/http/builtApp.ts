import { existsSync, readFileSync, statSync } from 'node:fs';
import { join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { Handler } from './exchange';
import { contentTypeOf } from './files';

/** The bundler names these files after their content, so a browser may keep them for ever. */
const HASHED = /^\/(?:_expo|assets)\//;
const COMPRESSIBLE = /^(?:text\/|image\/svg|font\/[ot]tf|application\/(?:json|wasm))/;

interface PreparedFile {
  changedAt: number;
  plain: Buffer;
  br?: Promise<Buffer>;
  gzip?: Promise<Buffer>;
}

/**
 * Serves the built browser app: a file where there is one, and for any other path the page itself, which shows
 * the route. The page gets its settings here, so one build serves any back end.
 */
export function serveBuiltApp(folder: string, settingsFor: (url: URL) => object): Handler {
  const prepared = new Map<string, PreparedFile>();

  const prepare = (path: string): PreparedFile => {
    const changedAt = statSync(path).mtimeMs;
    const known = prepared.get(path);
    if (known?.changedAt === changedAt) return known;
    const file = { changedAt, plain: readFileSync(path) };
    prepared.set(path, file);
    return file;
  };

  return async ({ request, response, url }) => {
    if (request.method !== 'GET' && request.method !== 'HEAD') {
      response.writeHead(405, { Allow: 'GET, HEAD' }).end();
      return;
    }
    const path = fileAt(folder, url.pathname);
    if (!path && HASHED.test(url.pathname)) {
      response.writeHead(404).end('This file belongs to another build of the app.');
      return;
    }
    if (!path || path === join(folder, 'index.html')) {
      const page = join(folder, 'index.html');
      const html = existsSync(page) ? readFileSync(page, 'utf8') : NOT_BUILT;
      response.writeHead(200, { 'Content-Type': contentTypeOf(page), 'Cache-Control': 'no-cache' });
      response.end(withSettings(html, settingsFor(url)));
      return;
    }

    const file = prepare(path);
    const type = contentTypeOf(path);
    response.setHeader('Content-Type', type);
    response.setHeader('Vary', 'Accept-Encoding');
    response.setHeader(
      'Cache-Control',
      HASHED.test(url.pathname) ? 'public, max-age=31536000, immutable' : 'no-cache',
    );
    const encoding = COMPRESSIBLE.test(type) ? bestEncoding(request.headers['accept-encoding']) : null;
    if (encoding) response.setHeader('Content-Encoding', encoding);
    const content = encoding ? await compressed(file, encoding) : file.plain;
    response.setHeader('Content-Length', content.length);
    response.end(request.method === 'HEAD' ? undefined : content);
  };
}

const NOT_BUILT = `<!doctype html><title>Tolvenrik</title>
<p>The browser app isn't built yet: <code>npm start</code> builds it.</p>`;

function fileAt(folder: string, pathname: string): string | null {
  let name: string;
  try {
    name = normalize(decodeURIComponent(pathname));
  } catch {
    return null;
  }
  const path = join(folder, name);
  return !name.includes('\0') && statSync(path, { throwIfNoEntry: false })?.isFile() ? path : null;
}

/** The page with what the app must know about its back end. */
export function withSettings(html: string, settings: object): string {
  // A "<" could end the script too early.
  const json = JSON.stringify(settings).replaceAll('<', '\\u003c');
  const script = `<script>globalThis.__TOLVENRIK_SETTINGS__ = ${json};</script>`;
  return html.includes('<head>') ? html.replace('<head>', () => `<head>${script}`) : script + html;
}

function bestEncoding(accepted = ''): 'br' | 'gzip' | null {
  if (/\bbr\b/.test(accepted)) return 'br';
  return /\bgzip\b/.test(accepted) ? 'gzip' : null;
}

/** Each file is compressed once. A promise is kept, so that two requests at once don't do it twice. */
function compressed(file: PreparedFile, encoding: 'br' | 'gzip'): Promise<Buffer> {
  file[encoding] ??=
    encoding === 'gzip'
      ? promisify(gzip)(file.plain)
      : promisify(brotliCompress)(file.plain, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } });
  return file[encoding];
}
