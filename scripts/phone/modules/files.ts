/*
 * Gives the app files, directories, uploads and downloads on a real disk. Files and directories
 * keep only an address, which `handset.disk` turns into a path at each use, so what they tell
 * follows the disk's present state. Files of others have a second record under their address,
 * which supplies type and size. `fileAnswers` hands out the classes beside plain constants, and
 * network traffic runs through the app's connections.
 */
import { copyFileSync, existsSync, mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { type Answers, SharedObject } from '../exposed';
import type { RunningApp } from '../runningApp';

/** Files of the app and of others, as expo-file-system's FileSystemFile.kt. */
export class FileSystemFile extends SharedObject {
  readonly #address: string;

  constructor(app: RunningApp, address: string) {
    super(app);
    // The address is also the key into `foreignFiles`, so a closing slash goes: "a/b.txt/" is
    // looked up as "a/b.txt".
    this.#address = address.replace(/\/$/, '');
  }

  get uri(): string {
    return this.#address;
  }

  get exists(): boolean {
    // Undefined for a file without such a record, which passes the test against null, so there the
    // disk alone decides.
    const foreign = this.app.handset.disk.foreignFiles.get(this.#address);
    // A document without a type doesn't count as a file.
    return isFile(this.#path) && foreign?.type !== null;
  }

  get size(): number | null {
    if (!isFile(this.#path)) return null;
    const foreign = this.app.handset.disk.foreignFiles.get(this.#address);
    return foreign ? foreign.size : statSync(this.#path).size;
  }

  get type(): string | null {
    return this.app.handset.disk.foreignFiles.get(this.#address)?.type ?? null;
  }

  validatePath(): void {}

  create(): void {
    writeFileSync(this.#path, '');
  }

  write(content: string | Uint8Array): void {
    writeFileSync(this.#path, content);
  }

  async copy(target: { uri: string }, { overwrite = false } = {}): Promise<void> {
    const path = this.app.handset.disk.pathOf(target.uri);
    if (!isFile(this.#path)) throw new Error('Source does not exist');
    if (isFile(path) && !overwrite) throw new Error('Destination already exists');
    copyFileSync(this.#path, path);
  }

  async move(target: { uri: string }): Promise<void> {
    // Without `overwrite` this throws if the target exists, and then the source isn't deleted.
    await this.copy(target);
    this.delete();
  }

  delete(): void {
    rmSync(this.#path);
  }

  async text(): Promise<string> {
    return readFileSync(this.#path, 'utf8');
  }

  async bytes(): Promise<Uint8Array> {
    return readFileSync(this.#path);
  }

  get #path(): string {
    return this.app.handset.disk.pathOf(this.#address);
  }
}

export class FileSystemDirectory extends SharedObject {
  readonly #address: string;

  constructor(app: RunningApp, address: string) {
    super(app);
    this.#address = address;
  }

  get uri(): string {
    return this.#address;
  }

  get exists(): boolean {
    return existsSync(this.app.handset.disk.pathOf(this.#address));
  }

  validatePath(): void {}

  create(): void {
    mkdirSync(this.app.handset.disk.pathOf(this.#address), { recursive: true });
  }
}

interface UploadOptions {
  httpMethod: string;
  headers?: Record<string, string>;
}

export class FileSystemUploadTask extends SharedObject {
  readonly #end = new AbortController();

  async start(url: string, file: { uri: string }, { httpMethod, headers }: UploadOptions): Promise<object> {
    const body = readFileSync(this.app.handset.disk.pathOf(file.uri));
    const request = {
      url,
      method: httpMethod,
      headers: { ...headers, 'Content-Length': String(body.length) },
      body,
    };
    const answer = await this.app.connections.send(request, {}, this.#end.signal);
    // Told once, after the answer: a file of 2048 bytes gives a single event with 2048 of 2048. If
    // sending fails, none comes.
    this.emit('progress', { bytesSent: body.length, totalBytes: body.length });
    return {
      status: answer.status,
      headers: plainHeaders(answer.headers),
      body: answer.body.toString('utf8'),
    };
  }

  cancel(): void {
    // A controller can't be reset, so a task cancelled before `start` passes on a signal that is
    // already aborted.
    this.#end.abort();
  }
}

export const fileAnswers = ({ handset, connections }: RunningApp): Answers => ({
  cacheDirectory: handset.disk.cache,
  documentDirectory: handset.disk.documents,
  bundleDirectory: 'asset://',
  FileSystemFile,
  FileSystemDirectory,
  FileSystemUploadTask,
  downloadFileAsync: async (url: string, target: { uri: string }) => {
    const { status, body } = await connections.send({ url });
    // Checked before writing, so a refused download leaves the target as it was.
    if (status >= 300) throw new Error(`Unable to download a file: response has status ${status}`);
    writeFileSync(handset.disk.pathOf(target.uri), body);
    return target.uri;
  },
});

/**
 * For a missing path `statSync` gives undefined instead of throwing, which ends as false; a
 * directory is false too.
 */
const isFile = (path: string): boolean => statSync(path, { throwIfNoEntry: false })?.isFile() ?? false;

/**
 * `String` joins a list of values: ['a', 'b'] becomes "a,b".
 */
const plainHeaders = (headers: object): Record<string, string> =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name, String(value)]));
