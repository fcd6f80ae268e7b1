import { RequestError } from './errors';
import {
  type Fields,
  fromPlain,
  getField,
  identityOf,
  timestamp,
  toPlain,
  type Value,
  withField,
} from './values';

/** Never changed in place: a write puts a new one in its stead, so identity tells whether it changed. */
export interface StoredDocument {
  readonly path: string;
  readonly fields: Fields;
  readonly createTime: string;
  readonly updateTime: string;
}

export interface Write {
  path: string;
  /** The new content, or null to delete the document. */
  fields: Fields | null;
  /** Changes only these fields, taking away those the content lacks. Without it everything is replaced. */
  mask?: string[][];
  transforms?: Transform[];
  mustExist?: boolean;
}

/** A change that depends on the field's present value or on the server's clock. */
export type Transform = { field: string[] } & (
  | { setToServerValue: 'REQUEST_TIME' }
  | { increment: Value }
  | { appendMissingElements: { values?: Value[] } }
  | { removeAllFromArray: { values?: Value[] } }
);

/** The documents as they will be once all writes of a commit are applied. */
export interface Outcome {
  get(path: string): StoredDocument | null;
  list(collection: string): Iterable<StoredDocument>;
}

export type Check = (
  path: string,
  before: StoredDocument | null,
  after: StoredDocument | null,
  outcome: Outcome,
) => boolean;
type Listener = (paths: readonly string[], time: string) => void;

export class Store {
  readonly #collections = new Map<string, Map<string, StoredDocument>>();
  readonly #listeners = new Set<Listener>();
  /** What has changed in a step that isn't over. */
  #untold: Set<string> | null = null;
  #clock = 0;

  /** Later than every time given out before: clients refuse snapshots and documents that go back in time. */
  now(): string {
    this.#clock = Math.max(Date.now() * 1000, this.#clock + 1);
    return timestamp(this.#clock);
  }

  get(path: string): StoredDocument | null {
    return this.#collections.get(collectionOf(path))?.get(path) ?? null;
  }

  list(collection: string): Iterable<StoredDocument> {
    return this.#collections.get(collection)?.values() ?? [];
  }

  *all(): Iterable<StoredDocument> {
    for (const collection of this.#collections.values()) yield* collection.values();
  }

  /** Applies all the writes or, when one of them fails or is not allowed, none. */
  commit(writes: Write[], isAllowed: Check = () => true): { time: string; results: Value[][] } {
    const time = this.now();
    const changed = new Map<string, StoredDocument | null>();
    const outcome = this.#outcomeOf(changed);
    const steps = writes.map((write) => {
      const before = outcome.get(write.path);
      const { after, transformed } = apply(write, before, time);
      changed.set(write.path, after);
      return { write, before, after, transformed };
    });
    for (const { write, before, after } of steps) {
      // First of all: others shan't learn from the answer whether there is such a document.
      if (!isAllowed(write.path, before, after, outcome)) {
        throw new RequestError('PERMISSION_DENIED', `Writing ${write.path} is not allowed`);
      }
      if (write.mustExist && !before) {
        throw new RequestError('NOT_FOUND', `No document to update: ${write.path}`);
      }
    }

    for (const [path, document] of changed) this.#put(path, document);
    this.#tell([...changed.keys()], time);
    return { time, results: steps.map(({ transformed }) => transformed) };
  }

  /** Listeners hear of all that this commits in one step. */
  inOneStep<Result>(commit: () => Result): Result {
    const untold = new Set<string>();
    this.#untold = untold;
    try {
      return commit();
    } finally {
      this.#untold = null;
      this.#tell([...untold], this.now());
    }
  }

  /** Calls the listener after each commit, with the paths of the documents it touched. Returns how to stop that. */
  subscribe(listener: Listener): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }

  #tell(paths: string[], time: string) {
    if (this.#untold) for (const path of paths) this.#untold.add(path);
    else for (const listener of this.#listeners) listener(paths, time);
  }

  #outcomeOf(changed: ReadonlyMap<string, StoredDocument | null>): Outcome {
    const get = (path: string) => {
      const document = changed.get(path);
      return document === undefined ? this.get(path) : document;
    };
    return {
      get,
      list: (collection) => {
        const added = [...changed.keys()].filter((path) => collectionOf(path) === collection);
        const paths = new Set([...Array.from(this.list(collection), ({ path }) => path), ...added]);
        return Array.from(paths, get).filter((document) => document !== null);
      },
    };
  }

  #put(path: string, document: StoredDocument | null) {
    const name = collectionOf(path);
    const collection = this.#collections.get(name) ?? new Map<string, StoredDocument>();
    this.#collections.set(name, collection);
    if (document) collection.set(path, document);
    else collection.delete(path);
  }
}

export function collectionOf(path: string): string {
  return path.slice(0, path.lastIndexOf('/'));
}

function apply(write: Write, before: StoredDocument | null, time: string) {
  if (!write.fields) return { after: null, transformed: [] };
  let fields = write.fields;
  if (write.mask) {
    fields = before?.fields ?? {};
    for (const path of write.mask) fields = withField(fields, path, getField(write.fields, path));
  }
  const transformed = (write.transforms ?? []).map((transform) => {
    const value = transformValue(getField(fields, transform.field), transform, time);
    fields = withField(fields, transform.field, value);
    return value;
  });
  const after = { path: write.path, fields, createTime: before?.createTime ?? time, updateTime: time };
  return { after, transformed };
}

function transformValue(old: Value | undefined, transform: Transform, time: string): Value {
  if ('setToServerValue' in transform) return { timestampValue: time };
  if ('increment' in transform) {
    const base = old && ('integerValue' in old || 'doubleValue' in old) ? Number(toPlain(old)) : 0;
    return fromPlain(base + Number(toPlain(transform.increment)));
  }
  const values = old && 'arrayValue' in old ? (old.arrayValue.values ?? []) : [];
  if ('appendMissingElements' in transform) {
    const known = new Set(values.map(identityOf));
    const isNew = (value: Value) => known.size < known.add(identityOf(value)).size;
    return {
      arrayValue: { values: [...values, ...(transform.appendMissingElements.values ?? []).filter(isNew)] },
    };
  }
  if ('removeAllFromArray' in transform) {
    const removed = new Set((transform.removeAllFromArray.values ?? []).map(identityOf));
    return { arrayValue: { values: values.filter((value) => !removed.has(identityOf(value))) } };
  }
  throw new RequestError('UNIMPLEMENTED', 'This field transform is not supported');
}
