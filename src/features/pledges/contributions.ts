import { create } from 'zustand';
import { onPersonLeaves } from '#/core/session/personLeaves';

/** By profile, the pledges to which this run of the app has contributed. The server's list comes later, or fails. */
const usePledgeContributionsStore = create<Record<string, readonly string[]>>()(() => ({}));

onPersonLeaves(() => usePledgeContributionsStore.setState({}, true));

export function rememberContribution(profileId: string, pledgeId: string): void {
  usePledgeContributionsStore.setState((sent) => ({ [profileId]: [...(sent[profileId] ?? []), pledgeId] }));
}

export function useHasContributed(profileId: string | null | undefined, pledgeId: string): boolean {
  return usePledgeContributionsStore((sent) =>
    profileId ? (sent[profileId]?.includes(pledgeId) ?? false) : false,
  );
}
