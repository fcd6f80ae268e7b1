import { useSwitch, useSwitches } from '#/core/query/switches';
import { type FollowOptions, useCreateFollowArtist, useFollowedArtists, useUnfollowArtist } from './queries';

/** Whom the viewer follows, as they see it: for lists that ask about many. */
export function useFollowing() {
  const { isLoading, isFollowed, ...follows } = useFollows();
  const { isOn, toggle } = useSwitches({
    ...follows,
    isKnownOn: (artistId) => isFollowed(artistId) ?? false,
  });
  return { isLoading, isFollowing: isOn, toggleFollow: toggle };
}

interface ArtistFollowOptions extends FollowOptions {
  /** What another list says of this artist. It counts while it isn't known whom the viewer follows. */
  isKnownFollowed?: boolean;
}

/** Whether the viewer follows one artist. Null is nobody. */
export function useFollow(
  artistId: string | null,
  { isKnownFollowed, ...options }: ArtistFollowOptions = {},
) {
  const id = artistId ?? '';
  const { isLoading, isFollowed, ...follows } = useFollows(options);
  const { isOn, toggle } = useSwitch({
    ...follows,
    id,
    isKnownOn: isFollowed(id) ?? isKnownFollowed ?? false,
  });
  return {
    isLoading: isLoading && isKnownFollowed === undefined,
    isFollowing: isOn && artistId !== null,
    toggleFollow: () => {
      if (artistId !== null) void toggle();
    },
  };
}

function useFollows(options?: FollowOptions) {
  const { data: followed, dataUpdatedAt, isLoading, failureCount } = useFollowedArtists();
  const { mutateAsync: follow } = useCreateFollowArtist(options);
  const { mutateAsync: unfollow } = useUnfollowArtist(options);
  return {
    /** Nothing is known yet. After a first failure nobody waits for the list any more. */
    isLoading: isLoading && failureCount === 0,
    /** Undefined while it isn't known. */
    isFollowed: (artistId: string) => followed?.some(({ id }) => id === artistId),
    kind: 'follow',
    knownAt: dataUpdatedAt,
    send: (artistId: string, isWanted: boolean) => (isWanted ? follow : unfollow)(artistId),
  };
}
