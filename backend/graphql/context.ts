import type { User } from '../accounts/records';
import type { SessionTokens } from '../accounts/sessionTokens';
import type { Database } from '../database';
import type { DocumentStore } from '../docstore';
import type { ObjectStore } from '../media/objectStore';

/** What a resolver works with. */
export interface RequestContext {
  readonly database: Database;
  readonly documents: DocumentStore;
  readonly objects: ObjectStore;
  readonly tokens: SessionTokens;
  /** Where this client reaches us: the beginning of the addresses of media. */
  readonly origin: string;
  /** The machine that the request comes from: all that is known of somebody without a session. */
  readonly clientAddress: string;
  /**
   * Whose access token came with the request; nothing else in it says who is asking. Reading this without a
   * session is refused as such.
   */
  readonly viewer: User;
  /** The profile that the app says it is used as. Anybody can claim that: ask `requireSessionProfile`. */
  readonly sessionProfileId?: string;
}
