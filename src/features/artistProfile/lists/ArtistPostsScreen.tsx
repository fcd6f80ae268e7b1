/*
 * Shows an artist's posts starting with the chosen one, or a single item of another kind, as the
 * route params tell. Data comes in steps: the chosen item may reveal its profile, the profile
 * settles the owner, and only then is the list asked for. Both results become feed cards, gain the
 * known reactions and go to `ArtistCards`.
 */
import { useLocalSearchParams } from 'expo-router';
import { POST_TYPE } from '#/core/constants/postTypes';
import { getRouteParam } from '#/core/navigation/parameters';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useCachedFeedPostsForProfile } from '#/features/catalogue/feedPosts/cachedFeed';
import type { FeedPost } from '#/features/catalogue/feedPosts/records';
import { mapPostToFeedPost } from '#/features/catalogue/posts/mappers';
import { usePostsByArtistProfile } from '#/features/catalogue/posts/queries';
import { type LoadState, loadStateOf } from '../loadState';
import { useArtistOwner } from '../useArtistOwner';
import { useOpenedArtist } from '../useOpenedArtist';
import { ArtistCards } from './ArtistCards';
import { toListAuthor } from './listAuthor';
import { useListFrom } from './listOrder';
import { type MediaKind, useChosenPost } from './useChosenPost';
import { useKnownReactions } from './useKnownReactions';

const TITLES = { post: 'posts', event: 'events', video: 'videos', album: 'albums', song: 'songs' } as const;

/** An artist's posts, from the one that was pressed on; or one thing alone, of whatever kind. */
export function ArtistPostsScreen() {
  const t = useTranslation('Feed.artistProfile.tabs');
  const { user } = useSession();
  const params = useLocalSearchParams();
  const artist = useOpenedArtist();
  const postId = getRouteParam(params.postId)?.trim() || null;
  // An unknown or missing type counts as a post, and so does "competition", which `toMediaKind`
  // doesn't list.
  const kind = toMediaKind(getRouteParam(params.postType)?.trim()) ?? POST_TYPE.POST;
  const isSingle = kind !== POST_TYPE.POST || getRouteParam(params.single) === 'true';

  const chosen = useChosenPost({ kind, id: postId, artist });
  // The viewer's own profile is the last resort, and only without a `postId`: otherwise an item
  // whose artist isn't known yet would pass for the viewer's.
  const profileId = chosen.profileId || artist.profileId || (postId ? null : user?.profileId) || null;
  const { profile, ownerId, isOwnerKnown, isOwnProfile } = useArtistOwner(profileId, artist.userId);
  const list = usePostsByArtistProfile(isSingle || !isOwnerKnown ? null : profileId, ownerId);

  const author = toListAuthor(profile.data, { ...artist, profileId });
  const ordered = useListFrom(list.data ?? [], postId).map((post) => mapPostToFeedPost(post, author));
  const single = chosen.toFeedPost(author);
  const isListed = ordered.some(({ id }) => id === postId);
  // The chosen post goes in front only while the list lacks it, so it can be read before the list
  // arrives and never stands there twice.
  const known = useKnownReactions(single && !isListed ? [single, ...ordered] : ordered, profileId, kind);

  // A list that nobody was led to by one of its posts shows at least what the feed has brought.
  const fromFeed = useCachedFeedPostsForProfile(postId || !list.isFetched ? null : profileId);
  const posts = known.length > 0 ? known : preferPhotoPosts(fromFeed);

  // Without a profile no list is requested, so the chosen item's query has to tell the state. If
  // there is no `postId` either, that query has nothing to fetch and would look like loading for
  // good, hence `NOTHING`.
  const shown = isSingle || !profileId ? chosen.query : list;
  return (
    <ArtistCards
      title={t(TITLES[kind])}
      posts={posts}
      state={shown === chosen.query && !postId ? NOTHING : loadStateOf(shown)}
      onRefresh={() => shown.refetch()}
      isOwnProfile={isOwnProfile}
    />
  );
}

const NOTHING: LoadState = { isLoading: false, isError: false, retry: () => {} };

function toMediaKind(name: string | undefined): MediaKind | undefined {
  const kinds = [POST_TYPE.EVENT, POST_TYPE.VIDEO, POST_TYPE.ALBUM, POST_TYPE.SONG];
  return kinds.find((kind) => kind === name);
}

/**
 * Other kinds are dropped only if at least one real post remains; a feed of videos alone is kept
 * whole.
 */
function preferPhotoPosts(posts: readonly FeedPost[]): readonly FeedPost[] {
  const photoPosts = posts.filter(({ postType }) => postType === POST_TYPE.POST);
  return photoPosts.length > 0 ? photoPosts : posts;
}
