import { create } from 'zustand';
import { onPersonLeaves, rememberPerson } from '#/core/session/personLeaves';
import { getSavedSession, useSession } from '#/core/session/sessionStore';
import { type FollowOptions, useCreateFollowArtist, useFollowedArtists, useUnfollowArtist } from './queries';

interface Wish {
  isFollowed: boolean;
  /** When the server had done it; endless until it answers. */
  fulfilledAt: number;
}

/** What was last wanted of an artist, on whichever screen. Each of a person's profiles follows for itself. */
const useWishes = create<Readonly<Record<string, Wish | undefined>>>(() => ({}));

const keyOf = (followerId: string | null | undefined, artistId: string) => `${followerId} ${artistId}`;

onPersonLeaves(() => useWishes.setState({}, true));

/**
 * Whom the viewer follows, as they see it: a tap shows at once and is taken back when it fails. For each artist one
 * request runs at a time, so that the server ends up with the last wish, also when the screen has gone.
 */
export function useFollowing(options?: FollowOptions) {
  const { data: followed = [], dataUpdatedAt, isLoading, failureCount } = useFollowedArtists();
  const { mutateAsync: follow } = useCreateFollowArtist(options);
  const { mutateAsync: unfollow } = useUnfollowArtist(options);
  const followerId = useSession().user?.profileId;
  const wishes = useWishes();

  const isFollowing = (artistId: string) => {
    const wish = wishes[keyOf(followerId, artistId)];
    // A list that has come since knows better.
    return wish && wish.fulfilledAt > dataUpdatedAt
      ? wish.isFollowed
      : followed.some(({ id }) => id === artistId);
  };

  const toggleFollow = async (artistId: string) => {
    const key = keyOf(followerId, artistId);
    const getWish = () => useWishes.getState()[key];
    const setWish = (wish: Wish) => useWishes.setState({ [key]: wish });

    let isFollowed = isFollowing(artistId);
    const isSending = getWish()?.fulfilledAt === Infinity;
    setWish({ isFollowed: !isFollowed, fulfilledAt: Infinity });
    if (isSending) return;

    const isStillHere = rememberPerson();
    const isSameProfile = () => getSavedSession()?.user.profileId === followerId;
    try {
      while (isStillHere() && isSameProfile() && getWish()?.isFollowed !== isFollowed) {
        await (isFollowed ? unfollow : follow)(artistId);
        isFollowed = !isFollowed;
      }
    } catch {
      // The button falls back to what is true.
    }
    if (isStillHere()) setWish({ isFollowed, fulfilledAt: Date.now() });
  };

  return {
    /** Nothing is known yet. After a first failure nobody waits for the list any more. */
    isLoading: isLoading && failureCount === 0,
    isFollowing,
    toggleFollow,
  };
}
