import type { PictureEdit, PictureSize } from './pictureFiles';

async function load(uri: string): Promise<HTMLImageElement> {
  const picture = new Image();
  picture.crossOrigin = 'anonymous';
  picture.src = uri;
  await picture.decode();
  return picture;
}

export async function readPictureSize(uri: string): Promise<PictureSize> {
  const { naturalWidth: width, naturalHeight: height } = await load(uri);
  return { width, height };
}

export async function writeJpeg(uri: string, edit: PictureEdit): Promise<string> {
  const picture = await load(uri);
  const { naturalWidth: width, naturalHeight: height } = picture;
  const { rotate = 0, maxEdge = Number.POSITIVE_INFINITY } = edit;
  const turned = rotate % 180 === 0 ? { width, height } : { width: height, height: width };
  const crop = edit.crop ?? { originX: 0, originY: 0, ...turned };
  const scale = edit.width
    ? edit.width / crop.width
    : Math.min(1, maxEdge / Math.max(crop.width, crop.height));

  const canvas = document.createElement('canvas');
  canvas.width = Math.round(crop.width * scale);
  canvas.height = Math.round(crop.height * scale);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('This browser cannot draw pictures');
  context.imageSmoothingQuality = 'high';
  // JPEG has no transparency, and a canvas begins black.
  context.fillStyle = '#fff';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.scale(scale, scale);
  context.translate(turned.width / 2 - crop.originX, turned.height / 2 - crop.originY);
  context.rotate((rotate * Math.PI) / 180);
  context.drawImage(picture, -width / 2, -height / 2);

  const blob = await new Promise<Blob | null>((resolve) => {
    canvas.toBlob(resolve, 'image/jpeg', edit.quality);
  });
  if (!blob) throw new Error('The picture could not be written');
  return URL.createObjectURL(blob);
}
