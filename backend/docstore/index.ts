import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { readJson } from '../http/exchange';
import { RequestError } from './errors';
import { answerCalls } from './http';
import { type Access, count, openListen, openWrite } from './protocol';
import { asksFor } from './query';
import { Store, type StoredDocument, type Outcome as StoredOutcome } from './store';
import { type Data, fromData, toData } from './values';
import { WebChannels } from './webchannel';

export type { Data };

/** Timers can't be set to more. */
const LONGEST_TIMER_MS = 2 ** 31 - 1;

export interface Session<User> {
  user: User;
  /** When the token runs out, in milliseconds since 1970. Listeners end with it. */
  endsAt: number;
}

/** What the app decides. As with the real service, a rule that throws denies. */
export interface Rules<User> {
  /** Whose token this is, or null to refuse it. A client that has no token asks with null. */
  authorise(token: string | null): Session<User> | null;
  /**
   * Asked before a query runs: else one that is refused would tell that there is such a document, and one that finds
   * nothing that there is none. `isFor` tells whether it finds only what has this value in the field, or in its list.
   */
  canQuery(user: User, collection: string, isFor: (field: string, value: unknown) => boolean): boolean;
  /** Asked before a document is sent; `data` is null when the client asked for an absent one. */
  canRead(user: User, path: string, data: Data | null): boolean;
  /**
   * `before` is null when the write creates the document, `after` when it deletes it. `outcome` holds what else is
   * written with it.
   */
  canWrite(user: User, path: string, before: Data | null, after: Data | null, outcome: Outcome): boolean;
  /** Told which documents a client has written. What it changes itself, listeners see together with that. */
  onWritten?(paths: string[]): void;
  /** Why a new listener or a write shall fail though it is allowed, as people order to try the app. Asked with a collection's last name. */
  faultOf?(call: 'Listen' | 'Write', collection: string): string | null;
}

/** All documents as they will be after a write. */
export type Outcome = Pick<DocumentStore, 'get' | 'query'>;

/** The documents as the server's own code uses them, free of the rules. Listeners see what it changes. */
export interface DocumentStore {
  get(path: string): Data | null;
  query(collection: string, matches?: (data: Data) => boolean): { path: string; data: Data }[];
  set(path: string, data: Data): void;
  /** Several by path, in one step: a listener never sees some of them only. */
  setAll(documents: Record<string, Data>): void;
  /** Listeners hear of everything that `change` does at once. */
  inOneStep(change: () => void): void;
  delete(path: string): void;
  /** Forgets every document, as listeners see. */
  clear(): void;
  /** Serves clients, on a free port for 0. Resolves with the port. */
  start(port: number, host?: string): Promise<number>;
  /** Stops serving clients. The documents stay, for `start` to serve them again. */
  stop(): Promise<void>;
}

export function createDocumentStore<User>(rules: Rules<User>): DocumentStore {
  const store = new Store();
  const listening = new Map<User, Access['listening']>();

  const sessionOf = (authorization: string | undefined) =>
    rules.authorise(authorization?.replace(/^Bearer /, '') ?? null);
  const accessOf = (session: Session<User> | null): Access | null => {
    if (session === null) return null;
    const { user } = session;
    const own: Access['listening'] = listening.get(user) ?? new Set();
    listening.set(user, own);
    return {
      listening: own,
      canQuery: (collection, { where }) =>
        holds(() => rules.canQuery(user, collection, (field, value) => asksFor(where, field, value))),
      canRead: (path, document) => holds(() => rules.canRead(user, path, dataOf(document))),
      canWrite: (path, before, after, outcome) =>
        holds(() => rules.canWrite(user, path, dataOf(before), dataOf(after), readerOf(outcome))),
      onWritten: (paths) => rules.onWritten?.(paths),
      refuse(call, collections) {
        for (const collection of collections) {
          const fault = rules.faultOf?.(call, collection.slice(collection.lastIndexOf('/') + 1));
          if (fault) throw new RequestError('PERMISSION_DENIED', fault);
        }
      },
    };
  };
  const channels = new WebChannels((method, authorization, client) => {
    const session = sessionOf(authorization);
    const open = method === 'Write' ? openWrite : openListen;
    const stream = open(store, accessOf(session), client);
    const remainingMs = (session?.endsAt ?? Number.POSITIVE_INFINITY) - Date.now();
    const end = setTimeout(() => client.restart(), Math.min(remainingMs, LONGEST_TIMER_MS));
    return {
      receive: (message) => stream.receive(message),
      close() {
        clearTimeout(end);
        stream.close();
      },
    };
  });
  const server = createServer(
    answerCalls({
      stream: (...call) => channels.handle(...call),
      async request(method, parent, request) {
        if (method !== 'runAggregationQuery') {
          throw new RequestError('UNIMPLEMENTED', `${method} is not supported`);
        }
        const access = accessOf(sessionOf(request.headers.authorization));
        return count(store, access, parent, await readJson(request));
      },
    }),
  );

  return {
    ...readerOf(store),
    set: (path, data) => void store.commit([{ path, fields: fromData(data) }]),
    setAll(documents) {
      store.commit(Object.entries(documents).map(([path, data]) => ({ path, fields: fromData(data) })));
    },
    inOneStep: (change) => store.inOneStep(change),
    delete: (path) => void store.commit([{ path, fields: null }]),
    clear: () => void store.commit(Array.from(store.all(), ({ path }) => ({ path, fields: null }))),

    async start(port, host = '127.0.0.1') {
      server.listen(port, host);
      await once(server, 'listening');
      return (server.address() as AddressInfo).port;
    },
    async stop() {
      const closed = once(server, 'close');
      server.close();
      await channels.stop();
      server.closeAllConnections();
      await closed;
    },
  };
}

function readerOf(documents: StoredOutcome): Outcome {
  return {
    get: (path) => dataOf(documents.get(path)),
    query(collection, matches = () => true) {
      const all = Array.from(documents.list(collection), ({ path, fields }) => ({
        path,
        data: toData(fields),
      }));
      return all.filter(({ data }) => matches(data));
    },
  };
}

function dataOf(document: StoredDocument | null): Data | null {
  return document && toData(document.fields);
}

function holds(rule: () => boolean): boolean {
  try {
    return rule();
  } catch {
    return false;
  }
}
