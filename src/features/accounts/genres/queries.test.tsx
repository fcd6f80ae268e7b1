import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { graphqlRequest } from '#/core/api/graphql';
import { queryClient } from '#/core/query/queryClient';
import { setSavedSession } from '#/core/session/sessionStore';
import { useGenres } from './queries';

jest.mock('#/core/api/graphql', () => ({ graphqlRequest: jest.fn() }));
const request = jest.mocked(graphqlRequest as (text: string) => Promise<unknown>);

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('the list is asked for until it comes, and then no more', async () => {
  jest.useFakeTimers();
  setSavedSession({
    user: { id: 'anna', email: '', role: 'fan' },
    tokens: { accessToken: 'token', refreshToken: '' },
  });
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
