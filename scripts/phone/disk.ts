import { copyFileSync, mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';

const APP_FOLDER = 'file:///data/user/0/com.tolvenrik.app/';

/** A file of another app, such as one that a picker offers. */
export interface ForeignFile {
  path: string;
  name: string;
  /** Providers may know neither. */
  type: string | null;
  size: number | null;
}

/** What is stored on the phone: a folder of this machine holds it. */
export class Disk {
  readonly cache = `${APP_FOLDER}cache/`;
  readonly documents = `${APP_FOLDER}files/`;
  readonly foreignFiles = new Map<string, ForeignFile>();
  readonly #folder = mkdtempSync(join(tmpdir(), 'phone-'));

  constructor() {
    for (const address of [this.cache, this.documents]) mkdirSync(this.pathOf(address), { recursive: true });
  }

  /** Where this address lies on this machine. */
  pathOf(address: string): string {
    const foreign = this.foreignFiles.get(address);
    if (foreign) return foreign.path;
    if (!address.startsWith(APP_FOLDER)) return join(this.#folder, 'elsewhere', encodeURIComponent(address));
    return join(this.#folder, decodeURIComponent(address.slice(APP_FOLDER.length)));
  }

  newFile(folder: string, ending: string): string {
    const address = `${this.cache}${folder}/${crypto.randomUUID()}${ending}`;
    mkdirSync(dirname(this.pathOf(address)), { recursive: true });
    return address;
  }

  copy(address: string, folder: string, ending: string): string {
    const copy = this.newFile(folder, ending);
    copyFileSync(this.pathOf(address), this.pathOf(copy));
    return copy;
  }

  end(): void {
    rmSync(this.#folder, { recursive: true, force: true });
  }
}
