const KEPT = 1000;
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
    const entry = { operation, variables: withoutSecrets(variables), at: new Date().toISOString() };
    this.#entries = [...this.#entries.slice(1 - KEPT), entry];
    return entry;
  }

  clear() {
    this.#entries = [];
  }
}

function withoutSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (typeof value !== 'object' || value === null) return value;
  const open = Object.entries(value).filter(([name]) => !SECRET.test(name));
  return Object.fromEntries(open.map(([name, inner]) => [name, withoutSecrets(inner)]));
}
