/*
 * Writes posts, songs, albums, videos, events and competitions into the database from hand-written
 * lists, along with their reactions, media and competition entries. `seedVersion` goes through the
 * lists once for a given version number, and its inner helper `publish` derives the fields that
 * all six kinds share. Version 0 is the lists as written; higher ones vary the texts and move the
 * dates back. Songs and albums can take the artist's name from the profile, so accounts have to be
 * seeded first.
 */
import type { Content } from '../content/records';
import type { Database } from '../database';
import { dayOf } from '../days';
import type { CommentContentType } from '../graphql/resolvers.generated';
import { profileId } from './accounts';
import { COMPETITIONS } from './competitions';
import { seedEntries } from './entries';
import { EVENTS } from './events';
import { genreId } from './genres';
import { dayFromToday, momentAgo } from './moments';
import { ALBUMS, SONGS } from './music';
import { POSTS } from './posts';
import { seedReactions } from './reactions';
import type { SeededContent } from './records';
import { seedId } from './seedId';
import { VIDEOS } from './videos';

/** Everything once, and then again in other versions, further back in time, until there are `wanted` items. */
export function seedContent(database: Database, wanted = 0) {
  const { posts, songs, albums, videos, events, competitions } = database;
  const tables = [posts, songs, albums, videos, events, competitions];
  let version = 0;
  // The check comes after the work, so version 0 is written even when `wanted` is 0. Versions are
  // added whole, so the total can end up above `wanted`.
  do {
    seedVersion(database, version++);
  } while (tables.reduce((sum, table) => sum + table.size, 0) < wanted);
}

const VERSIONS = ['live', 'demo', 'acoustic', 'late take', 'for two', 'in the rain', 'radio edit', 'slow'];

function seedVersion(database: Database, version: number) {
  // Version 1 gives “(live)” and version 8 “(slow)”. From 9 on the names start over and the number
  // is added, as in “(live 9)”, so titles stay distinct.
  const again =
    version === 0
      ? ''
      : ` (${VERSIONS[(version - 1) % VERSIONS.length]}${version > VERSIONS.length ? ` ${version}` : ''})`;
  const titled = (title: string) => title + again;

  // Takes author, age and exclusivity out of the seeded item, passes what is left to the reactions
  // and returns the common fields for the caller to spread into its record.
  const publish = (type: CommentContentType, seeded: SeededContent, name: string): Content => {
    const { by, age, isExclusive = false, ...reactions } = seeded;
    // An age of 4h becomes “4h 40w 14m” in version 2. The 20 weeks are the same 140 days by which
    // events and competitions move their dates below.
    const createdAt = momentAgo(`${age} ${version * 20}w ${version * 7}m`);
    // Callers put the kind before the title, so a song and a video of one artist can share a title
    // without sharing an id. Posts have no title and use their text.
    const id = seedId(`${by} ${name} ${version}`);
    seedReactions(database, type, { id, createdAt }, reactions);
    return { id, profileId: profileId(by), isExclusive, isPublished: true, createdAt, updatedAt: createdAt };
  };

  // The index wraps around: in version 1 the last post borrows the first sentence of the first
  // post.
  POSTS.forEach((post, index) => {
    // Another version of a post goes on with the beginning of another one.
    const more =
      version === 0 ? '' : ` ${POSTS[(index + version) % POSTS.length]?.text.split(/(?<=[.!?])\s/)[0]}`;
    database.posts.add({
      ...publish('POST', post, post.text),
      text: post.text + more,
      images: (post.pictures ?? []).map(pictureKey),
    });
  });

  for (const { title, file, seconds, genre, mainArtist, ...song } of SONGS) {
    const content = publish('SONG', song, `song ${title}`);
    // Without a written main artist, the full name on the publishing profile is used.
    database.songs.add({
      ...content,
      mediaId: mediumId(database, content, 'AUDIO', file),
      title: titled(title),
      mainArtist: mainArtist ?? database.profiles.get(content.profileId)?.fullName ?? '',
      genreId: genreId(genre),
      isrc: null,
      artwork: pictureKey(`sleeves/${file}`),
      duration: seconds,
    });
  }

  for (const { title, artwork, genre, mainArtists, text, tracks, ...album } of ALBUMS) {
    const content = publish('ALBUM', album, `album ${title}`);
    // Track ids build on the album's id, which already differs by version, so only the names
    // within one album must be unique. A track is exclusive as soon as its third element is there,
    // whatever its value.
    database.albums.add({
      ...content,
      title: titled(title),
      description: text,
      mainArtists: mainArtists ?? database.profiles.get(content.profileId)?.fullName ?? '',
      genreId: genreId(genre),
      artwork: pictureKey(`sleeves/${artwork}`),
      tracks: tracks.map(([name, file, exclusive]) => ({
        id: seedId(`${content.id} ${name}`),
        mediaId: mediumId(database, content, 'AUDIO', file),
        title: name,
        isrc: null,
        isExclusive: exclusive !== undefined,
        isPublished: true,
      })),
    });
  }

  for (const { title, file, text, ...video } of VIDEOS) {
    const content = publish('VIDEO', video, `video ${title}`);
    database.videos.add({
      ...content,
      mediaId: mediumId(database, content, 'VIDEO', file),
      title: titled(title),
      description: text,
      cover: pictureKey(`stills/${file}`),
    });
  }

  // An event 30 days ahead in version 0 lies 110 days back in version 1, so the repeats fill up
  // the past.
  for (const event of EVENTS) {
    const { title, inDays, time, venue, address, at, text, tickets = [], cover } = event;
    database.events.add({
      ...publish('EVENT', event, `event ${title}`),
      title: titled(title),
      date: dayFromToday(inDays - version * 140),
      time,
      venueName: venue,
      address,
      latitude: at[0],
      longitude: at[1],
      details: text,
      ticketLinks: tickets,
      cover: pictureKey(cover),
      feedPicture: null,
    });
  }

  // `competition` keeps the number of entries and their files, because `seedEntries` needs them at
  // the end.
  for (const { title, short, text, endsIn, cover, takes, ...competition } of COMPETITIONS) {
    const content = publish('COMPETITION', competition, `competition ${title}`);
    database.competitions.add({
      ...content,
      title: titled(title),
      shortInfo: short,
      description: text,
      startDate: dayOf(new Date(content.createdAt)),
      endDate: dayFromToday(endsIn - version * 140),
      entryMethods: takes,
      cover: pictureKey(cover),
      feedPicture: null,
      video: null,
      audio: null,
    });
    seedEntries(database, content, competition);
  }
}

/**
 * Names under `videos/` sit directly in `uploads`, all others in `uploads/images`.
 */
const pictureKey = (name: string) =>
  name.startsWith('videos/') ? `uploads/${name}.jpg` : `uploads/images/${name}.jpg`;

/** A file that several songs or albums use is one medium. */
function mediumId(database: Database, { profileId }: Content, type: 'AUDIO' | 'VIDEO', file: string): string {
  // The id comes from the key alone, so later versions find the medium already there and reuse it.
  // It keeps the profile that used the file first, even if another artist's song shares it.
  const key = type === 'AUDIO' ? `media/songs/${file}.m4a` : `media/videos/${file}.mp4`;
  const id = seedId(key);
  if (!database.media.get(id)) {
    database.media.add({ id, profileId, key, type, visibility: 'PUBLIC', isConfirmed: true });
  }
  return id;
}
