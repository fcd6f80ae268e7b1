import type { FeedAuthor } from '#/features/catalogue/feedPosts/records';
import { toFeedAuthor } from '#/features/catalogue/posts/mappers';
import type { UserProfile } from '#/features/profiles/records';
import type { KnownArtist } from '../useFeedArtistProfile';

/** Whose cards they are: until the profile has come, as far as the screen before has told. */
export function toListAuthor(profile: UserProfile | undefined, known: KnownArtist): FeedAuthor {
  if (profile) return toFeedAuthor(profile);
  const { name, avatar, profileId, userId } = known;
  const author = toFeedAuthor({ fullName: name, profileId: profileId ?? '', userId: userId ?? '' });
  return { ...author, avatar: avatar ?? author.avatar };
}
