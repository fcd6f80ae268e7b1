import { type SessionUser, useSession } from '#/core/session/sessionStore';
import type { FeedAuthor, FeedPost } from '#/features/catalogue/feedPosts/records';
import { useIsOwnArtist } from '#/features/people/artists/ownProfiles';
import { useArtistSubscription } from './subscribedArtists';

export function isOwnFeedAuthor(
  author: Pick<FeedAuthor, 'profileId' | 'userId'> | null | undefined,
  user: Pick<SessionUser, 'id' | 'profileId'> | null | undefined,
): boolean {
  if (!author || !user) return false;
  const isOwnProfile = Boolean(author.profileId) && author.profileId === user.profileId;
  return isOwnProfile || (Boolean(author.userId) && author.userId === user.id);
}

interface Lockable extends Pick<FeedPost, 'isExclusive'>, Partial<Pick<FeedPost, 'isPremiumLocked'>> {
  author: Pick<FeedAuthor, 'name' | 'profileId' | 'userId'>;
}

/** Whether the viewer must subscribe to see or hear something. Follows new subscriptions at once. */
export function usePremiumLock({ author, isExclusive, isPremiumLocked = false }: Lockable): boolean {
  const { user } = useSession();
  const isSubscribed = useArtistSubscription(author.name, author.profileId);
  const isShut = (isExclusive || isPremiumLocked) && !isSubscribed && !isOwnFeedAuthor(author, user);
  // Not every list says to which account an artist belongs.
  const isOwnArtist = useIsOwnArtist({ enabled: isShut });
  return isShut && !isOwnArtist(author.profileId);
}
