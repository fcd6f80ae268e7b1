/*
 * Fetches one item of a given kind and offers it in a common form, so that the screen needn't know
 * which query answered. All the queries are called, but only the one for `kind` gets the id. The
 * caller first reads `profileId` from the result, finds the author with it, and then passes that
 * author to `toFeedPost`.
 */
import { POST_TYPE, type PostType } from '#/core/constants/postTypes';
import { artistPicture } from '#/core/images/artistPicture';
import { getImageSource } from '#/core/images/imageSource';
import { useSession } from '#/core/session/sessionStore';
import { useAlbumById } from '#/features/catalogue/albums/queries';
import { useEventById } from '#/features/catalogue/events/queries';
import type { ArtistEvent } from '#/features/catalogue/events/records';
import {
  mapAlbumToFeedPost,
  mapEventToFeedPost,
  mapSongToFeedPost,
  mapVideoToFeedPost,
} from '#/features/catalogue/feedPosts/mappers';
import type { FeedAuthor, FeedPost } from '#/features/catalogue/feedPosts/records';
import { mapPostToFeedPost } from '#/features/catalogue/posts/mappers';
import { usePostById } from '#/features/catalogue/posts/queries';
import { useSongById } from '#/features/catalogue/songs/queries';
import { useVideoById } from '#/features/catalogue/videos/queries';
import type { KnownArtist } from '../useFeedArtistProfile';

/** What "/artist-posts" shows alone when its route names the kind. */
export type MediaKind = Exclude<PostType, 'post' | 'competition'>;

interface ChosenPost {
  kind: MediaKind | typeof POST_TYPE.POST;
  id: string | null;
  artist: KnownArtist;
}

/** One thing by its id. It tells whose it is, but for a song, which is looked for in its artist's list. */
export function useChosenPost({ kind, id, artist }: ChosenPost) {
  const { user } = useSession();
  // Hooks must run in the same order on every render, so none may be skipped; the unwanted ones
  // get null instead. For a video with id "v1", `useVideoById` receives "v1" and the other four
  // null.
  const idOf = (wanted: PostType) => (kind === wanted ? id : null);
  const post = usePostById(idOf(POST_TYPE.POST), artist.userId);
  const event = useEventById(idOf(POST_TYPE.EVENT));
  const video = useVideoById(idOf(POST_TYPE.VIDEO));
  const album = useAlbumById(idOf(POST_TYPE.ALBUM), user?.id);
  // A song can't be found by its id alone. If the route doesn't name the artist, the viewer's own
  // profile is searched.
  const song = useSongById(idOf(POST_TYPE.SONG), artist.profileId || user?.profileId || null);
  // The keys have to equal the values of `kind`, which picks its query by name.
  const query = { post, event, video, album, song }[kind];

  return {
    query,
    profileId: query.data?.profileId ?? null,
    // The author is an argument because it depends on the `profileId` returned above. Null means
    // that the item hasn't come.
    toFeedPost(author: FeedAuthor): FeedPost | null {
      if (post.data) return mapPostToFeedPost(post.data, author);
      if (event.data) return toEventPost(event.data, author);
      if (video.data) return mapVideoToFeedPost(video.data, author);
      if (album.data) return mapAlbumToFeedPost(album.data, author);
      if (song.data) return mapSongToFeedPost(song.data, author);
      return null;
    },
  };
}

/** An event by itself doesn't tell when it was published. */
function toEventPost(event: ArtistEvent, author: FeedAuthor): FeedPost {
  // The event's own artist name and picture win over the author's. A blank name falls back to
  // `author.name`, and a missing picture to the author's avatar, then to the general one.
  const host: FeedAuthor = {
    ...author,
    name: event.artistName?.trim() || author.name,
    avatar: getImageSource(event.artistPicture) ?? author.avatar ?? artistPicture(null),
  };
  return { ...mapEventToFeedPost({ ...event, isExclusive: false, createdAt: '' }, host), createdAt: '' };
}
