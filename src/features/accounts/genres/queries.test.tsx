import { act, renderHook } from '@testing-library/react-native';
import { request, wrapper } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { useGenres } from './queries';

jest.mock('#/core/api/graphql');

test('the list is asked for until it comes, and then no more', async () => {
  jest.useFakeTimers();
  signIn();
  request.mockRejectedValue(new Error('Down.'));
  const { result, unmount } = await renderHook(useGenres, { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current.error?.message).toBe('Down.');

  request.mockResolvedValue({ getGenres: [{ id: 'jazz', name: 'Jazz', imageUrl: null }] });
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(result.current.data?.map(({ name }) => name)).toEqual(['Jazz']);

  request.mockClear();
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(request).not.toHaveBeenCalled();
  await unmount();
});
