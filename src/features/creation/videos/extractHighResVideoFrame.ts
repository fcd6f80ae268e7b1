import { messageOf } from '#/core/api/messageOf';
import { takeVideoFrames } from '#/platform/videoFrames';

const COVER_QUALITY = 0.95;

/** The very first picture is often black. */
export const FIRST_COVER_SECONDS = 0.1;

/** What a video shows at a moment, as large as the video is; null when nobody can tell. */
export async function extractHighResVideoFrame(videoUri: string, seconds: number): Promise<string | null> {
  try {
    const [frame] = await takeVideoFrames(videoUri, [seconds], { quality: COVER_QUALITY });
    return frame ?? null;
  } catch (error) {
    console.warn('A picture of a video could not be taken', messageOf(error));
    return null;
  }
}
