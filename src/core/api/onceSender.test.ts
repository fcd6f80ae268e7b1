import { AppError, networkError, timeoutError } from './appError';
import { createOnceSender, findNew, onceSenderOf, UnknownOutcome } from './onceSender';

const gatewayError = new AppError({ message: 'Bad gateway', code: 'API_ERROR', statusCode: 502 });
const refusal = new AppError({ message: 'Too long', code: 'REFUSED' });

/** A server that has what arrived, and loses answers. */
function makeServer() {
  const items: { id: string; text: string }[] = [];
  const load = jest.fn(async () => [...items]);
  const create = (text: string) => items.push({ id: String(items.length), text });
  return { items, load, create };
}

test.each([
  ['no connection', networkError(''), true],
  ['too late', timeoutError(), true],
  ['a gateway', gatewayError, true],
  ['a refusal', refusal, false],
])('%s: when the request was carried out, it is a success: %s', async (_, error, isSuccess) => {
  const { items, load, create } = makeServer();
  const once = createOnceSender<{ id: string }>();
  const sent = once.send(
    async () => {
      create('hello');
      throw error;
    },
    await findNew(load, ({ text }) => text === 'hello'),
  );
  if (isSuccess) await expect(sent).resolves.toBeUndefined();
  else await expect(sent).rejects.toBe(error);
  expect(items).toHaveLength(1);
});

test('what arrives late is found right before the next try, which changes it', async () => {
  const { items, load, create } = makeServer();
  create('hello');
  const once = createOnceSender<{ id: string }>();
  const isSame = ({ text }: { text: string }) => text === 'hello';
  const fail = () => Promise.reject(timeoutError());
  await expect(once.send(fail, await findNew(load, isSame))).rejects.toThrow('timed out');

  const findSecond = await findNew(load, isSame);
  create('hello');
  const request = jest.fn(async () => 'changed');
  expect(await once.send(request, findSecond)).toBe('changed');
  expect(request).toHaveBeenCalledWith(items[1]);

  // What comes after a success is another thing.
  await once.send(request, findSecond);
  expect(request).toHaveBeenLastCalledWith(undefined);
});

test('when nobody can look, the outcome is unknown, and nothing is sent again blindly', async () => {
  const once = createOnceSender();
  const request = jest.fn(() => Promise.reject(networkError('')));
  const find = () => Promise.reject(networkError(''));
  await expect(once.send(request, find)).rejects.toThrow(UnknownOutcome);
  await expect(once.send(request, find)).rejects.toThrow('Network error');
  expect(request).toHaveBeenCalledTimes(1);
});

test('what guards against a second one doesn’t stop the first; whether that arrived is then up to the person', async () => {
  const once = createOnceSender<{ id: string }>();
  const find = await findNew<{ id: string }>(
    () => Promise.reject(networkError('')),
    () => true,
  );
  const request = jest.fn().mockRejectedValue(timeoutError());
  await expect(once.send(request, find)).rejects.toThrow(UnknownOutcome);
  request.mockResolvedValue('sent');
  expect(await once.send(request, find)).toBe('sent');
});

test.each([
  ['a minute later', 1, 60_000],
  ['hours later', 2, 3 * 3_600_000],
])(
  'of a payout that has arrived late, and is asked for again %s, there are: %i',
  async (_, count, passed) => {
    jest.useFakeTimers();
    const { load, create } = makeServer();
    const find = await findNew(load, ({ text }) => text === '100');
    const request = jest.fn().mockRejectedValueOnce(timeoutError());
    const send = () => onceSenderOf<object>(`payout ${passed}`).send((arrived) => arrived ?? request(), find);
    await expect(send()).rejects.toThrow('timed out');
    create('100');
    jest.setSystemTime(Date.now() + passed);
    await send();
    expect(request).toHaveBeenCalledTimes(count);
  },
);
