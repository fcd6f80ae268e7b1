// For tests of what asks the back end. They use the app's own query cache, where a failed query isn't asked again. After
// each test the cache is empty, and `request` as it was.
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { graphqlRequest } from '#/core/api/graphql';
import { queryClient } from '#/core/query/queryClient';
import { settled } from './session';

queryClient.setDefaultOptions({
  queries: { ...queryClient.getDefaultOptions().queries, retry: false, gcTime: Infinity },
  mutations: { ...queryClient.getDefaultOptions().mutations, gcTime: Infinity },
});
afterEach(() => {
  queryClient.clear();
  if (jest.isMockFunction(graphqlRequest)) graphqlRequest.mockReset();
});

/** The requests to the back end. The test itself says `jest.mock('#/core/api/graphql')`. */
export const request = jest.mocked(graphqlRequest) as unknown as jest.Mock<
  Promise<unknown>,
  [text: string, variables: Record<string, unknown>]
>;

/** For `render` and `renderHook`: `{ wrapper }`. */
export const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

/** Does something, and all that follows from it at once is drawn. */
export const settle = (action: () => unknown) =>
  act(async () => {
    await action();
    await settled();
  });

/** Runs a mutation hook once, together with what it starts and doesn't wait for. */
export async function runMutation<Input, Answer>(
  useOperation: () => { mutateAsync: (input: Input) => Promise<Answer> },
  input: Input,
): Promise<Answer> {
  const { result } = await renderHook(() => useOperation(), { wrapper });
  const outcome = result.current.mutateAsync(input);
  await settle(() => Promise.allSettled([outcome]));
  return outcome;
}
