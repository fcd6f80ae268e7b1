/*
 * Answers the lists of the explore screen. Each resolver puts its rows in order, cuts them with
 * `first` and only then maps them to answers, so streams and addresses are made for delivered rows
 * alone. Songs, albums, videos and competitions pass through `publicOf` before anything else,
 * while artists come already ranked from `mostFollowedArtists`.
 */
import { isOverEverywhere } from '../competitions/deadline';
import { isPublic, mayOpen, newestFirst } from '../content/access';
import { countByContent } from '../content/counts';
import type { Content } from '../content/records';
import type { Database } from '../database';
import type { QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { streamOf } from '../media/playing';
import { albumAnswer, albumSongsAnswer, songAnswer } from '../music/resolvers';
import { mostFollowedArtists } from '../people/artists';
import { followedBy } from '../people/follows';
import { profilesOf } from '../profiles/ownership';
import type { Table } from '../table';
import { videoAnswer } from '../videos/resolvers';

/**
 * Holds when a query sends no limit, except for artists by genre, which then come in full.
 */
const COUNT = 10;

export const exploreQueries = {
  getTrendingTracks: (_, { limit }, context) =>
    first(limit, mostLikedFirst(context.database, context.database.songs)).map((song) => {
      // A song that the caller may not open stays in the list, but without an address to play.
      const stream = mayOpen(context, song) ? streamOf(context, song.mediaId) : null;
      return {
        ...songAnswer(context, song),
        isTrending: true,
        songUrl: stream?.url,
        songUrlExpiresIn: stream?.expiresIn,
      };
    }),

  getRecentReleasedAlbums(_, { limit }, context) {
    const likes = countByContent(context.database.likes);
    const albums = publicOf(context.database, context.database.albums).sort(newestFirst);
    return first(limit, albums).map((album) => ({
      ...albumAnswer(context, album),
      albumSongs: albumSongsAnswer(context, album),
      likeCount: likes.get(album.id) ?? 0,
    }));
  },

  getRecommendedVideos(_, { limit }, context) {
    const { database, origin, viewer } = context;
    const own = profilesOf(database, viewer).map(({ id }) => id);
    // The caller's own videos count as known too, so they are not recommended ahead of strangers'
    // work.
    const known = new Set([...own, ...followedBy(database, ...own)]);
    const isKnown = ({ profileId }: Content) => known.has(profileId);
    const videos = mostLikedFirst(database, database.videos);
    // `filter` keeps the order, so both halves stay most liked first. With A and C known and B and
    // D not, A, B, C, D becomes B, D, A, C.
    const newFirst = [...videos.filter((video) => !isKnown(video)), ...videos.filter(isKnown)];
    return first(limit, newFirst).map((video) => {
      const artist = database.profiles.get(video.profileId);
      return {
        ...videoAnswer(context, video),
        artistName: artist?.fullName,
        artistAvatar: addressOf(artist?.picture ?? null, origin),
      };
    });
  },

  getCurrentCompetitions(_, { limit }, context) {
    const { database, origin } = context;
    // What ends soonest comes first. Equal end dates compare as 0, which lets `newestFirst`
    // decide.
    const running = publicOf(database, database.competitions)
      .filter(({ endDate }) => !isOverEverywhere(endDate))
      .sort((a, b) => a.endDate.localeCompare(b.endDate) || newestFirst(a, b));
    return first(limit, running).map((competition) => {
      const artist = database.profiles.get(competition.profileId);
      // `hasAccess` is null when the competition is open to all, and true or false only when it is
      // exclusive.
      return {
        ...competition,
        hasAccess: competition.isExclusive ? mayOpen(context, competition) : null,
        imageUrl: addressOf(competition.cover, origin),
        artistName: artist?.fullName,
        artistUsername: artist?.username,
      };
    });
  },

  getArtistsByGenre(_, { genreId, limit }, { database, origin, viewer }) {
    const artists = mostFollowedArtists(database).filter(({ genreIds }) => genreIds.includes(genreId));
    // `??` lets a limit of 0 through, which gives an empty list and not the whole one.
    return first(limit ?? artists.length, artists).map((artist) => {
      const { id, userId, username, fullName, bio, createdAt } = artist;
      const picture = addressOf(artist.picture, origin);
      // The email is filled in only on the caller's own row.
      return {
        ...{ id, userId, username, fullName, bio, createdAt },
        email: userId === viewer.id ? viewer.email : null,
        profilePicture: picture,
        profilePictureUrl: picture,
        isActive: true,
      };
    });
  },
} satisfies QueryResolvers;

/**
 * A negative limit must become 0, because `slice(0, -3)` on ten rows would return seven.
 */
const first = <Row>(limit: number | null | undefined, rows: Row[]): Row[] =>
  rows.slice(0, Math.max(0, limit ?? COUNT));

const publicOf = <Row extends Content>(database: Database, table: Table<Row>): Row[] =>
  table.filter((content) => isPublic(database, content));

/**
 * Content without likes is missing from the map and counts as 0. Rows with equal likes are ordered
 * newest first.
 */
function mostLikedFirst<Row extends Content>(database: Database, table: Table<Row>): Row[] {
  const likes = countByContent(database.likes);
  return publicOf(database, table).sort(
    (a, b) => (likes.get(b.id) ?? 0) - (likes.get(a.id) ?? 0) || newestFirst(a, b),
  );
}
