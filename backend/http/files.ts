import type { IncomingMessage, ServerResponse } from 'node:http';

const TYPES: Record<string, string> = {
  css: 'text/css; charset=utf-8',
  gif: 'image/gif',
  html: 'text/html; charset=utf-8',
  ico: 'image/x-icon',
  jpeg: 'image/jpeg',
  jpg: 'image/jpeg',
  js: 'text/javascript; charset=utf-8',
  json: 'application/json; charset=utf-8',
  m4a: 'audio/mp4',
  map: 'application/json; charset=utf-8',
  mp3: 'audio/mpeg',
  mp4: 'video/mp4',
  otf: 'font/otf',
  png: 'image/png',
  svg: 'image/svg+xml',
  ttf: 'font/ttf',
  txt: 'text/plain; charset=utf-8',
  wasm: 'application/wasm',
  webm: 'video/webm',
  webp: 'image/webp',
  woff2: 'font/woff2',
};

export function contentTypeOf(name: string): string {
  return TYPES[name.slice(name.lastIndexOf('.') + 1).toLowerCase()] ?? 'application/octet-stream';
}

interface File {
  type: string;
  etag: string;
  content: Buffer;
}

/** Answers with a file or the one piece of it that is asked for, as players do when they seek. */
export function sendFile(request: IncomingMessage, response: ServerResponse, { type, etag, content }: File) {
  response.setHeader('ETag', etag);
  response.setHeader('Accept-Ranges', 'bytes');
  if (request.headers['if-none-match'] === etag) {
    response.writeHead(304).end();
    return;
  }
  const piece = pieceOf(request.headers.range, content.length);
  if (piece === 'beyond') {
    response.writeHead(416, { 'Content-Range': `bytes */${content.length}` }).end();
    return;
  }
  const { start, end } = piece ?? { start: 0, end: content.length };
  if (piece) response.setHeader('Content-Range', `bytes ${start}-${end - 1}/${content.length}`);
  response.writeHead(piece ? 206 : 200, { 'Content-Type': type, 'Content-Length': end - start });
  response.end(request.method === 'HEAD' ? undefined : content.subarray(start, end));
}

/** From a byte up to another one that is left out. Null for the whole file, also when the header is no simple range. */
function pieceOf(header: string | undefined, size: number) {
  const [, first = '', last = ''] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? [];
  if (first === '' && last === '') return null;
  const start = first === '' ? Math.max(0, size - Number(last)) : Number(first);
  const end = first === '' || last === '' ? size : Math.min(Number(last) + 1, size);
  return start >= end ? 'beyond' : { start, end };
}
