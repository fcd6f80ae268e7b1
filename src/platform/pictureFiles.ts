import { ImageManipulator, type ImageRef } from 'expo-image-manipulator';
import { phoneFiles } from './phoneFiles';

export interface PictureSize {
  width: number;
  height: number;
}

export interface PictureEdit {
  /** Clockwise, in quarter turns. */
  rotate?: number;
  /** In pixels of the turned picture. */
  crop?: PictureSize & { originX: number; originY: number };
  /** The height follows. */
  width?: number;
  /** Of the longer side: what is larger is made smaller. */
  maxEdge?: number;
  /** From 0 to 1. */
  quality: number;
}

/** In pixels, as the camera was held. It fails for what isn't a picture. */
export async function readPictureSize(uri: string): Promise<PictureSize> {
  // The same decoder as for editing: another one may read the camera's turn differently.
  const context = ImageManipulator.manipulate(uri);
  const picture = await context.renderAsync();
  const { width, height } = picture;
  context.release();
  picture.release();
  return { width, height };
}

/** Writes a new JPEG file, with white where the picture is clear, and answers with its address. */
export async function writeJpeg(
  uri: string,
  { rotate, crop, width, maxEdge, quality }: PictureEdit,
): Promise<string> {
  const context = ImageManipulator.manipulate(uri);
  if (rotate) context.rotate(rotate);
  if (crop) context.crop(crop);
  if (width) context.resize({ width });
  const whole = await context.renderAsync();
  const picture = maxEdge ? await shrink(whole, maxEdge) : whole;
  const file = await phoneFiles().writeJpeg(picture, quality);
  context.release();
  whole.release();
  if (picture !== whole) picture.release();
  return file;
}

/** Goes on with the picture in memory: a large photo takes a while to read. */
async function shrink(picture: ImageRef, maxEdge: number): Promise<ImageRef> {
  const { width, height } = picture;
  if (Math.max(width, height) <= maxEdge) return picture;
  const context = ImageManipulator.manipulate(picture);
  const small = await context
    .resize(width >= height ? { width: maxEdge } : { height: maxEdge })
    .renderAsync();
  context.release();
  return small;
}
