import { messageOf } from '#/core/api/messageOf';
import { POST_TYPE } from '#/core/constants/postTypes';
import { isLocalMediaUri } from '#/core/images/imageSource';
import { queryClient } from '#/core/query/queryClient';
import { patchFeedPosts, prependCreatedPostToFeed } from '#/features/catalogue/feedPosts/cachedFeed';
import { mapVideoToFeedPost } from '#/features/catalogue/feedPosts/mappers';
import { feedKeys } from '#/features/catalogue/feedPosts/records';
import { showNewContent } from '#/features/catalogue/newContent';
import { toFeedAuthor } from '#/features/catalogue/posts/mappers';
import { evictContent } from '#/features/catalogue/publishedLists';
import {
  createVideo,
  getVideoById,
  getVideosByArtist,
  updateVideo,
} from '#/features/catalogue/videos/service';
import { getTimestampedImageFilename } from '#/features/media/files/fileTypes';
import { MEDIA_VISIBILITY, type UploadAsset } from '#/features/media/uploads/records';
import { uploadPublicImageResult, uploadVideoMedia } from '#/features/media/uploads/service';
import { getCachedProfile } from '#/features/profiles/queries';
import type { UploadKind, UploadWork } from '../uploads/uploadKind';

/** Of the bar: a cover is small. */
const COVER_SHARE = 0.2;

export interface VideoForm {
  title: string;
  description: string;
  isExclusive: boolean;
  /** The cut video. Null while there is none, and in edits: its file stays. */
  video: UploadAsset | null;
  /** Where an edited video plays; null when that isn't known. */
  videoUrl: string | null;
  /** What the artist has chosen. */
  cover: UploadAsset | null;
  /** The cover as long as nothing is chosen: the edited video's address of it, or a picture from the new one. */
  firstCoverUri: string | null;
}

export const EMPTY_VIDEO: VideoForm = {
  title: '',
  description: '',
  isExclusive: false,
  video: null,
  videoUrl: null,
  cover: null,
  firstCoverUri: null,
};

export async function loadVideoForm(videoId: string, profileId: string): Promise<VideoForm | null> {
  const video = await getVideoById(videoId);
  if (video?.profileId !== profileId) return null;
  const { title, description, isExclusive, videoUrl, coverImageUrl } = video;
  return {
    ...EMPTY_VIDEO,
    title,
    description: description ?? '',
    isExclusive,
    videoUrl,
    firstCoverUri: coverImageUrl,
  };
}

/** All covers that the app makes are JPEGs. */
export const coverAsset = (uri: string): UploadAsset => ({
  uri,
  mimeType: 'image/jpeg',
  filename: getTimestampedImageFilename('video-cover'),
});

/** Another file is another video: one that is out keeps its own. */
interface SentVideo {
  mediaId: string;
  fileUri: string;
}

export const videoUpload: UploadKind<VideoForm, SentVideo> = {
  itemType: POST_TYPE.VIDEO,
  upload: (work) => (work.itemId ? editVideo(work, work.itemId) : publishVideo(work)),
  async findArrived({ mediaId, fileUri }, { video }, profileId) {
    if (video?.uri !== fileUri) return;
    return (await getVideosByArtist(profileId)).find((other) => other.mediaId === mediaId)?.id;
  },
  // Another video gets a cover of its own.
  withoutLostFiles: (form, ifThere) =>
    form.video && !ifThere(form.video)
      ? { ...form, video: null, cover: null, firstCoverUri: null }
      : { ...form, cover: ifThere(form.cover) },
};

async function editVideo({ form, profileId, onProgress, send }: UploadWork<VideoForm>, videoId: string) {
  const { title, description, isExclusive } = form;
  const chosen = coverOf(form);
  const cover = chosen && (await uploadPublicImageResult(chosen, onProgress));
  const input = { profileId, title, description, isExclusive, ...(cover && { coverImageKey: cover.key }) };
  const changed = await send(() => updateVideo(videoId, input));
  if (!changed) return;
  const { content, video } = mapVideoToFeedPost(changed, toFeedAuthor());
  patchFeedPosts(videoId, (post) =>
    post.postType === POST_TYPE.VIDEO
      ? { ...post, content, isExclusive, isPremiumLocked: isExclusive, video: { ...post.video, ...video } }
      : post,
  );
}

async function publishVideo({ form, profileId, onProgress, send }: UploadWork<VideoForm, SentVideo>) {
  if (!form.video) throw new Error('There is no video to upload');
  const { title, description, isExclusive } = form;
  const takeDownPreview = showPreview(form, profileId);
  try {
    const cover = await uploadCover(form, (fraction) => onProgress(fraction * COVER_SHARE));
    const { mediaId } = await uploadVideoMedia(form.video, profileId, {
      visibility: isExclusive ? MEDIA_VISIBILITY.SUBSCRIBERS : MEDIA_VISIBILITY.PUBLIC,
      onProgress: (fraction) => onProgress(COVER_SHARE + fraction * (1 - COVER_SHARE)),
    });
    const input = { profileId, title, description, isExclusive, coverImageKey: cover?.key };
    const video = await send(
      (arrivedId) => (arrivedId ? updateVideo(arrivedId, input) : createVideo({ ...input, mediaId })),
      { mediaId, fileUri: form.video.uri },
    );
    if (video) showNewContent(mapVideoToFeedPost(video, authorOf(profileId)), video, profileId);
  } finally {
    takeDownPreview();
  }
}

/** What has yet to go up. */
const coverOf = ({ cover, firstCoverUri }: VideoForm) =>
  cover ?? (firstCoverUri && isLocalMediaUri(firstCoverUri) ? coverAsset(firstCoverUri) : null);

/** A video without the cover that was chosen is better than none. */
async function uploadCover(form: VideoForm, onProgress: (fraction: number) => void) {
  const asset = coverOf(form);
  try {
    return asset && (await uploadPublicImageResult(asset, onProgress));
  } catch (error) {
    console.warn('A video goes out without its cover', messageOf(error));
    return null;
  }
}

const authorOf = (profileId: string) => toFeedAuthor(getCachedProfile(queryClient, profileId));

/** The video stands in the feed while it goes up, played from this device. */
function showPreview({ title, description, isExclusive, ...form }: VideoForm, profileId: string): () => void {
  const id = `video-temp-${Date.now()}`;
  const preview = {
    id,
    title,
    description,
    isExclusive,
    coverImageUrl: form.cover?.uri ?? form.firstCoverUri,
    videoUrl: form.video?.uri ?? null,
    createdAt: new Date().toISOString(),
  };
  const post = { ...mapVideoToFeedPost(preview, authorOf(profileId)), isGoingUp: true } as const;
  prependCreatedPostToFeed(post, profileId);
  // Should the app end meanwhile, its stored feed is asked for anew.
  void queryClient.invalidateQueries({ queryKey: feedKeys.all, refetchType: 'none' });
  return () => evictContent({ id, postType: POST_TYPE.VIDEO });
}
