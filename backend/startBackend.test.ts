import { once } from 'node:events';
import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { createServer, get, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gunzipSync } from 'node:zlib';
import { SEND_OTP_MUTATION } from '../src/features/accounts/documents';
import { GET_GENRES_QUERY } from '../src/features/accounts/genres/documents';
import { startBackend } from './startBackend';
import { startTestBackend, type TestBackend } from './testBackend';

const SCRIPT = 'console.log("the app");'.repeat(50);

let backend: TestBackend;
beforeAll(async () => {
  const appFolder = mkdtempSync(join(tmpdir(), 'app-'));
  mkdirSync(join(appFolder, '_expo'));
  writeFileSync(join(appFolder, 'index.html'), '<html><head></head><body>The app</body></html>');
  writeFileSync(join(appFolder, '_expo', 'entry-1a2b.js'), SCRIPT);
  backend = await startTestBackend({ appFolder });
});
afterAll(() => backend.stop());

describe('sessions', () => {
  test('a session outlives a restart; an expired, a forged and a missing one are refused with 401', async () => {
    const { token } = await backend.signIn('brandon@fan.test');
    const next = await startTestBackend({ stateFolder: backend.stateFolder });
    expect((await next.askWith(token)(GET_GENRES_QUERY)).status).toBe(200);
    await next.stop();

    const { tokens } = await backend.control('session', { email: 'brandon@fan.test', lifetimeSeconds: -1 });
    const [header, , signature] = token.split('.');
    const claims = Buffer.from(JSON.stringify({ sub: 'somebody', exp: 9e9 })).toString('base64url');
    for (const bad of [tokens.accessToken, `${header}.${claims}.${signature}`, 'nonsense', undefined]) {
      const answer = await backend.askWith(bad)(GET_GENRES_QUERY);
      expect(answer).toMatchObject({ status: 401, error: 'Unauthorized' });
    }
  });

  test('the control room sees what was asked, without secrets', async () => {
    await backend.control('reset', {});
    await backend.askWith()(SEND_OTP_MUTATION, { input: { email: 'brandon@fan.test' } });
    const query = 'mutation { fanLogin(input: $input) { isNewUser } }';
    await backend.post('/graphql', { query, variables: { input: { email: 'a@b.cd', otp: '1234' } } });
    expect(await backend.control('requests')).toMatchObject([
      { operation: 'SendOtp', variables: { input: { email: 'brandon@fan.test' } } },
      { operation: 'fanLogin', variables: { input: { email: 'a@b.cd' } } },
    ]);
    expect(JSON.stringify(await backend.control('requests'))).not.toContain('1234');
  });
});

test('other web sites that are open in a browser here have no say in the control room', async () => {
  const sneak = async (
    path: string,
    method: string,
    headers: HeadersInit = { Origin: 'https://other.test' },
  ) => (await fetch(`${backend.url}/dev/${path}`, { method, headers })).status;
  expect(await sneak('mail', 'GET')).toBe(403);
  expect(await sneak('reset', 'POST')).toBe(403);
  // Who follows a link brings no origin.
  const signIn = 'sign-in?email=brandon@fan.test';
  expect(await sneak(signIn, 'GET', { 'Sec-Fetch-Site': 'cross-site' })).toBe(403);
  expect(await sneak(signIn, 'GET', { 'Sec-Fetch-Site': 'same-origin' })).toBe(200);
});

describe('faults', () => {
  const ask = () => backend.askWith()(SEND_OTP_MUTATION, { input: { email: 'a@fan.test' } });
  beforeEach(() => backend.control('reset', {}));

  test.each([
    [{ error: 'Out of order' }, { status: 200, error: 'Out of order' }],
    [{ refuse: 'Not today' }, { data: { otpSend: { success: false, message: 'Not today', email: '' } } }],
    [{ status: 401 }, { status: 401, error: 'Unauthorized' }],
    [{ status: 503 }, { status: 503 }],
  ])('%j strikes as often as ordered, and no other operation', async (fault, expected) => {
    await backend.control('faults', { operation: 'SendOtp', times: 2, ...fault });
    await backend.control('faults', { operation: 'GetGenres', error: 'Not this one' });
    expect(await ask()).toMatchObject(expected);
    expect(await ask()).toMatchObject(expected);
    expect((await ask()).data.otpSend.success).toBe(true);
  });

  test('what has no `success` to answer with is refused with an error', async () => {
    await backend.control('faults', { operation: 'GetGenres', refuse: 'Not today' });
    expect(await backend.askWith()(GET_GENRES_QUERY)).toMatchObject({ status: 200, error: 'Not today' });
  });

  test('an answer is late, or never comes', async () => {
    await backend.control('faults', { operation: '*', delayMs: 200 });
    await backend.control('faults', { operation: 'SendOtp', drop: true });
    const start = Date.now();
    expect((await ask()).data.otpSend.success).toBe(true);
    expect(Date.now() - start).toBeGreaterThanOrEqual(199);
    await expect(ask()).rejects.toThrow();
    expect((await ask()).data.otpSend.success).toBe(true);
  });

  test('an answer alone gets lost: what was asked for is done', async () => {
    const countMails = async () =>
      (await (await fetch(`${backend.url}/dev/mail?to=a@fan.test`)).json()).length;
    for (const [drop, mails] of [
      [true, 0],
      ['answer', 1],
    ]) {
      await backend.control('faults', { operation: 'SendOtp', drop });
      await expect(ask()).rejects.toThrow();
      expect(await countMails()).toBe(mails);
    }
  });

  test('an order with a mistake is refused, so that no test waits for a fault that never comes', async () => {
    const refused = await backend.post('/dev/faults', { operation: 'SendOtp', delay: 200 });
    expect([refused.status, await refused.json()]).toEqual([
      400,
      { message: 'There is no fault called "delay".' },
    ]);
  });
});

