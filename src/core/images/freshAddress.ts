import { queryClient } from '#/core/query/queryClient';

/** Addresses for which a fresh one was asked: what doesn't open under that one either is gone. */
const given = new Set<string>();

/**
 * Some pictures open only by an address with a signature, and for some hours. When one no longer opens, the answers that
 * hold it are asked for anew, and the screens show what comes.
 */
export function askForFreshAddress(address: string): void {
  const isSigned = address.includes('?');
  if (!isSigned || given.has(address)) return;
  given.add(address);
  const held = JSON.stringify(address);
  void queryClient.invalidateQueries(
    { predicate: ({ state }) => JSON.stringify(state.data)?.includes(held) ?? false },
    { cancelRefetch: false },
  );
}
