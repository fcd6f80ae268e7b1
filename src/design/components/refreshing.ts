import { useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { spacing } from '../tokens';

export interface AppRefreshControlProps extends Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> {
  /** When given, the spinner shows exactly this; otherwise it turns while `onRefresh` works. */
  refreshing?: boolean;
  /** Shows its own errors: here a failure only ends the spinner. */
  onRefresh?: () => unknown;
  /** The longest time the control's own spinner turns. */
  timeoutMs?: number;
}

export function useRefreshing({ refreshing, onRefresh, timeoutMs = 20_000 }: AppRefreshControlProps) {
  const [isBusy, setIsBusy] = useState(false);

  const isRefreshing = refreshing ?? isBusy;

  const refresh = async () => {
    // Begun anew, it would only take longer.
    if (!onRefresh || isRefreshing) return;
    setIsBusy(true);
    await settledWithin(timeoutMs, onRefresh);
    setIsBusy(false);
  };

  return { isRefreshing, refresh };
}

function settledWithin(timeoutMs: number, work: () => unknown): Promise<void> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, timeoutMs);
    const finish = () => {
      clearTimeout(timer);
      resolve();
    };
    attempt(work).then(finish, finish);
  });
}

/** Runs at once; what it throws becomes a rejection. */
async function attempt(work: () => unknown): Promise<void> {
  await work();
}

/** Where the spinner stands, below the top of the list. */
export function useRefreshOffset(): number {
  const { top } = useSafeAreaInsets();
  return Math.max(top, spacing.s5) + spacing.s2;
}
