import { useSwitches } from '#/core/query/switches';
import { type FollowOptions, useCreateFollowArtist, useFollowedArtists, useUnfollowArtist } from './queries';

/** Whom the viewer follows, as they see it. */
export function useFollowing(options?: FollowOptions) {
  const { data: followed = [], dataUpdatedAt, isLoading, failureCount } = useFollowedArtists();
  const { mutateAsync: follow } = useCreateFollowArtist(options);
  const { mutateAsync: unfollow } = useUnfollowArtist(options);
  const { isOn, toggle } = useSwitches({
    kind: 'follow',
    isKnownOn: (artistId) => followed.some(({ id }) => id === artistId),
    knownAt: dataUpdatedAt,
    send: (artistId, isFollowed) => (isFollowed ? follow : unfollow)(artistId),
  });

  return {
    /** Nothing is known yet. After a first failure nobody waits for the list any more. */
    isLoading: isLoading && failureCount === 0,
    isFollowing: isOn,
    toggleFollow: toggle,
  };
}
