/*
 * Turns stored content into the items that a feed delivers. `feedItemsFor` first gathers likes,
 * comments and bookmarks, then returns one function for each kind of content, all of which read
 * from those lookups. `shared` fills in what the kinds have in common, and each function adds its
 * own. Exclusive content is still told to those who may not open it, with the closed parts left
 * out. The lookups are not refreshed, so the functions should serve one request and then be
 * dropped.
 */
import type { Competition } from '../competitions/records';
import { mayOpen } from '../content/access';
import { countByContent, countsAnswer } from '../content/counts';
import type { Content } from '../content/records';
import type { ArtistEvent } from '../events/records';
import { whatIsToldOf } from '../events/resolvers';
import type { RequestContext } from '../graphql/context';
import type {
  FeedAlbum,
  FeedCompetition,
  FeedEvent,
  FeedPost,
  FeedSong,
  FeedVideo,
} from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { streamOf } from '../media/playing';
import type { Album, Song } from '../music/records';
import type { Post } from '../posts/records';
import { whatIsSeenOf } from '../posts/resolvers';
import type { Video } from '../videos/records';

/**
 * `__typename` tells the members apart, so every function below has to set its own.
 */
export type FeedItem = FeedPost | FeedEvent | FeedSong | FeedAlbum | FeedVideo | FeedCompetition;

/** How each kind of content is told in the feed of somebody whose library is that of `readers`. */
export function feedItemsFor(context: RequestContext, readers: { id: string }[]) {
  const { database, origin } = context;
  // Counted once for the whole feed. Counting inside `shared` would go through both tables again
  // for every item.
  const likes = countByContent(database.likes);
  const comments = countByContent(database.comments);
  // Holds content ids only: a bookmark by one of the readers is enough, and without readers
  // nothing is bookmarked.
  const saved = new Set<string>();
  for (const { profileId, contentId } of database.savedContent) {
    if (readers.some(({ id }) => id === profileId)) saved.add(contentId);
  }

  // Content whose profile isn't found is still told, without a name and with a null picture handed
  // to `addressOf`.
  const shared = ({ id, profileId, isExclusive, createdAt, updatedAt }: Content) => {
    const artist = database.profiles.get(profileId);
    return {
      id,
      profileId,
      isExclusive,
      isBookmarked: saved.has(id),
      counts: countsAnswer(likes.get(id), comments.get(id)),
      createdAt,
      updatedAt,
      artistName: artist?.fullName,
      artistPicture: addressOf(artist?.picture ?? null, origin),
    };
  };

  return {
    // `whatIsSeenOf` is spread last, so its fields win over any of the same name in `shared`.
    post: (post: Post): FeedPost => ({
      __typename: 'FeedPost',
      type: 'post',
      ...shared(post),
      ...whatIsSeenOf(context, post),
    }),
    // The picture made for the feed goes before the cover, which steps in when there is none.
    event: (event: ArtistEvent): FeedEvent => ({
      __typename: 'FeedEvent',
      type: 'event',
      ...shared(event),
      title: event.title,
      date: event.date,
      coverImage: addressOf(event.feedPicture ?? event.cover, origin),
      ...whatIsToldOf(context, event),
    }),
    // A caller that has already decided on access can pass its verdict. The default is worked out
    // only when the argument is left out, as the feed does.
    song(song: Song, mayHear = mayOpen(context, song)): FeedSong {
      // Without access the title, artwork and the rest remain, and only the address and its expiry
      // are undefined.
      const stream = mayHear ? streamOf(context, song.mediaId) : null;
      return {
        __typename: 'FeedSong',
        type: 'song',
        ...shared(song),
        title: song.title,
        mainArtist: song.mainArtist,
        genreId: song.genreId,
        isrc: song.isrc,
        artWorkKey: song.artwork,
        artWorkUrl: addressOf(song.artwork, origin),
        isPublished: song.isPublished,
        songUrl: stream?.url,
        songUrlExpiresIn: stream?.expiresIn,
      };
    },
    // An album has no stream of its own, so nothing here asks for access.
    album: (album: Album): FeedAlbum => ({
      __typename: 'FeedAlbum',
      type: 'album',
      ...shared(album),
      title: album.title,
      description: album.description,
      mainArtists: album.mainArtists,
      genreId: album.genreId,
      artworkKey: album.artwork,
      artWorkUrl: addressOf(album.artwork, origin),
      isPublished: album.isPublished,
    }),
    video(video: Video): FeedVideo {
      // No stream is asked for unless the video may be opened. The cover is told either way.
      const stream = mayOpen(context, video) ? streamOf(context, video.mediaId) : null;
      return {
        __typename: 'FeedVideo',
        type: 'video',
        ...shared(video),
        title: video.title,
        description: video.description,
        coverImageKey: video.cover,
        coverImageUrl: addressOf(video.cover, origin),
        isPublished: video.isPublished,
        videoUrl: stream?.url,
        videoUrlExpiresIn: stream?.expiresIn,
      };
    },
    competition(competition: Competition): FeedCompetition {
      // Goes through all entries for each competition, which is bearable because only those on the
      // page are told.
      const entries = database.competitionEntries.filter(
        ({ competitionId }) => competitionId === competition.id,
      );
      // Only the description is withheld from those without access. `flatMap` drops entries whose
      // picture has no address, so avatars can be fewer than entries: three entries, one of them
      // without a picture, give two avatars and an `entryCount` of 3.
      return {
        __typename: 'FeedCompetition',
        type: 'competition',
        ...shared(competition),
        title: competition.title,
        shortInfo: competition.shortInfo,
        description: mayOpen(context, competition) ? competition.description : null,
        startDate: competition.startDate,
        endDate: competition.endDate,
        coverImage: addressOf(competition.feedPicture ?? competition.cover, origin),
        participantAvatars: entries.flatMap(
          ({ profileId }) => addressOf(database.profiles.get(profileId)?.picture ?? null, origin) ?? [],
        ),
        entryCount: entries.length,
      };
    },
  };
}
