import { MutationObserver, QueryObserver } from '@tanstack/react-query';
import { AppError } from '#/core/api/appError';
import { signIn } from '#/core/testing/session';
import { queryClient } from './queryClient';

afterEach(() => queryClient.clear());

test.each([
  ['NETWORK_ERROR', undefined, 4],
  ['UNAUTHORIZED', 401, 1],
])('a query that fails with %s is asked for as often as it makes sense', async (code, statusCode, times) => {
  jest.useFakeTimers();
  const queryFn = jest.fn().mockRejectedValue(new AppError({ message: 'No', code, statusCode }));
  const stop = new QueryObserver(queryClient, { queryKey: [code], queryFn }).subscribe(() => {});
  await jest.advanceTimersByTimeAsync(60_000);
  stop();
  expect(queryFn).toHaveBeenCalledTimes(times);
});

test('an answer from before the clock was set back is asked for anew', async () => {
  const queryFn = jest.fn().mockResolvedValue('now');
  const ask = () => new QueryObserver(queryClient, { queryKey: ['feed'], queryFn }).subscribe(() => {})();
  queryClient.setQueryData(['feed'], 'before', { updatedAt: Date.now() - 60_000 });
  ask();
  expect(queryFn).not.toHaveBeenCalled();
  queryClient.setQueryData(['feed'], 'before', { updatedAt: Date.now() + 60_000 });
  ask();
  expect(queryFn).toHaveBeenCalled();
});

test('who leaves takes all answers along, and late ones change nothing for the next person', async () => {
  signIn();
  queryClient.setQueryData(['feed'], 'of anna');

  let answer = (_data: string) => {};
  const late = queryClient.fetchQuery({
    queryKey: ['profile'],
    queryFn: () =>
      new Promise<string>((resolve) => {
        answer = resolve;
      }),
  });
  let fail = (_error: Error) => {};
  const like = new MutationObserver(queryClient, {
    gcTime: Infinity,
    mutationFn: () =>
      new Promise((_, reject) => {
        fail = reject;
      }),
    onMutate: () => queryClient.getQueryData(['feed']),
    // As an optimistic change is taken back.
    onError: (_error, _variables, before) => void queryClient.setQueryData(['feed'], before),
  });
  const liked = like.mutate();
  await Promise.resolve();
  await Promise.resolve();

  signIn({ id: 'bo' });
  expect(queryClient.getQueryData(['feed'])).toBeUndefined();
  answer('profile of anna');
  fail(new Error('Too late'));
  await Promise.allSettled([late, liked]);

  expect(queryClient.getQueryCache().getAll()).toEqual([]);
});

test('an answer of another form than expected is told in the words for people', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  const readAnswer = async () => (JSON.parse('{}') as { getFeed: { posts: [] } }).getFeed.posts;
  const text = 'Something went wrong. Please try again.';

  const query = queryClient.fetchQuery({ queryKey: ['malformed'], queryFn: readAnswer, retry: false });
  await expect(query).rejects.toThrow(text);
  const mutation = new MutationObserver(queryClient, { mutationFn: readAnswer, gcTime: Infinity });
  await expect(mutation.mutate()).rejects.toThrow(text);
  expect(logged).toHaveBeenCalledTimes(2);
  logged.mockRestore();
});
