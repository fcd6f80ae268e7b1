/*
 * Makes the strip's pictures in three steps, each waiting for the one before: a local copy of the
 * video, its length, then the frames. The length is part of the query key, so a length that comes
 * late makes a new strip in place of the provisional one. A failed copy or extraction is reported
 * as hasFailed.
 */
import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { takeVideoFrames } from '#/platform/videoFrames';
import { createVideoPlayer } from '#/platform/videoPlayer';
import { useLocalVideo } from '../useLocalVideo';
import { type FilmstripFrame, getFrameTimes } from './filmstrip';

const DURATION_WAIT_MS = 800;
/**
 * Also the least length that is accepted: a clip of 0.4 seconds counts as 1.
 */
const SHORTEST_SECONDS = 1;
const FRAME_EDGE = 160;
const FRAME_QUALITY = 0.6;

/** Eight small pictures of a video, spread over all of it. */
export function useFilmstrip(videoUri: string) {
  const { data: localUri, error: copyError } = useLocalVideo(videoUri);
  const duration = useVideoDuration(localUri);
  const strip = useQuery({
    queryKey: ['filmstrip', localUri, duration],
    queryFn:
      localUri && duration
        ? async (): Promise<FilmstripFrame[]> => {
            // For 8 seconds these are 0.5, 1.5 and so on to 7.5. Pictures and times are paired by
            // index below, so their order must agree.
            const times = getFrameTimes(duration);
            const options = { maxEdge: FRAME_EDGE, quality: FRAME_QUALITY };
            const uris = await takeVideoFrames(localUri, times, options);
            return uris.map((fileUri, index) => ({ fileUri, timeSeconds: times[index] ?? 0 }));
          }
        : skipToken,
    staleTime: 'static',
    gcTime: 0,
    retry: false,
  });
  return { localUri, frames: strip.data, hasFailed: Boolean(copyError || strip.error) };
}

/** A video that is slow to tell counts as very short until it does. */
function useVideoDuration(uri: string | undefined): number | null {
  const [known, setKnown] = useState<{ uri: string; seconds: number } | null>(null);

  useEffect(() => {
    if (!uri) return;
    const player = createVideoPlayer();
    player.muted = true;
    const tell = (seconds: number) => setKnown({ uri, seconds: Math.max(seconds, SHORTEST_SECONDS) });
    // If loading fails, this timer still gives a length, and the strip is tried with one second.
    const timer = setTimeout(() => tell(SHORTEST_SECONDS), DURATION_WAIT_MS);
    player.addListener('statusChange', () => {
      // The status can change before the length is known; zero, NaN and infinity are passed over.
      if (!(player.duration > 0 && player.duration < Number.POSITIVE_INFINITY)) return;
      // Keeps the provisional second from overwriting the real length.
      clearTimeout(timer);
      tell(player.duration);
    });
    player.replaceAsync({ uri }).catch((error: unknown) => {
      console.warn("A video's length is not known", messageOf(error));
    });
    return () => {
      clearTimeout(timer);
      player.release();
    };
  }, [uri]);

  // After a change of video, the length of the former one is not used for the new one.
  return known && known.uri === uri ? known.seconds : null;
}