describe('the built app', () => {
  // fetch would unpack the answer and hide how it came.
  const open = (path: string) =>
    new Promise<IncomingMessage>((resolve) => {
      get(backend.url + path, { headers: { 'Accept-Encoding': 'gzip' } }, resolve);
    });

  // A link with the last one must not make the app send its token elsewhere.
  test.each(['/', '/notification.click', '/artist-profile?id=1', '/%E0%A4%A', '//other.test/feed'])(
    '%s is a page of the app, which talks to this back end',
    async (path) => {
      const answer = await fetch(backend.url + path);
      const page = await answer.text();
      expect(answer.headers.get('Cache-Control')).toBe('no-cache');
      expect(page).toContain('The app');
      expect(page).toContain(`"API_URL":"${backend.url}"`);
      expect(page).toContain(`"FIRESTORE_EMULATOR_HOST":"${new URL(backend.documentsUrl).host}"`);
    },
  );

  test('its files come compressed and stay in the browser; those of another build are missing', async () => {
    const answer = await open('/_expo/entry-1a2b.js');
    expect(answer.headers['cache-control']).toContain('immutable');
    const chunks: Buffer[] = await answer.toArray();
    expect(gunzipSync(Buffer.concat(chunks)).toString()).toBe(SCRIPT);
    expect((await fetch(`${backend.url}/_expo/entry-0000.js`)).status).toBe(404);
  });
});

test('beside a bundler, its pages and its news of changes come from the address of the back end', async () => {
  const bundler = createServer((request, response) => {
    response.setHeader('Content-Type', request.url === '/feed' ? 'text/html' : 'text/javascript');
    response.end(request.url === '/feed' ? '<head></head>As it is now' : SCRIPT);
  });
  bundler.on('upgrade', ({ url }, socket) => {
    socket.end(`HTTP/1.1 101 Switching Protocols\r\nConnection: Upgrade\r\nUpgrade: ${url}\r\n\r\n`);
  });
  await once(bundler.listen(0, 'localhost'), 'listening');
  const live = await startTestBackend({ bundlerPort: (bundler.address() as AddressInfo).port });

  const page = await (await fetch(`${live.url}/feed`)).text();
  expect(page).toContain('As it is now');
  expect(page).toContain(`"API_URL":"${live.url}"`);
  expect(await (await fetch(`${live.url}/entry.bundle`)).text()).toBe(SCRIPT);

  const news = get(`${live.url}/hot`, { headers: { Connection: 'Upgrade', Upgrade: 'websocket' } });
  const [{ headers }] = await once(news, 'upgrade');
  expect(headers.upgrade).toBe('/hot');

  bundler.close();
  bundler.closeAllConnections();
  expect((await fetch(`${live.url}/feed`)).status).toBe(503);
  await live.stop();
});

test('places are found by any of their words, typed in any way, and know where they are', async () => {
  const search = async (path: string) => (await fetch(`${backend.url}/maps/api/place/${path}&key=k`)).json();
  const { status, predictions } = await search('autocomplete/json?input=orestads%20con');
  expect([status, predictions.length]).toEqual(['ZERO_RESULTS', 0]);
  const found = await search('autocomplete/json?input=Koncerthuset%20orestads');
  expect(found).toMatchObject({
    status: 'OK',
    predictions: [{ structured_formatting: { main_text: 'DR Koncerthuset' } }],
  });
  const details = await search(`details/json?place_id=${found.predictions[0].place_id}`);
  expect(details.result.geometry.location).toEqual({ lat: 55.6578, lng: 12.5892 });
});

test('a taken port can be told from other failures, and nothing is left running', async () => {
  const taken = Number(new URL(backend.documentsUrl).port);
  const { stateFolder } = backend;
  await expect(startBackend({ port: taken, stateFolder })).rejects.toMatchObject({
    code: 'EADDRINUSE',
    port: taken,
  });
  // The one before it is free, but the document database finds its own taken.
  const before = startBackend({ port: taken - 1, stateFolder });
  await expect(before).rejects.toMatchObject({ code: 'EADDRINUSE' });
});
