import { messageOf } from '#/core/api/messageOf';
import { POST_TYPE } from '#/core/constants/postTypes';
import { imageKeyFromUrl } from '#/core/images/imageKey';
import { toFormEntryMethods } from '#/features/competitions/mappers';
import type { EntryKind } from '#/features/competitions/records';
import {
  createCompetition,
  getCompetitionDetail,
  getCompetitionList,
  updateCompetition,
} from '#/features/competitions/service';
import type { UploadAsset } from '#/features/media/uploads/records';
import {
  uploadAudioMedia,
  uploadPublicImageResult,
  uploadVideoMedia,
} from '#/features/media/uploads/service';
import type { UploadKind, UploadWork } from '../uploads/uploadKind';
import { extractHighResVideoFrame, FIRST_COVER_SECONDS } from '../videos/extractHighResVideoFrame';
import { coverAsset } from '../videos/videoUpload';

/** What stands at the top of a competition. Without files it is what the edited one has. */
export type CompetitionMedia =
  | { type: 'image'; uri: string; files?: { cover: UploadAsset; feedPicture: UploadAsset } }
  | { type: 'video'; uri: string; file?: UploadAsset };

export interface CompetitionForm {
  title: string;
  shortInfo: string;
  description: string;
  /** "2027-01-15", or empty. */
  startDate: string;
  endDate: string;
  entryMethods: readonly EntryKind[];
  media: CompetitionMedia | null;
  /** Without a file it is what the edited competition has. */
  audio: { name: string; file?: UploadAsset } | null;
  isExclusive: boolean;
  /** The files of the edited competition. */
  heldFiles: readonly FileKey[];
}

type FileKey = 'imageKey' | 'feedImageKey' | 'videoKey' | 'audioKey';

export const EMPTY_COMPETITION: CompetitionForm = {
  title: '',
  shortInfo: '',
  description: '',
  startDate: '',
  endDate: '',
  entryMethods: [],
  media: null,
  audio: null,
  isExclusive: false,
  heldFiles: [],
};

export async function loadCompetitionForm(
  competitionId: string,
  profileId: string,
): Promise<CompetitionForm | null> {
  const competition = await getCompetitionDetail(competitionId);
  if (competition?.profileId !== profileId) return null;
  const { title, shortInfo, description, startDate, endDate, imageUrl, videoUrl, audioUrl } = competition;
  const image: CompetitionMedia | null = imageUrl ? { type: 'image', uri: imageUrl } : null;
  return {
    title,
    shortInfo: shortInfo ?? '',
    description: description ?? '',
    startDate: (startDate ?? '').slice(0, DAY_LENGTH),
    endDate: endDate.slice(0, DAY_LENGTH),
    entryMethods: toFormEntryMethods(competition.entryMethods),
    media: videoUrl ? { type: 'video', uri: videoUrl } : image,
    audio: audioUrl ? { name: getAudioNameFromUrl(audioUrl) } : null,
    isExclusive: competition.isExclusive,
    heldFiles: [
      ...(imageUrl ? (['imageKey', 'feedImageKey'] as const) : []),
      ...(videoUrl ? (['videoKey'] as const) : []),
      ...(audioUrl ? (['audioKey'] as const) : []),
    ],
  };
}

const DAY_LENGTH = '2027-01-15'.length;

export function getAudioNameFromUrl(url: string): string {
  return url.split('?')[0]?.split('/').at(-1) || 'Audio attachment';
}

interface SentCompetition {
  title: string;
  /** Of its picture or video. */
  key: string | null | undefined;
}

export const competitionUpload: UploadKind<CompetitionForm, SentCompetition> = {
  itemType: POST_TYPE.COMPETITION,
  hidesReasons: true,
  async upload(work) {
    const { form, profileId, itemId, send } = work;
    const { title, shortInfo, description, startDate, endDate, isExclusive } = form;
    const keys = await uploadFiles(work);
    const input = {
      ...{ profileId, title, shortInfo, description, startDate, endDate, isExclusive },
      entryMethods: form.entryMethods.map((kind) => kind.toUpperCase() as Uppercase<EntryKind>),
      ...keys,
    };
    if (itemId) return send(() => updateCompetition(itemId, input));
    const sent = { title, key: keys.imageKey ?? keys.videoKey };
    await send(
      (arrivedId) =>
        arrivedId
          ? updateCompetition(arrivedId, input)
          : createCompetition({ ...input, status: 'PUBLISHED' }),
      sent,
    );
  },
  async findArrived({ title, key }, _, profileId) {
    const list = await getCompetitionList(profileId);
    for (const { id } of list.filter((competition) => competition.title === title)) {
      const competition = await getCompetitionDetail(id);
      const addresses = [competition?.imageUrl, competition?.videoUrl];
      if (addresses.some((url) => url && imageKeyFromUrl(url) === key)) return id;
    }
  },
  withoutLostFiles({ media, audio, ...form }, ifThere) {
    const cover = media?.type === 'image' && media.files?.cover;
    return {
      ...form,
      media: cover && !ifThere(cover) ? null : ifThere(media),
      audio: audio?.file && !ifThere(audio.file) ? null : audio,
    };
  },
};

type FileKeys = Partial<Record<FileKey, string>>;

/** Side by side. A key that is left out stays as it is, an empty one takes away what was there. */
async function uploadFiles({ form, profileId, onProgress }: UploadWork<CompetitionForm>): Promise<FileKeys> {
  const { media, audio } = form;
  const keys: FileKeys = {};
  const takeAway = (...replaced: FileKey[]) => {
    for (const key of replaced) if (form.heldFiles.includes(key)) keys[key] = '';
  };
  if (!audio) takeAway('audioKey');
  const uploads: ((report: (fraction: number) => void) => Promise<void>)[] = [];
  if (media?.type === 'image' && media.files) {
    const { cover, feedPicture } = media.files;
    takeAway('videoKey');
    uploads.push(async (report) => {
      keys.imageKey = (await uploadPublicImageResult(cover, report)).key;
    });
    uploads.push(async (report) => {
      keys.feedImageKey = (await uploadPublicImageResult(feedPicture, report)).key;
    });
  }
  if (media?.type === 'video' && media.file) {
    const { file } = media;
    takeAway('imageKey', 'feedImageKey');
    uploads.push(async (onFraction) => {
      keys.videoKey = (await uploadVideoMedia(file, profileId, { onProgress: onFraction })).objectKey;
      const stillKey = await uploadStill(file.uri);
      if (stillKey) keys.imageKey = stillKey;
    });
  }
  if (audio?.file) {
    const { file } = audio;
    uploads.push(async (onFraction) => {
      keys.audioKey = (await uploadAudioMedia(file, profileId, { onProgress: onFraction })).objectKey;
    });
  }

  const sent = uploads.map(() => 0);
  const outcomes = await Promise.allSettled(
    uploads.map((upload, index) =>
      upload((fraction) => {
        sent[index] = fraction;
        onProgress(sent.reduce((sum, share) => sum + share, 0) / sent.length);
      }),
    ),
  );
  for (const outcome of outcomes) if (outcome.status === 'rejected') throw outcome.reason;
  return keys;
}

/** What cards show of a video. A competition without it is better than none. */
async function uploadStill(videoUri: string): Promise<string | null> {
  const uri = await extractHighResVideoFrame(videoUri, FIRST_COVER_SECONDS);
  try {
    return uri && (await uploadPublicImageResult(coverAsset(uri))).key;
  } catch (error) {
    console.warn('A competition goes out without a picture of its video', messageOf(error));
    return null;
  }
}
