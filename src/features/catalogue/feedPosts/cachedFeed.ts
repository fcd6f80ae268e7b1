// What the feed has already brought of one artist, for screens that would otherwise wait for their own answers.
import { notifyManager } from '@tanstack/react-query';
import { useState, useSyncExternalStore } from 'react';
import { extractVideoId, POST_TYPE } from '#/core/constants/postTypes';
import { queryClient } from '#/core/query/queryClient';
import type { ArtistAlbum } from '../albums/records';
import { mapFeedPostToArtistPost } from '../posts/mappers';
import type { ArtistGridPost } from '../posts/records';
import type { ArtistSong } from '../songs/records';
import type { ArtistVideo } from '../videos/records';
import {
  type CachedFeed,
  type FeedPage,
  type FeedPost,
  type FeedSongPost,
  type FeedVideoPost,
  feedKeys,
} from './records';

/** Each post once, where it first stands, as the last list has it. */
export function getCachedFeedPostsForProfile(profileId: string): FeedPost[] {
  const posts = queryClient
    .getQueriesData<CachedFeed>({ queryKey: feedKeys.all })
    .flatMap(([, cached]) => cached?.pages ?? [])
    .flatMap((page) => page.posts)
    .filter(({ author, isGoingUp }) => author.profileId === profileId && !isGoingUp);
  return [...new Map(posts.map((post) => [post.id, post])).values()];
}

/** Gives another list only when posts came or went, or their likes or saves changed. */
export function useCachedFeedPostsForProfile(profileId: string | null | undefined): readonly FeedPost[] {
  const [read] = useState(createReader);
  return useSyncExternalStore(
    (notify) =>
      queryClient.getQueryCache().subscribe(
        notifyManager.batchCalls(({ query }) => {
          if (query.queryKey[0] === feedKeys.all[0]) notify();
        }),
      ),
    () => (profileId ? read(profileId) : NO_POSTS),
  );
}

const NO_POSTS: readonly FeedPost[] = [];

function createReader() {
  let last = { signature: '', posts: NO_POSTS };
  return (profileId: string) => {
    const posts = getCachedFeedPostsForProfile(profileId);
    const signature = JSON.stringify([
      profileId,
      posts.map(({ id, likes, isLiked, isBookmarked }) => [id, likes, isLiked, isBookmarked]),
    ]);
    if (signature !== last.signature) last = { signature, posts };
    return last.posts;
  };
}

interface ArtistContent {
  posts: ArtistGridPost[];
  songs: ArtistSong[];
  albums: ArtistAlbum[];
  videos: ArtistVideo[];
}

/** Events and competitions have no cells of this kind. */
export function mapCachedFeedToArtistContent(feedPosts: readonly FeedPost[]): ArtistContent {
  const content: ArtistContent = { posts: [], songs: [], albums: [], videos: [] };
  for (const post of feedPosts) {
    if (post.postType === POST_TYPE.POST) content.posts.push(mapFeedPostToArtistPost(post));
    if (post.postType === POST_TYPE.SONG) content.songs.push(mapFeedSongToArtistSong(post));
    if (post.postType === POST_TYPE.VIDEO) content.videos.push(mapFeedVideoToArtistVideo(post));
    if (post.postType === POST_TYPE.ALBUM) {
      content.albums.push({
        id: post.id,
        title: post.album.title,
        image: post.album.cover,
        likes: post.likes,
        favorite: post.isBookmarked,
        isLocked: post.isPremiumLocked,
        isLiked: post.isLiked,
      });
    }
  }
  return content;
}

/** Lists of an artist's content come without likes: this adds those that the feed knows, and the saves of songs. */
export function overlayFeedLikesOnArtistContent<Cell extends { id: string }>(
  cells: readonly Cell[],
  feedPosts: readonly FeedPost[],
): Cell[] {
  const postsById = new Map(feedPosts.map((post) => [post.id, post]));
  return cells.map((cell) => {
    const post = postsById.get(cell.id);
    if (!post) return cell;
    const { likes, isLiked, isBookmarked } = post;
    const save = post.postType === POST_TYPE.SONG && { isBookmarked };
    return { ...cell, likes, isLiked, ...save };
  });
}

/** The first video of a list, for a player that begins with the feed's. None does yet. */
export function getCachedVideoIdFromPosts(posts: readonly FeedPost[]): string | null {
  return posts.find(({ postType }) => postType === POST_TYPE.VIDEO)?.id ?? null;
}

/** Shows a save made elsewhere in all feed lists. */
export function patchFeedPostBookmark(id: string, isBookmarked: boolean): void {
  patchFeedPosts(id, (post) => ({ ...post, isBookmarked }));
}

/** Changes a post in all feed lists. They stay as old as they are. */
export function patchFeedPosts(id: string, change: (post: FeedPost) => FeedPost): void {
  for (const { queryKey, state } of queryClient.getQueryCache().findAll({ queryKey: feedKeys.all })) {
    queryClient.setQueryData<CachedFeed>(
      queryKey,
      (cached) =>
        cached && {
          ...cached,
          pages: cached.pages.map((page) => ({
            ...page,
            posts: page.posts.map((post) =>
              extractVideoId(post.id) === extractVideoId(id) ? change(post) : post,
            ),
          })),
        },
      { updatedAt: state.isInvalidated ? 0 : state.dataUpdatedAt },
    );
  }
}

/** Shows what a profile has just made at the top of its lists, until the server's lists have it too. */
export function prependCreatedPostToFeed(post: FeedPost, profileId: string | null): void {
  for (const key of feedKeys.lists(profileId)) {
    const cached = queryClient.getQueryData<CachedFeed>(key);
    if (cached) {
      queryClient.setQueryData<CachedFeed>(key, withPostFirst(cached, post));
    } else {
      const page: FeedPage = { posts: [post], hasMore: false, nextCursor: null };
      // Stale from the start: it isn't the list, only what is known of it.
      queryClient.setQueryData<CachedFeed>(key, { pages: [page], pageParams: [null] }, { updatedAt: 0 });
    }
  }
}

function withPostFirst({ pages, pageParams }: CachedFeed, post: FeedPost): CachedFeed {
  return {
    pageParams,
    pages: pages.map((page, index) => {
      const others = page.posts.filter(({ id }) => id !== post.id);
      return { ...page, posts: index === 0 ? [post, ...others] : others };
    }),
  };
}

function mapFeedSongToArtistSong(post: FeedSongPost): ArtistSong {
  return {
    id: post.id,
    title: post.song.title,
    image: post.song.cover,
    likes: post.likes,
    duration: '',
    favorite: false,
    locked: post.isPremiumLocked,
    isExclusive: post.isPremiumLocked,
    isLiked: post.isLiked,
    isBookmarked: post.isBookmarked,
  };
}

function mapFeedVideoToArtistVideo(post: FeedVideoPost): ArtistVideo {
  return {
    id: post.id,
    title: post.video.title,
    createdAt: post.createdAt,
    image: post.video.cover,
    videoUrl: post.video.videoUrl,
    likes: post.likes,
    comments: post.comments ?? 0,
    hasStar: post.isPremiumLocked,
    isLocked: post.isPremiumLocked,
    isLiked: post.isLiked,
  };
}
