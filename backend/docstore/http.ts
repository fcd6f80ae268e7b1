import type { IncomingMessage, RequestListener, ServerResponse } from 'node:http';
import { decodePath, endConnectionIfUnread } from '../http/exchange';
import { RequestError } from './errors';

/** The two kinds of call that the SDK makes. */
export interface Calls {
  stream(
    method: string,
    query: URLSearchParams,
    request: IncomingMessage,
    response: ServerResponse,
  ): Promise<void>;
  /** A plain request about what lies under a document, or under the root. */
  request(method: string, parent: string, request: IncomingMessage): Promise<object>;
}

const urls = /^\/(?:google\.firestore\.v1\.Firestore\/(\w+)\/channel|v1\/(projects\/.+\/documents.*):(\w+))$/;

export function answerCalls(calls: Calls): RequestListener {
  return (request, response) => {
    const [path = '', query] = (request.url ?? '').split('?');
    const url = urls.exec(path);
    const { origin = '*', 'access-control-request-headers': askedHeaders = '' } = request.headers;
    // Any page may call: what opens the documents is the token, which no browser adds by itself.
    response.setHeader('Access-Control-Allow-Origin', origin);
    response.setHeader('Access-Control-Allow-Credentials', 'true');
    response.setHeader('Access-Control-Allow-Headers', askedHeaders);
    response.setHeader('Content-Type', 'text/plain; charset=utf-8');
    // Otherwise the browser holds the first bytes of an answer back, to guess its type from them.
    response.setHeader('X-Content-Type-Options', 'nosniff');
    if (request.method === 'OPTIONS') {
      response.end();
      return;
    }
    if (!url) {
      const error = new RequestError('NOT_FOUND', 'The document database has no such address');
      response.writeHead(error.httpStatus).end(JSON.stringify({ error }));
      return;
    }
    answer(calls, url, new URLSearchParams(query), request, response).catch((thrown) => {
      if (request.errored) return; // the client left in the middle of it
      const error = RequestError.from(thrown);
      endConnectionIfUnread(request, response);
      if (!response.headersSent) response.writeHead(error.httpStatus).end(JSON.stringify({ error }));
    });
  };
}

async function answer(
  calls: Calls,
  [, streamMethod, parent = '', method = '']: string[],
  query: URLSearchParams,
  request: IncomingMessage,
  response: ServerResponse,
) {
  if (streamMethod) return calls.stream(streamMethod, query, request, response);
  const result = await calls.request(method, decodePath(parent), request);
  response.end(JSON.stringify(result));
}
