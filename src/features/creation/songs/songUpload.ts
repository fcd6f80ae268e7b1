import { POST_TYPE } from '#/core/constants/postTypes';
import { queryClient } from '#/core/query/queryClient';
import { mapSongToFeedPost } from '#/features/catalogue/feedPosts/mappers';
import { showNewContent } from '#/features/catalogue/newContent';
import { toFeedAuthor } from '#/features/catalogue/posts/mappers';
import { createSong, getSongsByArtist, updateSong } from '#/features/catalogue/songs/service';
import { MEDIA_VISIBILITY, type UploadAsset } from '#/features/media/uploads/records';
import { uploadAudioMedia } from '#/features/media/uploads/service';
import { getCachedProfile } from '#/features/profiles/queries';
import { ARTWORK_SHARE, EMPTY_RELEASE, type ReleaseForm, uploadArtwork } from '../releases/releaseForm';
import type { UploadKind, UploadWork } from '../uploads/uploadKind';

export interface SongForm extends ReleaseForm {
  isrc: string;
  /** The edited song has one: only then can it be taken away. */
  hadIsrc: boolean;
  /** Null while there is none, and in edits: the sound stays. */
  sound: UploadAsset | null;
}

export const EMPTY_SONG: SongForm = { ...EMPTY_RELEASE, isrc: '', hadIsrc: false, sound: null };

export async function loadSongForm(songId: string, profileId: string): Promise<SongForm | null> {
  const song = (await getSongsByArtist(profileId)).find(({ id }) => id === songId);
  if (!song) return null;
  const { title, mainArtist, genreId, isrc, isExclusive, artWorkUrl } = song;
  return {
    ...EMPTY_SONG,
    ...{ title, mainArtist, genreId, isExclusive },
    isrc: isrc ?? '',
    hadIsrc: Boolean(isrc),
    heldArtworkUrl: artWorkUrl,
  };
}

/** Another sound is another song: one that is out keeps its own. */
interface SentSong {
  mediaId: string;
  soundUri: string;
}

export const songUpload: UploadKind<SongForm, SentSong> = {
  itemType: POST_TYPE.SONG,
  hidesReasons: true,
  upload: (work) => (work.itemId ? editSong(work, work.itemId) : publishSong(work)),
  async findArrived({ mediaId, soundUri }, { sound }, profileId) {
    if (sound?.uri !== soundUri) return;
    return (await getSongsByArtist(profileId)).find((song) => song.mediaId === mediaId)?.id;
  },
  withoutLostFiles: (form, ifThere) => ({
    ...form,
    sound: ifThere(form.sound),
    artwork: ifThere(form.artwork),
  }),
};

async function editSong(work: UploadWork<SongForm>, songId: string) {
  const { form, profileId, send } = work;
  const artWorkKey = await uploadArtwork(work);
  const changes = {
    ...wordsOf(form),
    ...((form.isrc || form.hadIsrc) && { isrc: form.isrc }),
    ...(artWorkKey && { artWorkKey }),
  };
  await send(() => updateSong(songId, { profileId, ...changes }));
}

async function publishSong(work: UploadWork<SongForm, SentSong>) {
  const { form, profileId, onProgress, send } = work;
  if (!form.sound) throw new Error('There is no sound to upload');
  const artWorkKey = await uploadArtwork(work);
  const { mediaId } = await uploadAudioMedia(form.sound, profileId, {
    visibility: form.isExclusive ? MEDIA_VISIBILITY.SUBSCRIBERS : MEDIA_VISIBILITY.PUBLIC,
    onProgress: (fraction) => onProgress(ARTWORK_SHARE + fraction * (1 - ARTWORK_SHARE)),
  });
  const input = { profileId, ...wordsOf(form), ...(form.isrc && { isrc: form.isrc }), artWorkKey };
  const song = await send(
    async (arrivedId) => (arrivedId ? updateSong(arrivedId, input) : createSong({ ...input, mediaId })),
    { mediaId, soundUri: form.sound.uri },
  );
  if (!song) return;
  const author = toFeedAuthor(getCachedProfile(queryClient, profileId));
  showNewContent(mapSongToFeedPost(song, author), song, profileId);
}

const wordsOf = ({ title, mainArtist, genreId, isExclusive }: SongForm) => ({
  title,
  mainArtist,
  genreId,
  isExclusive,
});
