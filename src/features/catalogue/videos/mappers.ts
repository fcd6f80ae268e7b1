import { artistPicture } from '#/core/images/artistPicture';
import type { ImageSource } from '#/core/images/imageSource';
import type { ArtistVideo, Video } from './records';

export function mapVideoToArtistVideo(video: Video): ArtistVideo {
  return {
    id: video.id,
    title: video.title,
    createdAt: video.createdAt,
    image: artistPicture(video.coverImageUrl),
    videoUrl: video.videoUrl ?? '',
    comments: 0,
    hasStar: video.isExclusive,
    isExclusive: video.isExclusive,
    isLocked: video.isExclusive,
  };
}

/** Signed addresses stay exactly as they came. */
export function remoteVideoUrl(url: unknown): string | null {
  return typeof url === 'string' && url.trim() ? url : null;
}

/** Null for a picture that ships with the app. */
export function imageUri(source: ImageSource | null | undefined): string | null {
  return typeof source === 'object' ? (source?.uri ?? null) : null;
}
