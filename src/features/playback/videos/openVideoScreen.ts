import { useRouter } from 'expo-router';
import { ROUTES } from '#/core/navigation/routes';
import { onPersonLeaves } from '#/core/session/personLeaves';
import { useRepeatedPressGuard } from '#/design/repeatedPress';
import type { PlayableVideo } from './records';

/** Where a video was opened. */
export const VIDEO_PLAY_SOURCE = {
  FEED: 'feed',
  DISCOVER: 'discover',
  EXPLORE: 'explore',
  SEARCH: 'search',
  ARTIST: 'artist',
} as const;

export interface VideoOpenRequest {
  source: (typeof VIDEO_PLAY_SOURCE)[keyof typeof VIDEO_PLAY_SOURCE];
  /** The video's artist, or the viewer: whose videos come before everybody else's. */
  profileId: string;
  videoId: string;
  /** What the opener already knows: it is shown, and plays, at once. */
  seed?: {
    id: string;
    kind?: PlayableVideo['kind'];
    profileId: string;
    title: string;
    artist: string;
    coverUri: string | null;
    videoUrl: string;
    likes?: number;
    comments?: number;
    isBookmarked?: boolean;
    /** When the server said these numbers. */
    knownAt?: number;
  };
}

/** Kept for the screen that is about to open; its route carries the video's id alone. */
let latest: VideoOpenRequest | null = null;

onPersonLeaves(() => {
  latest = null;
});

export function getOpenRequest(videoId: string): VideoOpenRequest | null {
  return latest?.videoId === videoId ? latest : null;
}

const REPEATED_OPEN_MS = 1000;

export function useOpenVideoScreen() {
  const router = useRouter();
  const isNewPress = useRepeatedPressGuard(REPEATED_OPEN_MS);

  return (request: VideoOpenRequest) => {
    if (!isNewPress()) return;
    latest = request;
    router.push({ pathname: ROUTES.VIDEO_PLAYER, params: { id: request.videoId } });
  };
}
