import sharp from 'sharp';

/** So few pixels that nothing can be made out, whatever is done to them. The picture keeps its shape. */
const SIDE = 24;

export function blurred(picture: Buffer): Promise<Buffer> {
  return sharp(picture)
    .rotate() // as the camera was held
    .resize(SIDE, SIDE, { fit: 'inside' })
    .blur(1)
    .jpeg({ quality: 70 })
    .toBuffer();
}
