import { compressImageForUpload } from '#/features/media/files/compressImageForUpload';
import { guessMimeFromUri } from '#/features/media/files/fileTypes';
import {
  uploadAudioMedia,
  uploadPublicImageResult,
  uploadVideoMedia,
} from '#/features/media/uploads/service';
import type { CompetitionEntryMedia } from './records';
import { createEntry } from './service';

interface Submission {
  competitionId: string;
  /** Who takes part. */
  profileId: string;
  media: CompetitionEntryMedia;
}

/** Uploads the file, then enters it. It stops at the first step that fails. */
export async function submitCompetitionEntry({ competitionId, profileId, media }: Submission): Promise<void> {
  const key = await uploadEntry(media, profileId);
  await createEntry({ competitionId, profileId, ...key });
}

async function uploadEntry({ type, file }: CompetitionEntryMedia, profileId: string) {
  if (type === 'photo') {
    return { imageKey: (await uploadPublicImageResult(await compressImageForUpload(file))).key };
  }
  if (type === 'audio') return { audioKey: (await uploadAudioMedia(file, profileId)).objectKey };
  const mimeType = file.mimeType || guessMimeFromUri(file.uri, 'video/mp4');
  return { videoKey: (await uploadVideoMedia({ ...file, mimeType }, profileId)).objectKey };
}
