/*
 * Plays video through an element that each player makes for itself, so that it can load before a
 * view shows it. Commands go straight to the element; its events come back as `playing` and
 * `status`, and go on to listeners under expo-video's names. `VideoSurface` only borrows the
 * element: it puts it into its frame, and takes it out when it goes or gets another player. The
 * player lives on until it is released.
 */
import { SharedObject } from 'expo';
import type { VideoPlayerEvents, VideoPlayerStatus } from 'expo-video';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VideoPlayer, VideoSurfaceProps } from './videoPlayer';

/**
 * The phone's package has a browser player too, but that one does nothing while no view shows it: it can't load ahead.
 * This one owns its element.
 */
class BrowserVideoPlayer extends SharedObject<VideoPlayerEvents> implements VideoPlayer {
  readonly element = document.createElement('video');
  playing = false;
  status: VideoPlayerStatus = 'idle';
  /** Both are the browser's own business. */
  bufferOptions = {};
  timeUpdateEventInterval = 0;

  constructor() {
    super();
    const { element } = this;
    element.playsInline = true;
    element.preload = 'auto';
    Object.assign(element.style, { display: 'block', width: '100%', height: '100%' });

    const on = (names: (keyof HTMLMediaElementEventMap)[], listener: () => void) => {
      for (const name of names) element.addEventListener(name, listener);
    };
    on(['playing'], () => this.#setPlaying(true));
    // A stall counts as not playing: 'waiting' turns `playing` off, and the next 'playing' event
    // turns it on again.
    on(['pause', 'waiting', 'ended', 'emptied'], () => this.#setPlaying(false));
    on(['waiting'], () => this.#setStatus('loading'));
    on(['canplay'], () => this.#setStatus('readyToPlay'));
    on(['error'], () => this.#setStatus('error'));
    on(['ended'], () => this.emit('playToEnd'));
    on(['timeupdate'], () => {
      const { currentTime, bufferedPosition } = this;
      this.emit('timeUpdate', {
        currentTime,
        bufferedPosition,
        currentLiveTimestamp: null,
        currentOffsetFromLive: null,
      });
    });
  }

  get muted() {
    return this.element.muted;
  }
  set muted(isMuted) {
    this.element.muted = isMuted;
  }

  get loop() {
    return this.element.loop;
  }
  set loop(isLooping) {
    this.element.loop = isLooping;
  }

  get currentTime() {
    return this.element.currentTime;
  }
  set currentTime(seconds) {
    this.element.currentTime = seconds;
  }

  get duration() {
    return this.element.duration;
  }

  /**
   * The end of the loaded stretch around the current time. With 0 to 4 and 10 to 15 loaded, second
   * 12 gives 15, while second 7 lies in the gap and gives 0.
   */
  get bufferedPosition() {
    const { buffered, currentTime } = this.element;
    for (let part = 0; part < buffered.length; part++) {
      if (buffered.start(part) <= currentTime && currentTime <= buffered.end(part)) return buffered.end(part);
    }
    return 0;
  }

  play() {
    // Refused before anybody has pressed something, and broken off by a pause or another source: it then just stands.
    this.element.play().catch(() => {});
  }

  pause() {
    this.element.pause();
  }

  async replaceAsync(source: { uri?: string } | string | number | null) {
    const url = typeof source === 'object' ? source?.uri : null;
    if (url) this.element.src = url;
    else this.element.removeAttribute('src');
    this.#setStatus(url ? 'loading' : 'idle');
    // Taking the attribute away unloads nothing by itself: `load` makes the element drop what it
    // had, or begin with the new source.
    this.element.load();
  }

  override release() {
    // `replaceAsync` waits for nothing inside, so the element is already unloaded when the shared
    // object is released.
    void this.replaceAsync(null);
    super.release();
  }

  #setPlaying(isPlaying: boolean) {
    // Several events may tell the same, as 'pause' and 'ended' do at the end of a video: listeners
    // hear only of a change.
    if (this.playing === isPlaying) return;
    this.playing = isPlaying;
    this.emit('playingChange', { isPlaying });
  }

  #setStatus(status: VideoPlayerStatus) {
    if (this.status === status) return;
    this.status = status;
    this.emit('statusChange', { status });
  }
}

export function createVideoPlayer(): VideoPlayer {
  return new BrowserVideoPlayer();
}

export function VideoSurface({ player, contentFit, hasControls = false }: VideoSurfaceProps) {
  const frame = useRef<View>(null);

  useLayoutEffect(() => {
    const { element } = player as BrowserVideoPlayer;
    element.style.objectFit = contentFit;
    element.controls = hasControls;
    // An element has one parent, so this also takes it out of another surface that showed it
    // before. When only the fit or the controls change, it is put back into the same frame.
    (frame.current as unknown as HTMLElement).append(element);
  }, [player, contentFit, hasControls]);

  // Kept apart from the effect above because it depends on the player alone: a new fit or new
  // controls don't take the element out first.
  useLayoutEffect(() => () => (player as BrowserVideoPlayer).element.remove(), [player]);

  return <View ref={frame} style={[styles.surface, !hasControls && styles.untouched]} />;
}

const styles = StyleSheet.create({
  surface: { position: 'absolute', inset: 0 },
  untouched: { pointerEvents: 'none' },
});
