import type { IncomingMessage, RequestListener, ServerResponse } from 'node:http';
import { GraphQLError } from 'graphql';
import { endConnectionIfUnread, type Handler, HttpError, sendJson } from './exchange';

/** Hands each request to the first handler whose pattern fits its path. */
export function routeRequests(routes: [path: RegExp, handler: Handler][]): RequestListener {
  return async (request, response) => {
    // The app may come from another port, where the bundler serves it. What opens doors is the token, which no
    // browser adds by itself.
    response.setHeader('Access-Control-Allow-Origin', '*');
    response.setHeader('Access-Control-Expose-Headers', 'ETag, Content-Range, Accept-Ranges');
    if (request.method === 'OPTIONS') {
      const askedHeaders = request.headers['access-control-request-headers'] ?? '';
      response
        .writeHead(204, {
          'Access-Control-Allow-Methods': 'GET, HEAD, POST, PUT, DELETE',
          'Access-Control-Allow-Headers': askedHeaders,
          'Access-Control-Max-Age': '600',
        })
        .end();
      return;
    }
    try {
      const url = urlOf(request);
      const [, handle] = routes.find(([path]) => path.test(url.pathname)) ?? [];
      await handle?.({ request, response, url });
    } catch (error) {
      endConnectionIfUnread(request, response);
      answerFailure(response, error);
    }
  };
}

function urlOf({ url = '', headers: { host = 'localhost' } }: IncomingMessage): URL {
  // Put together as text: resolved against the host, a path such as "//other.host/" would name another one.
  const address = `http://${host}${url}`;
  if (!url.startsWith('/') || !URL.canParse(address)) throw new HttpError(400, "This address can't be read.");
  return new URL(address);
}

function answerFailure(response: ServerResponse, error: unknown) {
  if (response.headersSent || response.destroyed) {
    response.destroy();
  } else if (error instanceof HttpError) {
    sendJson(response, { message: error.message }, error.status);
  } else if (error instanceof GraphQLError) {
    sendJson(response, { message: error.message }, 400);
  } else {
    console.error(error);
    sendJson(response, { message: 'Something went wrong.' }, 500);
  }
}
