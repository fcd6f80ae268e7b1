import type { CutVideo, VideoCut } from './videoCutter';

const MP4 = 'video/mp4';

export async function cutVideo({ uri, startSeconds, endSeconds, onProgress }: VideoCut): Promise<CutVideo> {
  // Large, and needed by nobody who doesn't publish videos.
  const { ALL_FORMATS, BlobSource, BufferTarget, Conversion, Input, Mp4OutputFormat, Output } = await import(
    'mediabunny'
  );
  const source = await (await fetch(uri)).blob();
  const target = new BufferTarget();
  const conversion = await Conversion.init({
    input: new Input({ formats: ALL_FORMATS, source: new BlobSource(source) }),
    output: new Output({ format: new Mp4OutputFormat(), target }),
    trim: { start: startSeconds, end: endSeconds },
    // Without it, the part begins at the last whole picture before its start.
    video: { forceTranscode: true },
  });
  if (!conversion.isValid) throw new Error('This video cannot be cut');
  conversion.onProgress = onProgress;
  await conversion.execute();
  if (!target.buffer) throw new Error('The cut video is empty');
  return { uri: URL.createObjectURL(new Blob([target.buffer], { type: MP4 })), mimeType: MP4 };
}
