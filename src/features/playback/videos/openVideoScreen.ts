import { useRouter } from 'expo-router';
import { ROUTES } from '#/core/navigation/routes';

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
    profileId: string;
    title: string;
    artist: string;
    coverUri: string | null;
    videoUrl: string;
    likes?: number;
    comments?: number;
    isBookmarked?: boolean;
  };
}

export function useOpenVideoScreen() {
  const router = useRouter();
  return ({ videoId }: VideoOpenRequest) => {
    router.push({ pathname: ROUTES.VIDEO_PLAYER, params: { id: videoId } });
  };
}
