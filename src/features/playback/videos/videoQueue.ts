import { createStore, type StoreApi } from 'zustand';
import { notifyPlaybackStarted } from '../audioFocus';
import type { VideoOpenRequest } from './openVideoScreen';
import type { PlayableVideo, PlayWindow } from './records';
import { loadPlayWindow } from './service';

const SKIP_DELAY_MS = 1000;
const MOST_BROKEN_IN_A_ROW = 3;

interface QueuedVideos extends PlayWindow {
  /**
   * "open" while there is a video, or one is on its way. "skipping" tells that the current one is broken, just before
   * the next one comes. "missing": it is gone or closed to the viewer. "failed": it could be there, and couldn't be had.
   */
  status: 'open' | 'skipping' | 'missing' | 'failed';
}

export interface VideoQueue {
  videos: StoreApi<QueuedVideos>;
  open: () => void;
  /** Asks for the video that was pressed, once more. */
  retry: () => void;
  reportPlaying: () => void;
  /** A late one wouldn't come sooner from a new address. */
  reportBroken: (videoId: string, isLate?: boolean) => void;
  close: () => void;
}

/** Begins with the video that was asked for, and moves on only when one is broken. */
export function createVideoQueue({ profileId, videoId, seed }: VideoOpenRequest): VideoQueue {
  const videos = createStore<QueuedVideos>(() => ({ status: 'open', current: null, next: null }));
  /** Of the latest question: only its answer counts. */
  let question = 0;
  let skipping: ReturnType<typeof setTimeout> | undefined;
  /** Videos whose address had to be asked for anew: a list may have been open for longer than it works. */
  const renewed = new Set<string>();
  const broken = new Set<string>();
  let brokenInARow = 0;

  const load = async (id: string) => {
    question += 1;
    const asked = question;
    const window = await loadPlayWindow(profileId, id, videos.getState().current).catch(() => null);
    if (question !== asked) return;
    const known = videos.getState().current;
    // It keeps the address that it plays from: another one would start it anew.
    const videoUrl = known?.videoUrl ?? window?.current?.videoUrl ?? null;
    if (!videoUrl) videos.setState({ status: window ? 'missing' : 'failed' });
    else if (window?.current) videos.setState({ ...window, current: { ...window.current, videoUrl } });
  };

  const pressed: PlayableVideo | null = seed
    ? { kind: 'VIDEO', isBookmarked: false, knownAt: 0, ...seed }
    : null;

  const begin = (current: PlayableVideo | null) => {
    notifyPlaybackStarted('video');
    clearTimeout(skipping);
    renewed.clear();
    broken.clear();
    brokenInARow = 0;
    videos.setState({ status: 'open', current, next: null });
    void load(videoId);
  };

  const skip = () => {
    const { next } = videos.getState();
    if (!next || broken.has(next.id)) {
      videos.setState({ status: 'failed' });
      return;
    }
    videos.setState({ status: 'open', current: next, next: null });
    void load(next.id);
  };

  return {
    videos,
    open: () => begin(pressed),
    retry: () => begin(pressed && { ...pressed, videoUrl: null }),
    reportPlaying: () => {
      brokenInARow = 0;
    },
    reportBroken: (id, isLate = false) => {
      const { current } = videos.getState();
      if (current?.id !== id) return;
      if (!isLate && !renewed.has(id)) {
        renewed.add(id);
        videos.setState({ current: { ...current, videoUrl: null } });
        void load(id);
        return;
      }
      broken.add(id);
      brokenInARow += 1;
      if (brokenInARow === MOST_BROKEN_IN_A_ROW) {
        videos.setState({ status: 'failed' });
        return;
      }
      videos.setState({ status: 'skipping' });
      skipping = setTimeout(skip, SKIP_DELAY_MS);
    },
    close: () => {
      question += 1;
      clearTimeout(skipping);
    },
  };
}
