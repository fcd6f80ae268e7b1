import type { ArtistAlbum } from '#/features/catalogue/albums/records';
import { ALBUM_COLUMNS, chunkItems, MEDIA_COLUMNS } from '#/features/catalogue/components/gridRows';
import type { ArtistEventSummary } from '#/features/catalogue/events/records';
import type { ArtistGridPost } from '#/features/catalogue/posts/records';
import type { ArtistSong } from '#/features/catalogue/songs/records';
import type { ArtistVideo } from '#/features/catalogue/videos/records';
import type { CompetitionSummary } from '#/features/competitions/records';
import type { ContentTab } from './profileTabs';

/** All that an artist has published. */
export interface PublishedLists {
  posts: readonly ArtistGridPost[];
  songs: readonly ArtistSong[];
  albums: readonly ArtistAlbum[];
  videos: readonly ArtistVideo[];
  events: readonly ArtistEventSummary[];
  competitions: readonly CompetitionSummary[];
}

/** A row of the page, which is one long list: only what is in sight is drawn, and asked for its likes. */
export type TabRow =
  | { kind: 'posts'; key: string; posts: ArtistGridPost[] }
  | { kind: 'videos'; key: string; videos: ArtistVideo[] }
  | { kind: 'albums'; key: string; albums: ArtistAlbum[] }
  | { kind: 'song'; key: string; song: ArtistSong; index: number }
  | { kind: 'event'; key: string; event: ArtistEventSummary }
  | { kind: 'competition'; key: string; competition: CompetitionSummary };

export function getTabRows(tab: ContentTab, lists: PublishedLists): TabRow[] {
  switch (tab) {
    case 'posts':
      return chunkItems(lists.posts, MEDIA_COLUMNS).map((posts) => ({
        kind: 'posts',
        key: keyOf(tab, posts),
        posts,
      }));
    case 'videos':
      return chunkItems(lists.videos, MEDIA_COLUMNS).map((videos) => ({
        kind: 'videos',
        key: keyOf(tab, videos),
        videos,
      }));
    case 'albums':
      return chunkItems(lists.albums, ALBUM_COLUMNS).map((albums) => ({
        kind: 'albums',
        key: keyOf(tab, albums),
        albums,
      }));
    case 'songs':
      return lists.songs.map((song, index) => ({
        kind: 'song',
        key: keyOf(tab, [song]),
        song,
        index,
      }));
    case 'events':
      return lists.events.map((event) => ({ kind: 'event', key: keyOf(tab, [event]), event }));
    case 'competitions':
      return lists.competitions.map((competition) => ({
        kind: 'competition',
        key: keyOf(tab, [competition]),
        competition,
      }));
  }
}

const keyOf = (tab: ContentTab, [first]: readonly { id: string }[]) => `${tab} ${first?.id}`;
