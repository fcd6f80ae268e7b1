import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

export const client = new QueryClient({ defaultOptions: { mutations: { gcTime: Infinity } } });

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

/** Runs a mutation hook once, together with what it starts and doesn't wait for. */
export async function runMutation<Input>(
  useOperation: () => { mutateAsync: (input: Input) => Promise<unknown> },
  input: Input,
): Promise<void> {
  const { result } = await renderHook(() => useOperation(), { wrapper });
  let outcome: Promise<unknown> | undefined;
  await act(async () => {
    outcome = result.current.mutateAsync(input);
    await Promise.allSettled([outcome]);
    await new Promise((resolve) => setTimeout(resolve, 0));
  });
  await outcome;
}
