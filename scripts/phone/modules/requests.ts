/*
 * Carries the app's `fetch` over the simulated connections. The app makes a `NativeResponse` and
 * hands it to a `NativeRequest`; `start` sends the request, fills that same response with the
 * whole answer and returns it. Until then the response has status 0 and an empty body.
 */
import type { Answer } from '../connections';
import { SharedObject } from '../exposed';

type Header = [name: string, value: string];

/** `fetch`, as NativeRequest.kt does it. */
export class NativeRequest extends SharedObject {
  readonly #response: NativeResponse;
  /**
   * One signal for the request's whole life: after `cancel`, a later `start` hands over a signal
   * that is already aborted.
   */
  readonly #end = new AbortController();

  constructor(app: ConstructorParameters<typeof SharedObject>[0], response: NativeResponse) {
    super(app);
    this.#response = response;
  }

  async start(
    url: string,
    { method, headers = [] }: { method?: string; headers?: Header[] },
    body: Uint8Array | null,
  ): Promise<NativeResponse> {
    const request = { url, method, headers: Object.fromEntries(headers), body: body ?? undefined };
    this.#response.take(url, await this.app.connections.send(request, {}, this.#end.signal));
    return this.#response;
  }

  cancel(): void {
    this.#end.abort();
  }
}

export class NativeResponse extends SharedObject {
  #url = '';
  #answer: Answer = { status: 0, headers: {}, body: Buffer.alloc(0) };

  take(url: string, answer: Answer): void {
    this.#url = url;
    this.#answer = answer;
  }

  get url(): string {
    return this.#url;
  }

  get status(): number {
    return this.#answer.status;
  }

  get statusText(): string {
    return '';
  }

  get redirected(): boolean {
    return false;
  }

  /**
   * The body is kept whole and not used up, so it can be read more than once.
   */
  get bodyUsed(): boolean {
    return false;
  }

  get _rawHeaders(): Header[] {
    return Object.entries(this.#answer.headers).map(([name, value]) => [name, String(value)]);
  }

  async text(): Promise<string> {
    return this.#answer.body.toString('utf8');
  }

  async arrayBuffer(): Promise<ArrayBuffer> {
    // Copied, because a small Buffer can be a view into a larger shared pool, and its own `buffer`
    // would then hold foreign bytes as well.
    return new Uint8Array(this.#answer.body).buffer;
  }

  async startStreaming(): Promise<Uint8Array> {
    return this.#answer.body;
  }

  cancelStreaming(): void {}
}
