import type { ImageSource } from '#/core/images/imageSource';
import { toMediaPosts } from '#/features/catalogue/posts/mappers';
import { useArtistSubscription } from '#/features/payments/subscriptions/subscribedArtists';
import { useArtistList, useTrendingArtists } from '#/features/people/artists/queries';
import { useArtistProfileStats, useProfile } from '#/features/profiles/queries';
import type { ArtistProfileStates } from './ArtistProfile';
import { type ArtistProfileView, getMockArtistProfile, toArtistView } from './artistProfileView';
import { findArtist, type SoughtArtist } from './findArtist';
import { type LoadState, loadStateOf } from './loadState';
import { useArtistContent } from './useArtistContent';
import { useArtistOwner } from './useArtistOwner';

export interface KnownArtist extends SoughtArtist {
  avatar?: ImageSource | null;
  profileId?: string | null;
}

/** An artist's page for those who visit it. Name and picture stand there at once, the rest follows. */
export function useFeedArtistProfile(known: KnownArtist) {
  const search = useArtistSearch(known);
  const profileId = search.isOver ? search.id || known.profileId || null : null;
  const { profile, isOwnProfile, ownerId, isOwnerKnown } = useArtistOwner(profileId, known.userId);
  const { data } = profile;
  const stats = useArtistProfileStats(profileId);
  const { content, states } = useArtistContent({ profileId, ownerId, isOwnerKnown });

  const name = data?.fullName.trim() || known.name;
  const isSubscribed = useArtistSubscription(name, profileId);

  const knownView = getMockArtistProfile(known);
  const view: ArtistProfileView = {
    ...(data ? toArtistView(data, { ...knownView, isVerified: true }) : knownView),
    ...(stats.data && {
      followersCount: String(stats.data.followersCount),
      // The viewer is one of them, also when the server hasn't counted again yet.
      subscribersCount: String(Math.max(stats.data.subscribersCount, isSubscribed ? 1 : 0)),
    }),
    ...content,
    posts: toMediaPosts(content.posts),
    profileId: profileId ?? undefined,
  };

  return {
    profile: view,
    isOwnProfile,
    isSubscribed,
    states: profileId
      ? { ...states, profile: bothOf(loadStateOf(profile), loadStateOf(stats)) }
      : everyStateIs(search.state),
  };
}

/** Mostly the artist's id is known, and nobody need be looked for. Some name the account instead. */
function useArtistSearch({ profileId, ...named }: KnownArtist) {
  const { data, failureCount } = useProfile(profileId || null, named.userId);
  const isNobodys = data === undefined && failureCount > 0;
  const enabled = !profileId || isNobodys;
  const trending = useTrendingArtists(undefined, { enabled });
  const artists = useArtistList({ enabled });
  const state = bothOf(loadStateOf(trending), loadStateOf(artists));
  const isOver = !enabled || !state.isLoading;
  // Two artists may have the same name: whoever has an id isn't looked for by that.
  const sought = profileId ? { name: '', userId: profileId } : named;
  const id = enabled && isOver ? findArtist(sought, trending.data ?? [], artists.data ?? []) : null;
  return { id, isOver, state: { ...state, isError: isOver && id === null } };
}

const everyStateIs = (state: LoadState): ArtistProfileStates => ({
  profile: state,
  posts: state,
  songs: state,
  albums: state,
  videos: state,
});

const bothOf = (one: LoadState, other: LoadState): LoadState => ({
  isLoading: one.isLoading || other.isLoading,
  isError: one.isError || other.isError,
  retry: () => {
    one.retry();
    other.retry();
  },
});
