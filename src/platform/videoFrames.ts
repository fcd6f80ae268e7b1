import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { createVideoPlayer } from 'expo-video';

export interface FrameOptions {
  /** Of the longest side, in pixels. Left out, a frame is as large as the video. */
  maxEdge?: number;
  /** From 0 to 1. */
  quality: number;
}

/** Writes the pictures that a video shows at these seconds to new JPEG files, and answers with their addresses. */
export async function takeVideoFrames(
  uri: string,
  seconds: readonly number[],
  { maxEdge, quality }: FrameOptions,
): Promise<string[]> {
  // It never plays: it only hands the file to the system's reader.
  const player = createVideoPlayer({ uri });
  try {
    const limits = maxEdge ? { maxWidth: maxEdge, maxHeight: maxEdge } : undefined;
    const frames = await player.generateThumbnailsAsync([...seconds], limits);
    return await Promise.all(
      frames.map(async (frame) => {
        const picture = await ImageManipulator.manipulate(frame).renderAsync();
        const file = await picture.saveAsync({ format: SaveFormat.JPEG, compress: quality });
        picture.release();
        frame.release();
        return file.uri;
      }),
    );
  } finally {
    player.release();
  }
}
