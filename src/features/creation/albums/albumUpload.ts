import { POST_TYPE } from '#/core/constants/postTypes';
import { onPersonLeaves } from '#/core/session/personLeaves';
import { useSessionStore } from '#/core/session/sessionStore';
import {
  createAlbum,
  getAlbumById,
  getAlbumsByArtist,
  updateAlbum,
} from '#/features/catalogue/albums/service';
import { MEDIA_VISIBILITY } from '#/features/media/uploads/records';
import { uploadAudioMedia } from '#/features/media/uploads/service';
import { ARTWORK_SHARE, EMPTY_RELEASE, type ReleaseForm, uploadArtwork } from '../releases/releaseForm';
import type { UploadKind, UploadWork } from '../uploads/uploadKind';
import type { AlbumTrackForm } from './albumTracks';

export interface AlbumForm extends ReleaseForm {
  /** The edited album names some: only then can they be taken away. */
  hadMainArtist: boolean;
  description: string;
  /** In the album's order. */
  tracks: readonly AlbumTrackForm[];
}

export const EMPTY_ALBUM: AlbumForm = {
  ...EMPTY_RELEASE,
  hadMainArtist: false,
  description: '',
  tracks: [],
};

export async function loadAlbumForm(albumId: string, profileId: string): Promise<AlbumForm | null> {
  const album = await getAlbumById(albumId, useSessionStore.getState().session?.user.id);
  if (album?.profileId !== profileId) return null;
  const { title, mainArtists, genreId, isExclusive, artWorkUrl, description, albumSongs } = album;
  return {
    ...EMPTY_ALBUM,
    ...{ title, genreId, isExclusive },
    mainArtist: mainArtists ?? '',
    hadMainArtist: Boolean(mainArtists),
    description: description ?? '',
    heldArtworkUrl: artWorkUrl,
    tracks: albumSongs.map((song) => ({
      key: song.id,
      songId: song.id,
      title: song.title,
      isrc: song.isrc ?? '',
      // The album's switch makes all of them exclusive: turned off, it takes that back.
      isExclusive: song.isExclusive && !isExclusive,
      sound: null,
      mediaId: song.mediaId,
      soundName: song.title,
    })),
  };
}

/** The media ids of sounds whose album isn't out yet: when it is sent off again, they needn't go up again. */
const uploadedSounds = new Map<string, string>();

onPersonLeaves(() => uploadedSounds.clear());

interface SentAlbum {
  title: string;
  /** Of its first track. */
  mediaId: string | undefined;
}

export const albumUpload: UploadKind<AlbumForm, SentAlbum> = {
  itemType: POST_TYPE.ALBUM,
  hidesReasons: true,
  async upload(work) {
    const { form, profileId, itemId, send } = work;
    const newSounds = form.tracks.flatMap((track) => soundOf(track, work) ?? []);
    const artworkShare = form.artwork ? ARTWORK_SHARE : 0;
    const tellProgress = (current = 0) => {
      const done = newSounds.filter(({ key }) => uploadedSounds.has(key)).length;
      if (done + current === 0) return;
      work.onProgress(artworkShare + ((done + current) / newSounds.length) * (1 - artworkShare));
    };

    tellProgress();
    const artworkKey = await uploadArtwork(work);
    // One after the other: what has arrived before a failure stays.
    for (const { key, sound, visibility } of newSounds) {
      if (uploadedSounds.has(key)) continue;
      const { mediaId } = await uploadAudioMedia(sound, profileId, { visibility, onProgress: tellProgress });
      uploadedSounds.set(key, mediaId);
      tellProgress();
    }

    const tracks = form.tracks.map((track) => ({
      ...(track.songId && { id: track.songId }),
      mediaId: mediaIdOf(track, work),
      title: track.title.trim(),
      ...(track.isrc.trim() && { isrc: track.isrc.trim() }),
      isExclusive: form.isExclusive || track.isExclusive,
    }));
    const input = {
      title: form.title,
      genreId: form.genreId,
      ...((form.mainArtist || form.hadMainArtist) && { mainArtists: form.mainArtist }),
      description: form.description,
      isExclusive: form.isExclusive,
      tracks,
      ...(artworkKey && { artworkKey }),
    };
    const update = (albumId: string) =>
      updateAlbum(albumId, profileId, {
        ...input,
        // A new album is published as a whole, a changed one track by track.
        tracks: tracks.map((track) => ({ ...track, isPublished: true })),
      });
    if (itemId) await send(() => update(itemId));
    else {
      const sent = { title: form.title, mediaId: tracks[0]?.mediaId };
      await send((arrivedId) => (arrivedId ? update(arrivedId) : createAlbum({ profileId, ...input })), sent);
    }
    for (const { key } of newSounds) uploadedSounds.delete(key);
  },
  async findArrived({ title, mediaId }, _, profileId) {
    for (const album of await getAlbumsByArtist(profileId)) {
      if (album.title !== title) continue;
      const songs = (await getAlbumById(album.id))?.albumSongs ?? [];
      if (songs.some((song) => song.mediaId === mediaId)) return album.id;
    }
  },
  withoutLostFiles: (form, ifThere) => ({
    ...form,
    artwork: ifThere(form.artwork),
    tracks: form.tracks.map((track) =>
      track.sound && !ifThere(track.sound) ? { ...track, sound: null, soundName: '' } : track,
    ),
  }),
};

/** Who may hear a sound is settled when it goes up: another choice is another upload. */
function soundOf({ key, sound, isExclusive }: AlbumTrackForm, { form, profileId }: UploadWork<AlbumForm>) {
  const visibility = form.isExclusive || isExclusive ? MEDIA_VISIBILITY.SUBSCRIBERS : MEDIA_VISIBILITY.PUBLIC;
  return sound && { key: [profileId, key, sound.uri, visibility].join(' '), sound, visibility };
}

function mediaIdOf(track: AlbumTrackForm, work: UploadWork<AlbumForm>): string {
  const sound = soundOf(track, work);
  const mediaId = sound ? uploadedSounds.get(sound.key) : track.mediaId;
  if (!mediaId) throw new Error('A track has no sound');
  return mediaId;
}
