import { graphqlRequest } from '#/core/api/graphql';
import { isAnswerLost, sendAndCheck } from '#/core/api/onceSender';
import { requireSuccess } from '#/core/api/requireSuccess';
import { extractVideoId, POST_TYPE } from '#/core/constants/postTypes';
import { DELETE_ALBUM_MUTATION } from './albums/documents';
import { getAlbumById } from './albums/service';
import { DELETE_COMPETITION_MUTATION } from './competitions/documents';
import { DELETE_EVENT_MUTATION } from './events/documents';
import { getEventById } from './events/service';
import { DELETE_POST_MUTATION } from './posts/documents';
import { getPostById } from './posts/service';
import { evictContent, type PublishedContent, refreshLists } from './publishedLists';
import { DELETE_SONG_MUTATION } from './songs/documents';
import { getSongsByArtist } from './songs/service';
import { DELETE_VIDEO_MUTATION } from './videos/documents';
import { getVideoById } from './videos/service';

const listeners = new Set<(content: PublishedContent) => void>();

/** Registers who holds published things elsewhere than in the query cache, and must let go of what has been deleted. */
export function onContentDeleted(letGo: (content: PublishedContent) => void): void {
  listeners.add(letGo);
}

/** Deletes what a profile has published. A refusal fails with the server's words, and leaves everything as it is. */
export async function deleteContent(content: PublishedContent, profileId: string): Promise<void> {
  try {
    await sendAndCheck(
      async () => requireSuccess(await requestDeletion(content, profileId)),
      async (error) => {
        // An album's track is in no list of songs: who may not delete it alone has to hear that.
        if (content.postType === POST_TYPE.SONG && !isAnswerLost(error)) return false;
        return (await find(content, profileId)) === null;
      },
    );
  } catch (error) {
    // It may be gone all the same.
    refreshLists(content);
    throw error;
  }
  evictContent(content);
  for (const letGo of listeners) letGo(content);
}

async function requestDeletion({ id, postType }: PublishedContent, profileId: string) {
  switch (postType) {
    case POST_TYPE.POST:
      return (await graphqlRequest(DELETE_POST_MUTATION, { postId: id, profileId })).deletePost;
    case POST_TYPE.SONG:
      return (await graphqlRequest(DELETE_SONG_MUTATION, { songId: id, profileId })).deleteSong;
    case POST_TYPE.ALBUM: {
      const input = { albumId: id, profileId };
      return (await graphqlRequest(DELETE_ALBUM_MUTATION, { input })).deleteAlbum;
    }
    case POST_TYPE.VIDEO: {
      const variables = { videoId: extractVideoId(id), profileId };
      // The server takes its files away, too.
      const options = { timeoutMs: 60_000 };
      return (await graphqlRequest(DELETE_VIDEO_MUTATION, variables, options)).deleteVideo;
    }
    case POST_TYPE.EVENT:
      return (await graphqlRequest(DELETE_EVENT_MUTATION, { eventId: id, profileId })).deleteEvent;
    case POST_TYPE.COMPETITION: {
      const variables = { competitionId: id, profileId };
      return (await graphqlRequest(DELETE_COMPETITION_MUTATION, variables)).deleteCompetition;
    }
  }
}

/** Null when it is gone, undefined where nobody can tell. */
async function find(
  { id, postType }: PublishedContent,
  profileId: string,
): Promise<object | null | undefined> {
  switch (postType) {
    case POST_TYPE.POST:
      return getPostById(id);
    case POST_TYPE.SONG:
      return (await getSongsByArtist(profileId)).find((song) => song.id === id) ?? null;
    case POST_TYPE.ALBUM:
      return getAlbumById(id);
    case POST_TYPE.VIDEO:
      return getVideoById(extractVideoId(id));
    case POST_TYPE.EVENT:
      return getEventById(id);
  }
}
