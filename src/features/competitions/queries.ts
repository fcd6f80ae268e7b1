import { skipToken, useMutation, useQuery } from '@tanstack/react-query';
import { sendAndCheck } from '#/core/api/onceSender';
import { queryClient } from '#/core/query/queryClient';
import { refreshQueries } from '#/core/query/refreshQueries';
import { useLiveQuery, useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { feedKeys } from '#/features/catalogue/feedPosts/records';
import { useCommentCount } from '#/features/reactions/comments/useCommentCount';
import { usePostLikes } from '#/features/reactions/likes/queries';
import { type CompetitionEntry, competitionKeys } from './records';
import {
  deleteEntry,
  getCompetitionDetail,
  getCompetitionEntries,
  getCompetitionEntryDetail,
  getCompetitionList,
  getCompetitionWinner,
  toggleEntryClap,
} from './service';
import { submitCompetitionEntry } from './submitEntry';

export function useCompetitionsByProfileId(profileId: string | null) {
  return useLiveQuery({
    queryKey: competitionKeys.byProfile(profileId),
    queryFn: profileId ? () => getCompetitionList(profileId) : skipToken,
  });
}

export function useCompetitionDetail(competitionId: string | null) {
  const query = useQuery({
    queryKey: competitionKeys.detail(competitionId),
    queryFn: competitionId !== null ? () => getCompetitionDetail(competitionId) : skipToken,
    retry: false,
  });
  return useReloadOnFocus(query);
}

export function useCompetitionEntries(competitionId: string | null) {
  const query = useQuery({
    queryKey: competitionKeys.entries(competitionId),
    queryFn: competitionId ? () => getCompetitionEntries(competitionId) : skipToken,
    retry: false,
  });
  return useReloadOnFocus(query);
}

export function useCompetitionEntryDetail(competitionId: string | null, entryId: string | null) {
  const query = useQuery({
    queryKey: competitionKeys.entryDetail(competitionId, entryId),
    queryFn: competitionId && entryId ? () => getCompetitionEntryDetail(competitionId, entryId) : skipToken,
    retry: false,
  });
  return useReloadOnFocus(query);
}

export function useCompetitionWinner(competitionId: string | null, enabled = true) {
  const query = useQuery({
    queryKey: competitionKeys.winner(competitionId),
    queryFn: competitionId && enabled ? () => getCompetitionWinner(competitionId) : skipToken,
    retry: false,
  });
  return useReloadOnFocus(query);
}

export function useCreateCompetitionEntry() {
  return useMutation({ mutationFn: submitCompetitionEntry, onSettled: refreshCompetitions });
}

interface DeletedEntry {
  entryId: string;
  profileId: string | undefined;
  competitionId: string | null;
}

export function useDeleteEntry() {
  return useMutation({
    mutationFn: ({ entryId, profileId, competitionId }: DeletedEntry) =>
      sendAndCheck(
        () => deleteEntry(entryId, profileId),
        async () =>
          competitionId !== null &&
          (await getCompetitionEntries(competitionId)).every(({ id }) => id !== entryId),
      ),
    onSuccess: (_, { entryId, competitionId }) => {
      queryClient.setQueryData<CompetitionEntry[]>(competitionKeys.entries(competitionId), (entries) =>
        entries?.filter(({ id }) => id !== entryId),
      );
    },
    onSettled: refreshCompetitions,
  });
}

function refreshCompetitions(): void {
  void refreshQueries({ queryKey: competitionKeys.all });
  void refreshQueries({ queryKey: feedKeys.all });
}

interface KnownEntry {
  id: string;
  clapsCount: number;
  commentsCount: number;
}

/** Claps and comments of an entry, as a list said them at `knownAt` and as they have become since. */
export function useEntryReactions({ id, clapsCount, commentsCount }: KnownEntry, knownAt: number) {
  const {
    likes = clapsCount,
    isLiked,
    toggle,
  } = usePostLikes({
    contentId: id,
    type: 'ENTRY',
    known: { likes: clapsCount, knownAt },
    turnRound: ({ contentId }, profileId) => toggleEntryClap(contentId, profileId),
  });
  const comments = useCommentCount({ contentId: id, type: 'ENTRY' }, { comments: commentsCount, knownAt });
  return { claps: likes, hasClapped: isLiked, toggleClap: toggle, comments: comments ?? commentsCount };
}
