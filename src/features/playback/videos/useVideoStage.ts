/*
 * Joins a queue, which decides what is current, with controls, which play it. Changes of the queue
 * go to `controls.show`; what happens in the player goes back as reports, which may change the
 * queue again.
 */
import { useEffect, useState } from 'react';
import { createVideoPlayer } from '#/platform/videoPlayer';
import type { VideoOpenRequest } from './openVideoScreen';
import { createVideoControls, type VideoControls } from './videoControls';
import { createVideoQueue, type VideoQueue } from './videoQueue';

export interface VideoStage {
  queue: VideoQueue;
  controls: VideoControls;
}

/** The queue that a request opens, and what plays it, until the screen goes. Null before anything is drawn. */
export function useVideoStage(request: VideoOpenRequest): VideoStage | null {
  const [stage, setStage] = useState<VideoStage | null>(null);

  useEffect(() => {
    const queue = createVideoQueue(request);
    const controls = createVideoControls({
      createPlayer: createVideoPlayer,
      onPlaying: queue.reportPlaying,
      onBroken: queue.reportBroken,
    });
    // Before `open`, which sets the first video at once: a subscriber isn't told of what was set
    // earlier.
    const stop = queue.videos.subscribe(({ status, current, next }) => {
      // While it is skipping, the broken one stays shown.
      const isOver = status === 'missing' || status === 'failed';
      controls.show(isOver ? null : current, next?.videoUrl ?? null);
    });
    queue.open();
    setStage({ queue, controls });

    return () => {
      stop();
      queue.close();
      controls.release();
    };
  }, [request]);

  return stage;
}
