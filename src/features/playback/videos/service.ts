/*
 * Finds the video to play and the one that comes after it. A clip from a post is looked up through
 * its post and has no successor; any other video asks the server for the list around it, and when
 * that fails for whatever reason, the single video is fetched and merged with what the caller
 * already knows. Null as `current` means that the lookup was answered, but found nothing.
 */
import { graphqlRequest } from '#/core/api/graphql';
import type { ApiGetPlayVideoListsQuery } from '#/core/api/operations.generated';
import { requireSuccess } from '#/core/api/requireSuccess';
import { DEFAULT_ARTIST_NAME } from '#/core/constants/names';
import { extractVideoId } from '#/core/constants/postTypes';
import { getPostById } from '#/features/catalogue/posts/service';
import { remoteVideoUrl } from '#/features/catalogue/videos/mappers';
import { getVideoById } from '#/features/catalogue/videos/service';
import { isVideoUrl } from '#/features/media/mediaKinds';
import { GET_PLAY_VIDEO_LISTS_QUERY } from './documents';
import type { PlayableVideo, PlayWindow } from './records';

type ServerItem = NonNullable<ApiGetPlayVideoListsQuery['getPlayVideoLists']['data']>['items'][number];

async function getPlayVideoLists(profileId: string, videoId: string): Promise<PlayWindow> {
  // Taken before the request, so that `knownAt` is never later than the state the server answered
  // with.
  const askedAt = Date.now();
  const answer = await graphqlRequest(GET_PLAY_VIDEO_LISTS_QUERY, { profileId, videoId });
  const items = requireSuccess(answer.getPlayVideoLists).data?.items ?? [];
  const isVideo = (id: string) => extractVideoId(id) === extractVideoId(videoId);
  const current = items.find(({ position, id }) => position === 'current' && isVideo(id));
  // This lands in the `catch` of `loadPlayWindow`, as a refused answer does, and leads to the
  // single video.
  if (!current) throw new Error('The answer is about other videos');
  const next = items.find(({ position, id }) => position === 'next' && !isVideo(id));
  return { current: toPlayableVideo(current, askedAt), next: next ? toPlayableVideo(next, askedAt) : null };
}

/**
 * When nobody can say what lies around a video, it plays alone, with what is known of it. Rejects when it can't be had
 * either.
 */
export async function loadPlayWindow(
  profileId: string,
  videoId: string,
  known: PlayableVideo | null,
): Promise<PlayWindow> {
  if (known?.kind === 'POST') {
    const post = await getPostById(videoId);
    const videoUrl = remoteVideoUrl(post?.images?.find(isVideoUrl));
    return { current: post && { ...known, videoUrl }, next: null };
  }
  try {
    // Without `await` here, a rejection would pass the `catch` by, and there would be no fallback.
    return await getPlayVideoLists(profileId, videoId);
  } catch {
    const video = await getVideoById(extractVideoId(videoId));
    const current = video && {
      ...(known ?? NOTHING_KNOWN),
      id: video.id,
      profileId: video.profileId,
      title: video.title,
      coverUri: video.coverImageUrl,
      videoUrl: remoteVideoUrl(video.videoUrl),
    };
    return { current, next: null };
  }
}

const NOTHING_KNOWN = {
  kind: 'VIDEO',
  artist: DEFAULT_ARTIST_NAME,
  isBookmarked: false,
  knownAt: 0,
} as const;

function toPlayableVideo(item: ServerItem, knownAt: number): PlayableVideo {
  // A blank artist name falls back too: ' ' trims to '', which `||` passes over and `??` would
  // keep.
  return {
    id: item.id,
    kind: 'VIDEO',
    profileId: item.profileId,
    title: item.title,
    artist: item.artistName?.trim() || DEFAULT_ARTIST_NAME,
    coverUri: item.coverImageUrl,
    videoUrl: remoteVideoUrl(item.videoUrl),
    likes: item.counts?.likeCount ?? undefined,
    comments: item.counts?.commentCount ?? undefined,
    isBookmarked: item.isBookmarked,
    knownAt,
  };
}
