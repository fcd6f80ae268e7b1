import { AppError } from '#/core/api/appError';
import { graphqlRequest } from '#/core/api/graphql';
import { messageOf } from '#/core/api/messageOf';
import { requireSuccess } from '#/core/api/requireSuccess';
import { getSavedSession } from '#/core/session/sessionStore';
import { requireProfileId } from '#/features/profiles/service';
import {
  CREATE_FOLLOW_ARTIST_MUTATION,
  GET_ARTIST_FOLLOWERS_QUERY,
  GET_ARTIST_LIST_QUERY,
  GET_FOLLOWED_ARTIST_LIST_QUERY,
  GET_TRENDING_ARTISTS_QUERY,
  GET_UNFOLLOWED_ARTIST_LIST_QUERY,
  UNFOLLOW_ARTIST_MUTATION,
} from './documents';
import type { ArtistFollower, ArtistSummary, TrendingArtist } from './records';

export async function getArtistList(): Promise<ArtistSummary[]> {
  return (await graphqlRequest(GET_ARTIST_LIST_QUERY)).getArtistList;
}

/** A refusal that a profile without a list may get. */
const NOTHING_FOLLOWED = 'Failed to fetch followed artist list';

/** Whom a profile follows; without an id, whom the viewer follows. */
export async function getFollowedArtistList(profileId?: string | null): Promise<ArtistSummary[]> {
  const id = await requireProfileId(profileId);
  try {
    const [answer, artists] = await Promise.all([
      graphqlRequest(GET_FOLLOWED_ARTIST_LIST_QUERY, { profileId: id }),
      getArtistList(),
    ]);
    return findListedArtists(answer.getFollowedArtistList, artists);
  } catch (error) {
    if (messageOf(error).includes(NOTHING_FOLLOWED)) return [];
    throw error;
  }
}

/**
 * The rows as the full list has them. All profiles of an account share its address, so that it counts only for a row
 * whose id the list doesn't have.
 */
function findListedArtists(rows: ArtistSummary[], artists: ArtistSummary[]): ArtistSummary[] {
  const byId = new Map(artists.map((artist) => [artist.id, artist]));
  const byName = new Map(artists.map((artist) => [nameOf(artist), artist]));
  return rows.map((row) => byId.get(row.id) ?? (nameOf(row) ? byName.get(nameOf(row)) : undefined) ?? row);
}

const nameOf = ({ email, username }: ArtistSummary) => email || username;

/** Whom the viewer could still follow. */
export async function getUnfollowedArtistList(): Promise<ArtistSummary[]> {
  const profileId = await requireProfileId();
  const answer = await graphqlRequest(GET_UNFOLLOWED_ARTIST_LIST_QUERY, { profileId });
  return answer.getUnfollowedArtistList;
}

/** All of them without a limit. */
export async function getTrendingArtists(limit?: number): Promise<TrendingArtist[]> {
  const { getTrendingArtists: artists } = await graphqlRequest(GET_TRENDING_ARTISTS_QUERY, { limit });
  return artists;
}

export async function getArtistFollowers(artistProfileId: string): Promise<ArtistFollower[]> {
  const answer = await graphqlRequest(GET_ARTIST_FOLLOWERS_QUERY, { profileId: artistProfileId });
  return answer.getArtistFollowers;
}

/** As the viewer. A refusal is a failure with the server's words. */
export async function createFollowArtist(artistProfileId: string): Promise<void> {
  const fanId = await requireProfileId();
  if (artistProfileId === fanId || artistProfileId === getSavedSession()?.user.id) {
    throw new AppError({ message: 'You cannot follow your own profile', code: 'REFUSED' });
  }
  const answer = await graphqlRequest(CREATE_FOLLOW_ARTIST_MUTATION, { fanId, artistProfileId });
  requireSuccess(answer.createFollowArtist);
}

/** As the viewer. Nobody need have followed the artist before. */
export async function unfollowArtist(artistProfileId: string): Promise<void> {
  const fanId = await requireProfileId();
  const answer = await graphqlRequest(UNFOLLOW_ARTIST_MUTATION, { fanId, artistProfileId });
  const { message } = answer.unfollowArtist;
  if (!message?.toLowerCase().includes('not following')) requireSuccess(answer.unfollowArtist);
}
