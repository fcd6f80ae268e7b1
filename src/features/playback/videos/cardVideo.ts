import { AppState } from 'react-native';
import { analytics } from '#/core/analytics/analytics';
import { askForFreshAddress } from '#/core/images/freshAddress';
import { getCachedNetworkState, onReconnect } from '#/core/network/networkState';
import type { VideoPlayer } from '#/platform/videoPlayer';
import { notifyPlaybackStarted, subscribeToPlaybackStarted } from '../audioFocus';
import { useSoundStore } from '../soundStore';
import { useMiniPlayer } from '../useMiniPlayer';

/** Why a video that should play doesn't: it has been loading for so long that one wonders, or it can't be had. */
export type Hitch = 'waiting' | 'failed';

interface CardVideo {
  id: string;
  url: string;
  onHitch: (hitch: Hitch | null) => void;
}

const PATIENCE_MS = 750;

/** Of the video that was shown last. */
let lastId: string | undefined;

/**
 * Plays a video over and over until the answer is called: silent beside the music, or with the sound in its place, as
 * the app's sound switch says. It waits while the app is away.
 */
export function playCardVideo(player: VideoPlayer, { id, url, onHitch }: CardVideo): () => void {
  // Only covered, by the full player or another screen, it takes nothing from the music heard since.
  const isBackToMusic = id === lastId && useMiniPlayer.getState().isPlaying;
  lastId = id;
  /** It had the sound, or was about to have it, and something else has taken it. */
  let hasGivenWay = isBackToMusic && !useSoundStore.getState().isMuted;
  let isWanted = false;
  /** Each round of the loop may report a start of its own. */
  let isReported = false;
  let patience: ReturnType<typeof setTimeout> | undefined;

  const takeSound = () => {
    if (player.playing && !player.muted) notifyPlaybackStarted('video');
  };
  const load = () => {
    // What goes wrong is told by the status.
    void player.replaceAsync({ uri: url }).catch(() => {});
  };
  const wait = () => {
    clearTimeout(patience);
    patience = setTimeout(onHitch, PATIENCE_MS, 'waiting');
  };
  const stopWaiting = () => {
    clearTimeout(patience);
    onHitch(null);
  };
  const play = () => {
    if (AppState.currentState !== 'active' || hasGivenWay) return;
    isWanted = true;
    isReported = false;
    // A player that has failed never goes on by itself.
    if (player.status === 'error') load();
    wait();
    player.play();
  };
  const pause = () => {
    isWanted = false;
    stopWaiting();
    player.pause();
  };

  const playing = player.addListener('playingChange', ({ isPlaying }) => {
    if (!isPlaying) return;
    stopWaiting();
    takeSound();
    if (isReported) return;
    isReported = true;
    analytics.track('playback_started', {
      content_type: 'video',
      content_id: id,
      post_type: 'video',
      trigger: 'autoplay',
    });
  });
  const status = player.addListener('statusChange', (change) => {
    if (change.status === 'error') {
      clearTimeout(patience);
      onHitch('failed');
      // Addresses of videos run out after some hours.
      if (getCachedNetworkState().isOnline) askForFreshAddress(url);
    } else if (change.status === 'loading' && isWanted) wait();
  });
  const stopFollowingNetwork = onReconnect(() => {
    if (player.status === 'error') play();
  });
  const app = AppState.addEventListener('change', (state) => {
    if (state === 'active') play();
    else pause();
  });
  const stopFollowingSound = useSoundStore.subscribe(({ isMuted }) => {
    player.muted = isMuted;
    if (isMuted && hasGivenWay) {
      hasGivenWay = false;
      play();
    } else takeSound();
  });
  const stopFollowingMusic = subscribeToPlaybackStarted((kind) => {
    if (kind === 'video' || player.muted) return;
    hasGivenWay = true;
    pause();
  });

  player.loop = true;
  // Before it plays: browsers refuse sound until somebody has pressed something.
  player.muted = useSoundStore.getState().isMuted;
  load();
  play();

  return () => {
    clearTimeout(patience);
    for (const subscription of [playing, status, app]) subscription.remove();
    stopFollowingNetwork();
    stopFollowingSound();
    stopFollowingMusic();
  };
}
