/*
 * Serves the pages and actions under "/dev". A request must first pass the checks of its host name
 * and origin; then its exact path picks a page for GET or an action for POST, and an action's
 * result goes back as JSON. Signing in by page and by action both go through accountAt, which
 * turns a typed address into a user. Errors leave as HttpError, thrown from wherever the problem
 * shows.
 */
import { isIP } from 'node:net';
import type { Role } from '../accounts/records';
import type { SessionTokens } from '../accounts/sessionTokens';
import { accountFor, normalizeEmail, openSession } from '../accounts/signIn';
import type { Database } from '../database';
import type { Data, DocumentStore } from '../docstore';
import { type Exchange, type Handler, HttpError, readJson, sendJson, sendPage } from '../http/exchange';
import { NEXT_STATUSES } from '../payouts/records';
import type { FaultList } from './faults';
import { controlPage } from './page';
import { listPeople, onboardingStepOf } from './people';
import type { RequestLog } from './requestLog';
import { signInPage } from './signInPage';

interface ControlRoomOptions {
  /**
   * A function, because it is asked again for each request: a database put in place of the old one
   * is used from the next request on.
   */
  database(): Database;
  documents: DocumentStore;
  tokens: SessionTokens;
  faults: FaultList;
  log: RequestLog;
  /** Back to the seed. */
  reset(): void;
}

type Body = Record<string, unknown>;

/** Lets people and tests look behind the scenes, and pull the strings there. */
export function serveControlRoom(options: ControlRoomOptions): Handler {
  // Taken once, when the handler is made. A reset has to change these objects in place, or the
  // control room would go on using the old ones.
  const { documents, tokens, faults, log, reset } = options;

  const pages: Record<string, (exchange: Exchange, database: Database) => void> = {
    '/dev': ({ response }, database) => sendPage(response, controlPage({ database, faults, log }).source),
    '/dev/people': ({ response }, database) => sendJson(response, listPeople(database)),
    '/dev/requests': ({ response }) => sendJson(response, log.entries),
    '/dev/support': ({ response }, { supportMessages }) => sendJson(response, [...supportMessages]),
    '/dev/mail'({ response, url }, { mails }) {
      const to = url.searchParams.get('to')?.trim().toLowerCase();
      sendJson(
        response,
        mails.filter((mail) => !to || mail.to === to),
      );
    },
    '/dev/sign-in'({ response, url }, database) {
      // No role is passed on, so an unknown address ends in a 404 here and never creates an
      // account.
      const user = accountAt(database, url.searchParams.get('email'));
      const page = signInPage(openSession(database, tokens, user), onboardingStepOf(database, user));
      sendPage(response, page.source);
    },
  };

  // What an action returns becomes the answer; one that returns nothing is answered with an empty
  // object.
  const actions: Record<string, (body: Body, database: Database) => unknown> = {
    '/dev/session'({ email, role, lifetimeSeconds }, database) {
      if (lifetimeSeconds !== undefined && typeof lifetimeSeconds !== 'number') {
        throw new HttpError(400, '"lifetimeSeconds" must be a number.');
      }
      return openSession(database, tokens, accountAt(database, email, role), lifetimeSeconds);
    },
    '/dev/faults': (order) => faults.add(order),
    '/dev/documents'({ path, data }) {
      // Collections and documents alternate in a path, so a document has an even number of names:
      // "chats/1" has two and passes, "chats" has one and is refused. A doubled slash leaves an
      // empty name, which is refused too.
      const names = String(path).split('/');
      if (names.length % 2 !== 0 || names.includes('') || typeof data !== 'object' || data === null) {
        throw new HttpError(400, 'Give the "path" of a document, such as "chats/1", and its "data".');
      }
      documents.set(names.join('/'), withTimes(data) as Data);
    },
    '/dev/approve'({ profileId }, { profiles }) {
      const profile = profiles.get(String(profileId));
      if (!profile) throw new HttpError(404, 'There is no such profile.');
      profile.isApproved = true;
    },
    '/dev/payouts'({ id, status }, { payoutRequests }) {
      const request = payoutRequests.get(String(id));
      // An unknown id, an unknown status and a step that may not follow the present one all leave
      // this undefined, and share one error.
      const next = request && NEXT_STATUSES[request.status].find((possible) => possible === status);
      if (!next) throw new HttpError(400, "There is no such payout, or it can't go on this way.");
      request.status = next;
    },
    '/dev/reset': reset,
  };

  return async (exchange) => {
    const { request, response, url } = exchange;
    // Callers that aren't browsers send no such header and count as "none", which browsers send
    // for an address typed by hand.
    const { origin, 'sec-fetch-site': cameFrom = 'none' } = request.headers;
    // A web site can make its own host name lead here, and would pass for our page under it.
    if (url.hostname !== 'localhost' && !isIP(url.hostname.replace(/^\[|\]$/g, ''))) {
      // IPv6 addresses get past this as well: "[::1]" loses its brackets before isIP looks at it.
      throw new HttpError(403, 'Open the control room at localhost, or at the number of this machine.');
    }
    // A link on another page brings no origin.
    const isFromOtherPage = cameFrom !== 'none' && cameFrom !== 'same-origin';
    // The port counts too: a page from localhost:3000 is refused at localhost:4000. The slashes
    // keep out longer host names that merely end the same way.
    if (isFromOtherPage || (origin && !origin.endsWith(`//${url.host}`))) {
      throw new HttpError(403, 'Only its own page may use the control room.');
    }
    const show = pages[url.pathname];
    const act = actions[url.pathname];
    if (show && request.method === 'GET') show(exchange, options.database());
    else if (act && request.method === 'POST') {
      // The database is asked for only after the body has arrived, so a reset in the meantime is
      // taken into account.
      sendJson(response, act(await readJson(request), options.database()) ?? {});
    } else throw new HttpError(404, 'The control room has no such door.');
  };
}

/** An address that nobody has yet becomes a new account when a role comes with it, as at a first sign-in. */
function accountAt(database: Database, typed: unknown, role?: unknown) {
  const email = normalizeEmail(String(typed));
  const user = database.users.find((known) => known.email === email);
  // A valid role goes to accountFor whether or not the address is known. A wrong role is refused
  // before a missing address is.
  if (isRole(role)) return accountFor(database, email, role);
  if (role !== undefined) throw new HttpError(400, 'The "role" must be fan, artist or brand.');
  if (!user) {
    const known = Array.from(database.users, (other) => other.email).join(', ');
    throw new HttpError(404, `Nobody has the address ${email}. There are ${known}.`);
  }
  return user;
}

function isRole(role: unknown): role is Role {
  return role === 'fan' || role === 'artist' || role === 'brand';
}

/** JSON has no times: {"time": "2026-12-24T18:00:00Z"} stands for one, and {"time": "now"} too. */
function withTimes(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withTimes);
  if (typeof value !== 'object' || value === null) return value;
  const entries = Object.entries(value);
  const [only] = entries;
  // Only an object with "time" as its single key, holding a string, is a time. With a second key
  // beside it, it stays an ordinary object.
  if (only && entries.length === 1 && only[0] === 'time' && typeof only[1] === 'string') {
    return only[1] === 'now' ? new Date() : new Date(only[1]);
  }
  return Object.fromEntries(entries.map(([name, inner]) => [name, withTimes(inner)]));
}
