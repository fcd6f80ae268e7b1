import type { IncomingMessage, ServerResponse } from 'node:http';

/** One request with what answers it. */
export interface Exchange {
  request: IncomingMessage;
  response: ServerResponse;
  /** As the client wrote it, so addresses made from its origin work for that client. */
  url: URL;
}

export type Handler = (exchange: Exchange) => void | Promise<void>;

/** A request that can't be answered as asked. */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

const MAX_TEXT_BYTES = 1_000_000;

export function decodePath(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    throw new HttpError(404, 'There is nothing at this address.');
  }
}

/** What wasn't read of a request would be taken for the next one on its connection. */
export function endConnectionIfUnread(request: IncomingMessage, response: ServerResponse) {
  if (!request.complete) response.setHeader('Connection', 'close');
}

export async function readBody(request: IncomingMessage, maxBytes: number): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let size = 0;
  // Left as it is when it gets too large: who is answered must still be there.
  const incoming: AsyncIterable<Buffer> = request.iterator({ destroyOnReturn: false });
  for await (const chunk of incoming) {
    size += chunk.length;
    if (size > maxBytes) throw new HttpError(413, `This request may hold ${maxBytes} bytes at most.`);
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

export async function readText(request: IncomingMessage, maxBytes = MAX_TEXT_BYTES): Promise<string> {
  return (await readBody(request, maxBytes)).toString();
}

export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new HttpError(400, 'This is not JSON.');
  }
}

export async function readJson(request: IncomingMessage): Promise<Record<string, unknown>> {
  const value = parseJson((await readText(request)) || '{}');
  if (typeof value !== 'object' || value === null || Array.isArray(value)) {
    throw new HttpError(400, 'The body must be a JSON object.');
  }
  return value as Record<string, unknown>;
}

export function sendJson(response: ServerResponse, value: unknown, status = 200) {
  response
    .writeHead(status, { 'Content-Type': 'application/json; charset=utf-8', 'Cache-Control': 'no-store' })
    .end(JSON.stringify(value));
}

export function sendPage(response: ServerResponse, html: string) {
  response
    .writeHead(200, { 'Content-Type': 'text/html; charset=utf-8', 'Cache-Control': 'no-store' })
    .end(html);
}
