/** As much of XMLHttpRequest as the SDK uses, reading answers piecemeal as React Native's does. */
export class XMLHttpRequest {
  onreadystatechange: (() => void) | null = null;
  readyState = 0;
  status = 0;
  statusText = '';
  responseText = '';
  #request = { method: 'GET', url: '' };
  #headers = new Headers();
  #answered = new Headers();
  #abort = new AbortController();

  open(method: string, url: string) {
    this.#request = { method, url };
    this.#become(1);
  }

  setRequestHeader(name: string, value: string) {
    this.#headers.set(name, value);
  }

  getResponseHeader(name: string) {
    return this.#answered.get(name);
  }

  getAllResponseHeaders() {
    return [...this.#answered].map(([name, value]) => `${name}: ${value}`).join('\r\n');
  }

  async send(body: string | null) {
    const { method, url } = this.#request;
    try {
      const response = await fetch(url, {
        method,
        headers: this.#headers,
        body: body || null,
        signal: this.#abort.signal,
      });
      this.status = response.status;
      this.#answered = response.headers;
      this.#become(2);
      const decoder = new TextDecoder();
      // Node can walk through a stream, which the browser's types don't know.
      for await (const piece of response.body as unknown as AsyncIterable<Uint8Array>) {
        this.responseText += decoder.decode(piece, { stream: true });
        this.#become(3);
      }
    } catch {
      this.status = 0;
    }
    if (!this.#abort.signal.aborted) this.#become(4);
  }

  abort() {
    this.#abort.abort();
  }

  #become(state: number) {
    this.readyState = state;
    this.onreadystatechange?.();
  }
}
