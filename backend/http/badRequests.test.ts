import { once } from 'node:events';
import { connect } from 'node:net';
import { startTestBackend, type TestBackend } from '../testBackend';

let backend: TestBackend;
let token: string;
beforeAll(async () => {
  backend = await startTestBackend();
  ({ token } = await backend.signIn('brandon@fan.test'));
});
afterAll(() => backend.stop());

const ask = async (body: object) => {
  const answer = await backend.post('/graphql', body, token);
  const { message, errors } = await answer.json();
  return { status: answer.status, message: message ?? errors?.[0].message };
};

test.each([
  ['no query', {}, 400, 'The "query" is missing.'],
  ['variables that are a number', { query: '{ getGenres { id } }', variables: 5 }, 400, 'must be an object'],
  ['variables that are a list', { query: '{ getGenres { id } }', variables: [] }, 400, 'must be an object'],
  ['thousands of fields', { query: `{ ${'getGenres { id } '.repeat(10_000)} }` }, 400, '1000 tokens'],
  ['ten lists at once', { query: `{ ${'getGenres { id } '.repeat(10)} }` }, 400, '5 things'],
  [
    'ten lists in a fragment',
    { query: `{ ...All } fragment All on Query { ${'getGenres { id } '.repeat(10)} }` },
    400,
    '5 things',
  ],
  [
    'one list under many names',
    { query: '{ __schema { types { a: fields { name } b: fields { name } } } }' },
    200,
    'by its own name',
  ],
  ['thousands of braces', { query: '{a'.repeat(100_000) }, 400, '1000 tokens'],
  [
    'an address of dots',
    {
      query: 'mutation ($to: String!) { otpSend(input: { email: $to }) { success } }',
      variables: { to: `a@${'.'.repeat(100_000)}@` },
    },
    200,
    'An email address can have 254 characters at most.',
  ],
])('%s: refused with a reason', async (_name, body, status, message) => {
  expect(await ask(body)).toEqual({ status, message: expect.stringContaining(message) });
});

/** What comes back for exactly these bytes, as the connection ends. */
async function sendRaw(text: string): Promise<string> {
  const socket = connect(Number(new URL(backend.url).port), '127.0.0.1');
  const pieces: Buffer[] = [];
  socket.on('data', (piece) => pieces.push(piece)).on('error', () => {});
  socket.write(text);
  await once(socket, 'close');
  return Buffer.concat(pieces).toString();
}

test.each([
  ['GET /feed', 'a b:x', 400],
  ['GET http://other.test/feed', 'localhost', 400],
  ['GET /uploads/%E0%A4%A', 'localhost', 404],
  ['GET /dev/people', 'localhost', 200],
  ['GET /dev/people', '127.0.0.1:4000', 200],
  ['GET /dev/people', '[::1]:4000', 200],
  // A web site can let its own name lead to this machine.
  ['GET /dev/people', 'other.test', 403],
  ['GET /dev/people', '127.0.0.1.other.test', 403],
])('%s at the host %s is answered with %i', async (request, host, status) => {
  const answer = await sendRaw(`${request} HTTP/1.1\r\nHost: ${host}\r\nConnection: close\r\n\r\n`);
  expect(answer).toMatch(`HTTP/1.1 ${status} `);
});

test('a connection ends with a body that is too large: its rest is no request', async () => {
  const head = 'POST /graphql HTTP/1.1\r\nHost: localhost\r\nContent-Length: 2000000\r\n\r\n';
  expect(await sendRaw(head + 'x'.repeat(1_500_000))).toMatch(
    /^HTTP\/1\.1 413 [\s\S]*\r\nConnection: close\r\n/,
  );
});

test('the request log keeps the beginning of large requests', async () => {
  await backend.control('reset', {});
  const text = 'x'.repeat(200_000);
  await ask({
    query: `mutation ${text}($input: OtpInput!) { otpSend(input: $input) { success } }`,
    variables: { input: { email: text, list: Array(20_000).fill(text.slice(0, 10)), [text]: 1 } },
  });
  const log = await backend.control('requests');
  expect(log).toMatchObject([{ variables: { input: { email: expect.stringMatching(/^x{1000}/) } } }]);
  expect(JSON.stringify(log).length).toBeLessThan(20_000);
});
