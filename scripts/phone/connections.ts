import { type IncomingHttpHeaders, request } from 'node:http';
import type { Handset } from './handset';
import { isSentOnce } from './kotlin';

export interface Request {
  url: string;
  method?: string;
  headers?: Record<string, string>;
  body?: Uint8Array | string;
}

export interface Answer {
  status: number;
  headers: IncomingHttpHeaders;
  body: Buffer;
}

/** What hears an answer while it comes. */
interface Listeners {
  onHead?: (status: number, headers: IncomingHttpHeaders) => void;
  onData?: (part: Buffer) => void;
}

interface OpenRequest {
  url: string;
  break: (reason: string) => void;
}

/** An answer that stays open, as the document database's do, isn't waited for. */
const STAYS_OPEN = /\/Listen\/|\/Write\//;

/**
 * The app's way to the network: all that it asks for goes through here, and breaks with the connection. As OkHttp does, it
 * sends a request once more by itself when the connection breaks before an answer has begun, unless our own code forbids it.
 */
export class Connections {
  #hasEnded = false;
  readonly #open = new Set<OpenRequest>();

  constructor(private readonly handset: Handset) {}

  /** Is an answer on its way? */
  get isBusy(): boolean {
    return [...this.#open].some(({ url }) => !STAYS_OPEN.test(url));
  }

  async send(request: Request, { onHead, onData }: Listeners = {}, signal?: AbortSignal): Promise<Answer> {
    let hasBegun = false;
    const listeners: Listeners = {
      onHead(status, headers) {
        hasBegun = true;
        onHead?.(status, headers);
      },
      onData,
    };
    try {
      return await this.#sendOnce(request, listeners, signal);
    } catch (error) {
      if (hasBegun || signal?.aborted || (request.body && isSentOnce())) throw error;
      return this.#sendOnce(request, listeners, signal);
    }
  }

  #sendOnce(
    { url, method = 'GET', headers, body }: Request,
    { onHead, onData }: Listeners,
    signal?: AbortSignal,
  ): Promise<Answer> {
    if (this.#hasEnded) return new Promise(() => {});
    if (!this.handset.isOnline) return Promise.reject(new Error('Unable to resolve host'));

    return new Promise((resolve, reject) => {
      // Each has a connection of its own: one that is kept may end just when it is used again.
      const sent = request(url, { method, headers, agent: false }, (answer) => {
        onHead?.(answer.statusCode ?? 0, answer.headers);
        const parts: Buffer[] = [];
        answer.on('data', (part: Buffer) => {
          parts.push(part);
          onData?.(part);
        });
        answer.on('end', () =>
          resolve({ status: answer.statusCode ?? 0, headers: answer.headers, body: Buffer.concat(parts) }),
        );
        answer.on('error', reject);
      });
      const open: OpenRequest = {
        url,
        break(reason) {
          reject(new Error(reason));
          sent.destroy();
        },
      };
      this.#open.add(open);
      signal?.addEventListener('abort', () => open.break('Aborted'));
      sent.on('close', () => this.#open.delete(open));
      sent.on('error', reject);
      sent.end(body);
    });
  }

  /** What is open breaks, as Android closes the sockets when the connection goes. */
  break(): void {
    for (const open of this.#open) open.break('Software caused connection abort');
  }

  end(): void {
    this.#hasEnded = true;
    this.break();
  }
}
