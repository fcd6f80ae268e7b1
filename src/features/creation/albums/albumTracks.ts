import type { UploadAsset } from '#/features/media/uploads/records';
import { titleFromFileName } from '../releases/useSoundChoice';

/** A track in the form of its album. */
export interface AlbumTrackForm {
  /** Names the track in this app. A failed album keeps it, and with it what has been uploaded. */
  key: string;
  /** The server's id of a track that the album has already. */
  songId: string | null;
  title: string;
  isrc: string;
  isExclusive: boolean;
  /** A newly chosen one. */
  sound: UploadAsset | null;
  /** Of the sound that the album has already. */
  mediaId: string | null;
  /** What names the sound; empty when it was taken away. */
  soundName: string;
}

/** No key comes twice, in whatever run: a form that was kept has some already. */
let lastKey = Date.now();

export function trackFromSound(sound: UploadAsset): AlbumTrackForm {
  lastKey += 1;
  return {
    key: `track-${lastKey}`,
    songId: null,
    title: titleFromFileName(sound.filename),
    isrc: '',
    isExclusive: false,
    sound,
    mediaId: null,
    soundName: sound.filename,
  };
}

/** To the place above or below, as far as there is one. */
export function moveTrack(
  tracks: readonly AlbumTrackForm[],
  index: number,
  by: 1 | -1,
): readonly AlbumTrackForm[] {
  const [moved, other] = [tracks[index], tracks[index + by]];
  if (!moved || !other) return tracks;
  return tracks.map((track) => (track === moved ? other : track === other ? moved : track));
}

export const isComplete = ({ title, sound, mediaId }: AlbumTrackForm) =>
  title.trim() !== '' && (sound !== null || mediaId !== null);
