import type { UseQueryResult } from '@tanstack/react-query';
import { mapAlbumToArtistAlbum } from '#/features/catalogue/albums/mappers';
import { useAlbumsByArtistProfile } from '#/features/catalogue/albums/queries';
import {
  mapCachedFeedToArtistContent,
  overlayFeedLikesOnArtistContent,
  useCachedFeedPostsForProfile,
} from '#/features/catalogue/feedPosts/cachedFeed';
import { mapPostToArtistPost } from '#/features/catalogue/posts/mappers';
import { usePostsByArtistProfile } from '#/features/catalogue/posts/queries';
import { mapSongToArtistSong } from '#/features/catalogue/songs/mappers';
import { useSongsByArtistProfile } from '#/features/catalogue/songs/queries';
import { mapVideoToArtistVideo } from '#/features/catalogue/videos/mappers';
import { useVideosByArtistProfile } from '#/features/catalogue/videos/queries';
import { loadStateOf } from './loadState';

interface ArtistContentOptions {
  profileId: string | null;
  /** The account that owns the profile; null for the viewer's own. */
  ownerId: string | null;
  /** False while the owner is still asked for: each list is asked for once, and not again with its owner. */
  isOwnerKnown: boolean;
}

/**
 * What an artist has published, but for events and competitions. Until music and videos have come, their place is
 * taken by what the feed has already brought.
 */
export function useArtistContent({ profileId, ownerId, isOwnerKnown }: ArtistContentOptions) {
  const id = isOwnerKnown ? profileId : null;
  const posts = usePostsByArtistProfile(id, ownerId);
  const songs = useSongsByArtistProfile(id, ownerId);
  const albums = useAlbumsByArtistProfile(id, ownerId);
  const videos = useVideosByArtistProfile(id, ownerId);
  const feedPosts = useCachedFeedPostsForProfile(profileId);
  const known = mapCachedFeedToArtistContent(feedPosts);

  const cellsOf = <Item, Cell extends { id: string }>(
    { data }: UseQueryResult<Item[]>,
    toCell: (item: Item) => Cell,
    knownCells: Cell[],
  ) => overlayFeedLikesOnArtistContent(data?.map((item) => toCell(item)) ?? knownCells, feedPosts);

  return {
    content: {
      posts: cellsOf(posts, mapPostToArtistPost, []),
      songs: cellsOf(songs, mapSongToArtistSong, known.songs),
      albums: cellsOf(albums, mapAlbumToArtistAlbum, known.albums),
      videos: cellsOf(videos, mapVideoToArtistVideo, known.videos),
    },
    states: {
      posts: loadStateOf(posts),
      songs: loadStateOf(songs),
      albums: loadStateOf(albums),
      videos: loadStateOf(videos),
    },
  };
}
