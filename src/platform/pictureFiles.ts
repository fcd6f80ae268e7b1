import { ImageManipulator } from 'expo-image-manipulator';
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
  /** One side; the other follows. */
  resize?: { width: number } | { height: number };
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
  { rotate, crop, resize, quality }: PictureEdit,
): Promise<string> {
  const context = ImageManipulator.manipulate(uri);
  if (rotate) context.rotate(rotate);
  if (crop) context.crop(crop);
  if (resize) context.resize(resize);
  const picture = await context.renderAsync();
  const file = await phoneFiles().writeJpeg(picture, quality);
  context.release();
  picture.release();
  return file;
}
