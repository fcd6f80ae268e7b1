import { useSwitches } from '#/core/query/switches';
import { type FollowOptions, useCreateFollowArtist, useFollowedArtists, useUnfollowArtist } from './queries';

interface FollowingOptions extends FollowOptions {
  /** What another list says of the one artist who is asked about. It counts while it isn't known whom the viewer follows. */
  isKnownFollowed?: boolean;
}

/** Whom the viewer follows, as they see it. */
export function useFollowing({ isKnownFollowed, ...options }: FollowingOptions = {}) {
  const { data: followed, dataUpdatedAt, isLoading, failureCount } = useFollowedArtists();
  const { mutateAsync: follow } = useCreateFollowArtist(options);
  const { mutateAsync: unfollow } = useUnfollowArtist(options);
  const { isOn, toggle } = useSwitches({
    kind: 'follow',
    isKnownOn: (artistId) => followed?.some(({ id }) => id === artistId) ?? isKnownFollowed ?? false,
    knownAt: dataUpdatedAt,
    send: (artistId, isFollowed) => (isFollowed ? follow : unfollow)(artistId),
  });

  return {
    /** Nothing is known yet. After a first failure nobody waits for the list any more. */
    isLoading: isLoading && failureCount === 0 && isKnownFollowed === undefined,
    isFollowing: isOn,
    toggleFollow: toggle,
  };
}
