import { createHash, createHmac, timingSafeEqual } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { FaultList } from '../control/faults';
import type { RequestLog } from '../control/requestLog';
import { decodePath, type Exchange, type Handler, HttpError, readBody } from '../http/exchange';
import { contentTypeOf, sendFile } from '../http/files';
import { blurred } from './blurred';

/** What lies here goes by the key that is its path below this folder. */
const SHIPPED_FILES = join(__dirname, 'files');
export const UPLOAD_SECONDS = 15 * 60;
/** Lists are shown for long after they were asked for. */
const OPEN_SECONDS = 6 * 60 * 60;
/** So long a signed address stays the same: players and caches know the file again. */
const SAME_ADDRESS_SECONDS = 60 * 60;
/** So much one person can store, in the memory that everybody shares. */
const MAX_BYTES_PER_PERSON = 1024 ** 3;
const PLAYED = /^(?:audio|video)\//i;
const BLURRED = 'uploads/blurred';

export interface StoredObject {
  type: string;
  etag: string;
  content: Buffer;
}

/** A file that somebody is about to send. */
interface Upload {
  key: string;
  type: string;
  maxBytes: number;
  userId: string;
}

/**
 * Keeps files by key. An object's address has exactly its key as path. Whoever knows the address of an open file can
 * use it for ever; the others open only by an address that was signed for it, and for a while.
 */
export class ObjectStore {
  readonly #signingKey: Buffer;
  readonly #objects = new Map<string, StoredObject>();
  /** By key. Kept after the file has arrived, to know whose it is. */
  readonly #uploads = new Map<string, Upload & { arrivingBytes: number }>();

  constructor(signingKey: Buffer) {
    this.#signingKey = signingKey;
    this.reset();
  }

  /** Back to the files that ship with the back end. */
  reset() {
    this.#objects.clear();
    this.#uploads.clear();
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

  /** An address to which exactly this kind of content can be PUT once, for a while. */
  uploadAddress(origin: string, upload: Upload): string {
    this.#uploads.set(upload.key, { ...upload, arrivingBytes: 0 });
    return this.#sign('PUT', origin, upload.key, upload.type, now() + UPLOAD_SECONDS);
  }

  /** Whether the file has arrived, and this user sent it. */
  hasUploadOf(userId: string, key: string): boolean {
    return this.#objects.has(key) && this.#uploads.get(key)?.userId === userId;
  }

  /** An address under which a file that isn't open to all can be had for a while. */
  signedAddress(origin: string, key: string): { url: string; expiresIn: number } {
    const hour = Math.ceil(now() / SAME_ADDRESS_SECONDS) * SAME_ADDRESS_SECONDS;
    const expires = hour + OPEN_SECONDS;
    return { url: this.#sign('GET', origin, key, '', expires), expiresIn: expires - now() };
  }

  /** A small, blurred copy of a picture, for who may not see it. It doesn't tell where the picture itself lies. */
  blurredAddress(origin: string, key: string): string {
    return `${origin}/${this.#blurredKey(key)}`;
  }

  serve(isOpenToAll: (key: string) => boolean, faults: FaultList, log: RequestLog): Handler {
    /** True when a fault has answered in place of the store. */
    const isStruck = async (operation: string, { response }: Exchange, details: object) => {
      log.add(operation, details);
      const fault = faults.take([operation]);
      if (fault && (await fault.strike(response))) return true;
      const message = fault?.error ?? fault?.refuse;
      if (message) throw new HttpError(500, message);
      return false;
    };

    return async (exchange) => {
      const { request, response, url } = exchange;
      const key = decodePath(url.pathname.slice(1));
      if (request.method === 'PUT') {
        const type = request.headers['content-type'] ?? '';
        if (await isStruck('Upload', exchange, { key, type })) return;
        this.#check('PUT', key, type, url.searchParams);
        const upload = this.#expectedUpload(key);
        const size = Number(request.headers['content-length'] ?? upload.maxBytes);
        this.#checkRoom(upload.userId, size);
        upload.arrivingBytes += size;
        try {
          const content = await readBody(request, upload.maxBytes);
          if (content.length === 0) throw new HttpError(400, 'The file is empty.');
          this.#expectedUpload(key); // another one may have been quicker
          const { etag } = this.#put(key, type, content);
          response.writeHead(200, { ETag: etag }).end();
        } finally {
          upload.arrivingBytes -= size;
        }
        return;
      }
      if (request.method !== 'GET' && request.method !== 'HEAD') throw new HttpError(405, 'GET or PUT it.');
      if (!isOpenToAll(key)) this.#check('GET', key, '', url.searchParams);
      const object = this.get(key) ?? (await this.#blur(key));
      if (!object) throw new HttpError(404, 'There is no such file.');
      const { range } = request.headers;
      if (PLAYED.test(object.type) && (await isStruck('Stream', exchange, { key, range }))) return;
      response.setHeader('Cache-Control', 'max-age=300');
      response.setHeader('X-Content-Type-Options', 'nosniff');
      // Opened by itself, a file may be a page under our own address: its scripts must not get at the app's session.
      response.setHeader('Content-Security-Policy', 'sandbox');
      sendFile(request, response, object);
    };
  }

  #expectedUpload(key: string) {
    const upload = this.#uploads.get(key);
    if (!upload || this.#objects.has(key)) throw new HttpError(403, 'This address has been used already.');
    return upload;
  }

  #checkRoom(userId: string, bytes: number) {
    let sum = bytes;
    for (const upload of this.#uploads.values()) {
      if (upload.userId !== userId) continue;
      sum += upload.arrivingBytes + (this.get(upload.key)?.content.length ?? 0);
    }
    if (sum > MAX_BYTES_PER_PERSON) throw new HttpError(413, 'You have no room left for this file.');
  }

  #put(key: string, type: string, content: Buffer): StoredObject {
    // What lies under a key is never replaced: the beginning is enough, and nobody waits while a film is read through.
    const start = content.subarray(0, 1_000_000);
    const etag = `"${createHash('md5').update(key).update(start).digest('hex')}"`;
    const object = { type, etag, content };
    this.#objects.set(key, object);
    return object;
  }

  #blurredKey(key: string): string {
    return `${BLURRED}/${this.#signature('BLUR', key, '', 0).toString('hex')}.jpg`;
  }

  /** Makes a blurred copy when it is asked for the first time. */
  async #blur(blurredKey: string): Promise<StoredObject | null> {
    if (!blurredKey.startsWith(BLURRED)) return null;
    for (const [key, { content }] of this.#objects) {
      if (this.#blurredKey(key) === blurredKey) {
        return this.#put(blurredKey, 'image/jpeg', await blurred(content));
      }
    }
    return null;
  }

  #sign(method: string, origin: string, key: string, type: string, expires: number): string {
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
    if (now() >= expires) throw new HttpError(403, 'This address has expired.');
  }

  #signature(method: string, key: string, type: string, expires: number): Buffer {
    const text = JSON.stringify([method, key, type, expires]);
    return createHmac('sha256', this.#signingKey).update(text).digest();
  }
}

const now = () => Math.floor(Date.now() / 1000);
