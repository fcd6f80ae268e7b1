import { graphqlRequest } from '#/core/api/graphql';
import type { ApiSaveContentMutationVariables } from '#/core/api/operations.generated';
import { requireSuccess } from '#/core/api/requireSuccess';
import {
  GET_LIBRARY_ALBUMS_QUERY,
  GET_LIBRARY_PITCHES_QUERY,
  GET_LIBRARY_POSTS_QUERY,
  GET_LIBRARY_SONGS_QUERY,
  GET_LIBRARY_VIDEOS_QUERY,
  MY_LIBRARY_COUNTS_QUERY,
  SAVE_CONTENT_MUTATION,
  UNSAVE_CONTENT_MUTATION,
} from './documents';
import type {
  LibraryAlbum,
  LibraryCounts,
  LibraryPitch,
  LibraryPost,
  LibrarySong,
  LibraryVideo,
} from './records';

// Only one's own library can be asked for. The lists begin with what was saved last.

export async function getMyLibraryCounts(profileId: string): Promise<LibraryCounts> {
  const { counts } = (await graphqlRequest(MY_LIBRARY_COUNTS_QUERY, { profileId })).myLibraryCounts;
  return counts ?? NOTHING_SAVED;
}

const NOTHING_SAVED = { SONG: 0, VIDEO: 0, ALBUM: 0, PLEDGE: 0, POST: 0, PITCH: 0, total: 0 };

export async function getLibrarySongs(profileId: string): Promise<LibrarySong[]> {
  return (await graphqlRequest(GET_LIBRARY_SONGS_QUERY, { profileId })).getLibrarySongs.songs;
}

export async function getLibraryAlbums(profileId: string): Promise<LibraryAlbum[]> {
  return (await graphqlRequest(GET_LIBRARY_ALBUMS_QUERY, { profileId })).getLibraryAlbums.albums;
}

export async function getLibraryVideos(profileId: string): Promise<LibraryVideo[]> {
  return (await graphqlRequest(GET_LIBRARY_VIDEOS_QUERY, { profileId })).getLibraryVideos.videos;
}

export async function getLibraryPosts(profileId: string): Promise<LibraryPost[]> {
  return (await graphqlRequest(GET_LIBRARY_POSTS_QUERY, { profileId })).getLibraryPosts.posts;
}

export async function getLibraryPitches(profileId: string): Promise<LibraryPitch[]> {
  return (await graphqlRequest(GET_LIBRARY_PITCHES_QUERY, { profileId })).getLibraryPitches.pitches;
}

export type SavedThing = ApiSaveContentMutationVariables;

/** Into the library of a profile. Saving twice is no failure. */
export async function saveContent(thing: SavedThing): Promise<void> {
  await graphqlRequest(SAVE_CONTENT_MUTATION, thing);
}

/** Nor is unsaving what isn't saved. */
export async function unsaveContent(thing: SavedThing): Promise<void> {
  const answer = await graphqlRequest(UNSAVE_CONTENT_MUTATION, thing);
  requireSuccess(answer.unsaveContent);
}
