import { once } from 'node:events';
import { request as ask, type IncomingMessage } from 'node:http';
import { connect, type Socket } from 'node:net';
import { text } from 'node:stream/consumers';
import { withSettings } from './builtApp';
import type { Handler } from './exchange';

/**
 * Passes requests on to the bundler, which serves the app as its sources are at this moment. So the app has the same
 * address as its back end, and whoever the control room signs in is signed in there.
 */
export function serveLiveApp(bundlerPort: number, settingsFor: (url: URL) => object): Handler {
  return async ({ request, response, url }) => {
    const { method, headers } = request;
    const passedOn = ask({
      port: bundlerPort,
      path: request.url,
      method,
      headers: { ...headers, 'accept-encoding': 'identity' },
    });
    request.pipe(passedOn);

    let answer: IncomingMessage;
    try {
      [answer] = await once(passedOn, 'response');
    } catch {
      response.writeHead(503, { 'Content-Type': 'text/html; charset=utf-8' }).end(NOT_READY);
      return;
    }
    const { statusCode = 502, headers: answerHeaders } = answer;
    if (answerHeaders['content-type']?.startsWith('text/html')) {
      const page = withSettings(await text(answer), settingsFor(url));
      response.writeHead(statusCode, { 'Content-Type': 'text/html; charset=utf-8' }).end(page);
      return;
    }
    answer.pipe(response.writeHead(statusCode, answerHeaders));
  };
}

/** The lasting connection by which the bundler tells a page what has changed. */
export function passOnConnection(bundlerPort: number) {
  return ({ method, url, rawHeaders }: IncomingMessage, page: Socket, head: Buffer) => {
    const bundler = connect(bundlerPort, 'localhost');
    const headers = rawHeaders.map((text, index) => (index % 2 === 0 ? `${text}: ` : `${text}\r\n`)).join('');
    bundler.write(`${method} ${url} HTTP/1.1\r\n${headers}\r\n`);
    bundler.write(head);
    page.pipe(bundler).pipe(page);
    page.on('error', () => bundler.destroy());
    bundler.on('error', () => page.destroy());
  };
}

const NOT_READY = `<!doctype html><title>Tolvenrik</title><meta http-equiv="refresh" content="1">
<p>The bundler is starting …</p>`;
