import { AppError } from '#/core/api/appError';
import { graphqlRequest } from '#/core/api/graphql';
import { GET_PLAY_ALBUM_LISTS_QUERY, GET_PLAY_SONG_LISTS_QUERY } from './documents';

/** A song, with its artist's songs around it. */
export async function getPlaySongLists(profileId: string, songId: string) {
  const { getPlaySongLists: answer } = await graphqlRequest(GET_PLAY_SONG_LISTS_QUERY, { profileId, songId });
  return itemsOf(answer, 'Failed to fetch play song lists');
}

/** A track, with its album's others around it. */
export async function getPlayAlbumLists(
  profileId: string,
  albumId: string,
  songId: string,
  shuffle: boolean,
) {
  const variables = { profileId, albumId, songId, shuffle };
  const { getPlayAlbumLists: answer } = await graphqlRequest(GET_PLAY_ALBUM_LISTS_QUERY, variables);
  return itemsOf(answer, 'Failed to fetch play album lists');
}

function itemsOf<Item>(
  {
    success,
    message,
    data,
  }: { success: boolean | null; message: string | null; data: { items: Item[] } | null },
  failure: string,
): Item[] {
  if (!success || !data) throw new AppError({ message: message || failure, code: 'REFUSED' });
  return data.items;
}
