import { requireNativeModule } from 'expo';

export interface VideoCut {
  uri: string;
  startSeconds: number;
  endSeconds: number;
  /** Takes a fraction from 0 to 1. */
  onProgress: (fraction: number) => void;
}

export interface CutVideo {
  uri: string;
  mimeType: string;
}

interface NativeVideoClip {
  clip: (uri: string, startSeconds: number, endSeconds: number) => Promise<string>;
  addListener: (event: 'progress', listener: (event: { fraction: number }) => void) => { remove: () => void };
}

/** Writes a part of a video to a new file. One at a time. */
export async function cutVideo({ uri, startSeconds, endSeconds, onProgress }: VideoCut): Promise<CutVideo> {
  const module = requireNativeModule<NativeVideoClip>('VideoClip');
  const progress = module.addListener('progress', ({ fraction }) => onProgress(fraction));
  try {
    return { uri: await module.clip(uri, startSeconds, endSeconds), mimeType: 'video/mp4' };
  } finally {
    progress.remove();
  }
}
