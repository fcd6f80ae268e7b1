const KEPT = 1000;
/** Of one request. */
const MAX_CHARACTERS = 5000;
const SECRET = /^(?:otp|idToken|.*(?:token|password|secret|cardNumber|cvc))$/i;

export interface LoggedRequest {
  operation: string;
  variables: unknown;
  at: string;
  /** The message of its first error, once it has been answered. */
  error?: string;
}

/** The operations served, oldest first. */
export class RequestLog {
  #entries: LoggedRequest[] = [];

  get entries(): readonly LoggedRequest[] {
    return this.#entries;
  }

  add(operation: string, variables: unknown): LoggedRequest {
    const entry = {
      operation: excerptOf(operation),
      variables: withoutSecrets(variables),
      at: new Date().toISOString(),
    };
    this.#entries = [...this.#entries.slice(1 - KEPT), entry];
    return entry;
  }

  clear() {
    this.#entries = [];
  }
}

/** The beginning of a text as one of its own: a mere piece of it would keep all of it in memory. */
export function excerptOf(text: string, length = MAX_CHARACTERS): string {
  const beginning = Buffer.from(text.slice(0, length)).toString();
  return text.length > length ? `${beginning}…` : beginning;
}

/** A copy without secrets, which ends where it has told enough. */
function withoutSecrets(value: unknown, room = { characters: MAX_CHARACTERS }): unknown {
  if (typeof value === 'string') {
    const text = excerptOf(value, Math.max(room.characters, 0));
    room.characters -= text.length;
    return text;
  }
  if (typeof value !== 'object' || value === null) return value;
  const kept: [string, unknown][] = [];
  for (const [name, inner] of Object.entries(value)) {
    if (room.characters <= 0) break;
    if (SECRET.test(name)) continue;
    room.characters -= name.length + 1;
    kept.push([excerptOf(name, 100), withoutSecrets(inner, room)]);
  }
  return Array.isArray(value) ? kept.map(([, inner]) => inner) : Object.fromEntries(kept);
}
