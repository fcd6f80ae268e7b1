/*
 * Takes still pictures by loading a video into an element outside the page, seeking to one second
 * after another and drawing each on the same canvas. The addresses come back in the order of the
 * seconds, and their blobs stay in memory until the addresses are revoked.
 */
import type { FrameOptions } from './videoFrames';

export async function takeVideoFrames(
  uri: string,
  seconds: readonly number[],
  { maxEdge = Number.POSITIVE_INFINITY, quality }: FrameOptions,
): Promise<string[]> {
  const video = document.createElement('video');
  // Without it, a video from another origin would taint the canvas, and `toBlob` would throw.
  video.crossOrigin = 'anonymous';
  video.muted = true;
  video.preload = 'auto';
  const canvas = document.createElement('canvas');
  const context = canvas.getContext('2d');
  if (!context) throw new Error('This browser cannot draw pictures');

  const waitFor = (event: 'loadeddata' | 'seeked') =>
    new Promise<void>((resolve, reject) => {
      video.addEventListener(event, () => resolve(), { once: true });
      video.addEventListener('error', () => reject(new Error('This video cannot be read')), { once: true });
    });

  try {
    const loaded = waitFor('loadeddata');
    video.src = uri;
    await loaded;
    // Only ever shrinks: 1920 by 1080 with a `maxEdge` of 960 gives 0.5, so 960 by 540. Without a
    // limit it is 1.
    const scale = Math.min(1, maxEdge / Math.max(video.videoWidth, video.videoHeight));
    canvas.width = Math.round(video.videoWidth * scale);
    canvas.height = Math.round(video.videoHeight * scale);

    const frames: string[] = [];
    for (const second of seconds) {
      // Listens before the seek begins, so that its end can't be missed.
      const seeked = waitFor('seeked');
      video.currentTime = second;
      await seeked;
      context.drawImage(video, 0, 0, canvas.width, canvas.height);
      const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
      if (!blob) throw new Error('The picture could not be written');
      frames.push(URL.createObjectURL(blob));
    }
    return frames;
  } finally {
    video.removeAttribute('src');
    video.load();
  }
}
