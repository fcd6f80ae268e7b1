import { createHash, createHmac, timingSafeEqual } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { FaultList } from '../control/faults';
import { type Handler, HttpError, readBody } from '../http/exchange';
import { contentTypeOf, sendFile } from '../http/files';

/** What lies here goes by the key that is its path below this folder. */
const SHIPPED_FILES = join(__dirname, 'files');
const MAX_BYTES = 300_000_000;
export const UPLOAD_SECONDS = 15 * 60;

export interface StoredObject {
  type: string;
  etag: string;
  content: Buffer;
}

/**
 * Keeps files by key. An object's address has exactly its key as path. Whoever knows the address of a picture or an
 * attachment ("uploads/…") can open it; songs and videos ("media/…") open only by an address that was signed for it.
 */
export class ObjectStore {
  readonly #signingKey: Buffer;
  readonly #objects = new Map<string, StoredObject>();

  constructor(signingKey: Buffer) {
    this.#signingKey = signingKey;
    this.reset();
  }

  /** Back to the files that ship with the back end. */
  reset() {
    this.#objects.clear();
    for (const file of readdirSync(SHIPPED_FILES, { recursive: true, withFileTypes: true })) {
      if (!file.isFile()) continue;
      const path = join(file.parentPath, file.name);
      const key = path.slice(SHIPPED_FILES.length + 1).replaceAll('\\', '/');
      this.#put(key, contentTypeOf(key), readFileSync(path));
    }
  }

  get(key: string): StoredObject | null {
    return this.#objects.get(key) ?? null;
  }

  /** An address to which exactly this kind of content can be PUT for a while. */
  uploadAddress(origin: string, key: string, type: string): string {
    return this.#sign('PUT', origin, key, type);
  }

  /** An address under which a song or a video can be played for a while. */
  playAddress(origin: string, key: string): { url: string; expiresAt: string } {
    const url = this.#sign('GET', origin, key, '');
    const expires = Number(new URL(url).searchParams.get('expires'));
    return { url, expiresAt: new Date(expires * 1000).toISOString() };
  }

  serve(faults: FaultList): Handler {
    return async ({ request, response, url }) => {
      const key = decodeURIComponent(url.pathname.slice(1));
      if (request.method === 'PUT') {
        const fault = faults.take(['Upload']);
        if (fault && (await fault.strike(response))) return;
        if (fault) throw new HttpError(500, fault.error ?? fault.refuse ?? 'Something went wrong.');
        const type = request.headers['content-type'] ?? '';
        this.#check('PUT', key, type, url.searchParams);
        const { etag } = this.#put(key, type, await readBody(request, MAX_BYTES));
        response.writeHead(200, { ETag: etag }).end();
        return;
      }
      if (request.method !== 'GET' && request.method !== 'HEAD') throw new HttpError(405, 'GET or PUT it.');
      if (!key.startsWith('uploads/')) this.#check('GET', key, '', url.searchParams);
      const object = this.get(key);
      if (!object) throw new HttpError(404, 'There is no such file.');
      response.setHeader('Cache-Control', 'max-age=300');
      response.setHeader('X-Content-Type-Options', 'nosniff');
      sendFile(request, response, object);
    };
  }

  #put(key: string, type: string, content: Buffer): StoredObject {
    const etag = `"${createHash('md5').update(content).digest('hex')}"`;
    const object = { type, etag, content };
    this.#objects.set(key, object);
    return object;
  }

  #sign(method: string, origin: string, key: string, type: string): string {
    const expires = Math.floor(Date.now() / 1000) + UPLOAD_SECONDS;
    const signature = this.#signature(method, key, type, expires).toString('base64url');
    return `${origin}/${encodeURI(key)}?expires=${expires}&signature=${signature}`;
  }

  #check(method: string, key: string, type: string, query: URLSearchParams) {
    const expires = Number(query.get('expires'));
    const given = Buffer.from(query.get('signature') ?? '', 'base64url');
    const expected = this.#signature(method, key, type, expires);
    if (given.length !== expected.length || !timingSafeEqual(given, expected)) {
      throw new HttpError(403, 'This address was not signed for this.');
    }
    if (Date.now() >= expires * 1000) throw new HttpError(403, 'This address has expired.');
  }

  #signature(method: string, key: string, type: string, expires: number): Buffer {
    const text = JSON.stringify([method, key, type, expires]);
    return createHmac('sha256', this.#signingKey).update(text).digest();
  }
}
