import { artistPicture } from '#/core/images/artistPicture';
import { PLAYLIST_POSITION, type PlayerSong, type PlaylistItem, type PlaylistPosition } from './records';
import type { getPlaySongLists } from './service';

const { PREVIOUS, CURRENT, NEXT } = PLAYLIST_POSITION;

type ServerItem = Awaited<ReturnType<typeof getPlaySongLists>>[number];

export function mapPlaylistItems(items: readonly ServerItem[], knownAt: number): PlaylistItem[] {
  return items.map((item) => ({
    id: item.id,
    profileId: item.profileId,
    title: item.title,
    artist: item.artistName ?? '',
    cover: artistPicture(item.artWorkUrl),
    audioSource: item.songUrl || null,
    isExclusive: item.isExclusive ?? false,
    position: item.position,
    likeCount: item.counts?.likeCount ?? undefined,
    commentCount: item.counts?.commentCount ?? undefined,
    isBookmarked: item.isBookmarked ?? undefined,
    knownAt,
  }));
}

/** The song that plays; none while a song plays that has no window. */
export function currentPlaylistItem(playlist: readonly PlaylistItem[]): PlaylistItem | undefined {
  return playlist.find(({ position }) => position === CURRENT);
}

/** What is shown of a window's song. */
export function songOf({ title, artist, cover, audioSource }: PlaylistItem): PlayerSong {
  return { title, artist, cover, audioSource: audioSource ?? undefined };
}

/** The song to begin with: the one asked for, or the next one that the viewer may hear. */
export function pickInitialCurrent(playlist: readonly PlaylistItem[]): PlaylistItem | undefined {
  const current = currentPlaylistItem(playlist);
  return current?.audioSource ? current : firstPlayable(playlist, NEXT);
}

/** Where the song itself can't be heard, the next one is as good, unless somebody wants this very song. */
export function playableWindow(playlist: readonly PlaylistItem[], songId: string, mustBeIt: boolean) {
  const first = pickInitialCurrent(playlist);
  if (!first) throw new Error('Nothing of this can be played');
  if (mustBeIt && first.id !== songId) throw new Error('This song is unavailable');
  return shiftPlaylistTo(playlist, first.id) ?? playlist;
}

export function firstPlayable(
  playlist: readonly PlaylistItem[],
  position: PlaylistPosition,
): PlaylistItem | undefined {
  return playlist.find((item) => item.position === position && item.audioSource);
}

/** The window once another of its songs plays, until the server tells what lies around that one. Null for any other. */
export function shiftPlaylistTo(
  playlist: readonly PlaylistItem[],
  songId: string,
): readonly PlaylistItem[] | null {
  const current = currentPlaylistItem(playlist);
  if (current?.id === songId) return playlist;
  const next = playlist.filter(({ position }) => position === NEXT);
  const place = next.findIndex(({ id }) => id === songId);
  const target = next[place] ?? playlist.find(({ id }) => id === songId);
  if (!target) return null;

  // Where two songs take turns, the other one lies on both sides: the music goes forwards.
  const isForwards = place >= 0;
  return [
    ...(current && isForwards ? [{ ...current, position: PREVIOUS }] : []),
    { ...target, position: CURRENT },
    ...(current && !isForwards ? [{ ...current, position: NEXT }] : []),
    ...next.slice(place + 1),
  ];
}
