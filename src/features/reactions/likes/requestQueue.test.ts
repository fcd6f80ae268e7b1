import { settled } from '#/core/testing/session';
import { hurryLikesRequest, queueLikesRequest } from './requestQueue';

/** Requests that end when they are told to, in the order in which they were sent. */
function server() {
  const sent: string[] = [];
  const ends = new Map<string, () => void>();
  const ask = (contentId: string, isUrgent = false, signal?: AbortSignal) => {
    const request = () =>
      new Promise<string>((resolve) => {
        sent.push(contentId);
        ends.set(contentId, () => resolve(contentId));
      });
    return queueLikesRequest(request, { contentId, isUrgent, signal });
  };
  const end = async (contentId: string) => {
    ends.get(contentId)?.();
    await settled();
  };
  return { sent, ask, end };
}

it('asks for one thing at a time, first for what somebody looks at', async () => {
  const { sent, ask, end } = server();
  const answers = [ask('a'), ask('b'), ask('c'), ask('heart', true)];
  expect(sent).toEqual(['a']);
  hurryLikesRequest('c');
  for (const id of ['a', 'c', 'heart', 'b']) await end(id);
  expect(sent).toEqual(['a', 'c', 'heart', 'b']);
  expect(await Promise.all(answers)).toEqual(['a', 'b', 'c', 'heart']);
});

it('goes on past what fails or isn’t wanted any more', async () => {
  const { sent, ask, end } = server();
  const [running, waiting] = [new AbortController(), new AbortController()];
  const cancelled = expect.objectContaining({ name: 'AbortError' });
  const first = expect(ask('first', false, running.signal)).rejects.toEqual(cancelled);
  const second = expect(ask('second', false, waiting.signal)).rejects.toEqual(cancelled);
  const failing = queueLikesRequest(() => Promise.reject(new Error('no')), {
    contentId: 'x',
    isUrgent: false,
  });
  const failed = expect(failing).rejects.toThrow('no');
  const last = ask('last');
  waiting.abort();
  running.abort();
  await Promise.all([first, second]);
  // The server is still busy with the first one.
  expect(sent).toEqual(['first']);
  await end('first');
  await failed;
  await settled();
  expect(sent).toEqual(['first', 'last']);
  await end('last');
  await last;
});
