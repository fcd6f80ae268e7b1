/*
 * Holds pictures in memory and edits them with sharp, as expo-image-manipulator does.
 * `PictureEditing` collects steps without running them; `renderAsync` reads the source, applies
 * the steps in their order and gives a new `Picture`, leaving the source unchanged. A `Picture`
 * keeps its encoded bytes with their size and can be written to the phone's disk, and it also
 * serves as a made-up frame of a video.
 */
import sharp, { type Sharp } from 'sharp';
import { SharedObject } from '../exposed';
import type { RunningApp } from '../runningApp';

interface Size {
  width: number;
  height: number;
}

/** A picture in the phone's memory. */
export class Picture extends SharedObject {
  readonly #bytes: Buffer;
  readonly #size: Size;

  constructor(app: RunningApp, bytes: Buffer, size: Size) {
    super(app);
    this.#bytes = bytes;
    this.#size = size;
  }

  /** A frame of a video, twice as high as wide: a plain colour that goes by its moment. */
  static async ofVideo(app: RunningApp, seconds: number, width: number): Promise<Picture> {
    const size = { width, height: width * 2 };
    // Second 3 gives a red of 60. It wraps at 256, so the colours come round again every 12.8
    // seconds.
    const background = { r: (seconds * 20) % 256, g: 80, b: 120 };
    const bytes = await sharp({ create: { ...size, channels: 3, background } })
      .png()
      .toBuffer();
    return new Picture(app, bytes, size);
  }

  get width(): number {
    return this.#size.width;
  }

  get height(): number {
    return this.#size.height;
  }

  get bytes(): Buffer {
    return this.#bytes;
  }

  /**
   * `compress` counts for JPEG alone, as PNG loses nothing. Any format other than 'png' is written
   * as JPEG.
   */
  async saveAsync({ format = 'jpeg', compress = 1 } = {}): Promise<object> {
    const { disk } = this.app.handset;
    let uri: string;
    if (format === 'png') {
      uri = disk.newFile('ImageManipulator', '.png');
      await sharp(this.#bytes).png().toFile(disk.pathOf(uri));
    } else {
      // What is clear becomes black, as JPEG knows no transparency.
      uri = await this.writeJpeg(compress, 'black');
    }
    return { uri, ...this.#size, base64: null };
  }

  async writeJpeg(quality: number, ground: 'black' | 'white'): Promise<string> {
    const { disk } = this.app.handset;
    const uri = disk.newFile('pictures', '.jpg');
    const picture = sharp(this.#bytes).flatten({ background: ground });
    // The app counts quality from 0 to 1, sharp in whole numbers up to 100: 0.75 becomes 75.
    await picture.jpeg({ quality: Math.round(quality * 100) }).toFile(disk.pathOf(uri));
    return uri;
  }
}

/** Steps on the way to a picture, as expo-image-manipulator's ImageManipulatorContext.kt. */
export class PictureEditing extends SharedObject {
  readonly #source: string | Picture;
  readonly #steps: ((picture: Sharp) => Sharp)[] = [];

  constructor(app: RunningApp, source: string | Picture) {
    super(app);
    this.#source = source;
  }

  resize(size: Partial<Size>): this {
    return this.#then((picture) => picture.resize({ ...size, fit: 'fill' }));
  }

  rotate(degrees: number): this {
    return this.#then((picture) => picture.rotate(degrees));
  }

  crop({ originX, originY, width, height }: Size & { originX: number; originY: number }): this {
    const part = { left: originX, top: originY, width, height };
    // sharp's `extract` refuses fractions, which the app may well send: 10.7 becomes 10.
    const whole = Object.entries(part).map(([name, value]) => [name, Math.trunc(value)]);
    return this.#then((picture) => picture.extract(Object.fromEntries(whole)));
  }

  async renderAsync(): Promise<Picture> {
    const source = this.#source;
    // A picture that comes from the app has the app's own kind of bytes.
    let bytes = typeof source === 'string' ? await this.#read(source) : Buffer.from(source.bytes);
    // Each step gets a sharp pipeline of its own, because within one pipeline sharp has its own
    // order of operations and a second resize would replace the first. PNG in between keeps the
    // pixels exact.
    for (const step of this.#steps) bytes = await step(sharp(bytes)).png().toBuffer();
    // Measured on the result, since any step may have changed the size.
    const { width = 0, height = 0 } = await sharp(bytes).metadata();
    return new Picture(this.app, bytes, { width, height });
  }

  /** Turned as its camera was held. */
  #read(address: string): Promise<Buffer> {
    // `rotate` without an angle follows the EXIF orientation, so that later steps, such as a crop,
    // count from the upright picture.
    return sharp(this.app.handset.disk.pathOf(address)).rotate().png().toBuffer();
  }

  #then(step: (picture: Sharp) => Sharp): this {
    this.#steps.push(step);
    return this;
  }
}
