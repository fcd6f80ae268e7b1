import { onceSenderOf } from '#/core/api/onceSender';
import { imageKeyFromUrl } from '#/core/images/imageKey';
import { compressImageForUpload } from '#/features/media/files/compressImageForUpload';
import { guessMimeFromUri } from '#/features/media/files/fileTypes';
import {
  uploadAudioMedia,
  uploadPublicImageResult,
  uploadVideoMedia,
} from '#/features/media/uploads/service';
import { whileUploading } from '#/platform/whileUploading';
import type { CompetitionEntryMedia } from './records';
import { createEntry, getCompetitionEntries } from './service';

interface Submission {
  competitionId: string;
  /** Who takes part. */
  profileId: string;
  media: CompetitionEntryMedia;
}

/** Uploads the file, then enters it. It stops at the first step that fails. */
export function submitCompetitionEntry({ competitionId, profileId, media }: Submission): Promise<void> {
  // When an answer was lost, the same file isn't entered twice.
  const once = onceSenderOf(`entry ${competitionId} ${profileId} ${media.file.uri}`);
  return whileUploading(async () => {
    const keys = await uploadEntry(media, profileId);
    await once.send(
      async (arrivedId) => {
        if (!arrivedId) await createEntry({ competitionId, profileId, ...keys });
      },
      () => findEntryWith(competitionId, Object.values(keys)),
    );
  });
}

async function findEntryWith(competitionId: string, keys: readonly string[]): Promise<string | undefined> {
  const entries = await getCompetitionEntries(competitionId);
  return entries.find(({ imageUrl, audioUrl, videoUrl }) =>
    [imageUrl, audioUrl, videoUrl].some((url) => url && keys.includes(imageKeyFromUrl(url))),
  )?.id;
}

async function uploadEntry({ type, file }: CompetitionEntryMedia, profileId: string) {
  if (type === 'photo') {
    return { imageKey: (await uploadPublicImageResult(await compressImageForUpload(file))).key };
  }
  if (type === 'audio') return { audioKey: (await uploadAudioMedia(file, profileId)).objectKey };
  const mimeType = file.mimeType || guessMimeFromUri(file.uri, 'video/mp4');
  return { videoKey: (await uploadVideoMedia({ ...file, mimeType }, profileId)).objectKey };
}
