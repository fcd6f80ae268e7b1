/*
 * Stands in for the system's pickers of pictures and documents. Both wait in `choose` while the
 * picker lies over the app, then take the next prepared choice from the handset. Pictures and
 * videos are copied into the app's own files and described by those copies, whereas documents stay
 * where they are and are registered in `foreignFiles` under a content address. With nothing
 * chosen, both answer `CANCELLED`.
 */
import { copyFileSync, statSync } from 'node:fs';
import sharp from 'sharp';
import type { Answers } from '../exposed';
import type { RunningApp } from '../runningApp';

/** What a person chooses in a picker or takes with the camera. */
export interface ChosenFile {
  path: string;
  type: string;
  name?: string;
}

interface PictureOptions {
  allowsMultipleSelection?: boolean;
  selectionLimit?: number;
  quality?: number;
}

const CANCELLED = { canceled: true, assets: null };

/** The system's picker lies over the app until something is chosen. Nothing chosen: it is closed again. */
async function choose(app: RunningApp): Promise<ChosenFile[]> {
  await app.lieOver();
  // The choices are a queue: each picker that opens uses up one, and an empty queue counts as
  // closing the picker.
  return app.handset.choices.shift() ?? [];
}

/** As expo-image-picker, which copies what was chosen into the app's cache (MediaHandler.kt). */
export function pictureAnswers(app: RunningApp): Answers {
  const { disk, permissions } = app.handset;

  const copy = async ({ path, type, name = path.split('/').at(-1) }: ChosenFile, quality = 1) => {
    const isVideo = type.startsWith('video/');
    // 'image/png' gives png, while a kind outside the list, such as 'image/heic', gives jpeg.
    const ending = isVideo ? 'mp4' : (['png', 'gif', 'webp'].find((kind) => type.endsWith(kind)) ?? 'jpeg');
    const uri = disk.newFile('ImagePicker', `.${ending}`);
    const asset = {
      uri,
      fileName: name,
      fileSize: statSync(path).size,
      mimeType: type,
      assetId: null,
      exif: null,
    };
    if (isVideo) {
      copyFileSync(path, disk.pathOf(uri));
      const duration = app.handset.mediaSeconds * 1000;
      return { ...asset, type: 'video', width: 1080, height: 1920, duration };
    }
    // Android says -1 of what it can't read (DimensionsExporter.kt).
    const { width, height } = await sharp(path)
      .metadata()
      .catch(() => ({ width: -1, height: -1 }));
    // At full quality the bytes are copied untouched, with their metadata.
    if (quality === 1) copyFileSync(path, disk.pathOf(uri));
    else {
      // Writing anew with sharp drops the EXIF orientation, so the picture is turned upright
      // first. For JPEG, a quality of 0.8 becomes 80; PNG takes none.
      const picture = sharp(path).rotate();
      const written = type.endsWith('png')
        ? picture.png()
        : picture.jpeg({ quality: Math.round(quality * 100) });
      await written.toFile(disk.pathOf(uri));
    }
    return { ...asset, type: 'image', width, height, duration: null };
  };

  const pick = async ({ allowsMultipleSelection, selectionLimit, quality }: PictureOptions) => {
    const chosen = await choose(app);
    if (chosen.length === 0) return CANCELLED;
    await new Promise<void>((resolve) => app.later(app.handset.copyingMs, resolve));
    // Of 5 chosen files, a limit of 3 keeps the first 3, a limit of 0 or none keeps all 5, and
    // without multiple selection 1 is kept.
    const limit = allowsMultipleSelection ? selectionLimit || chosen.length : 1;
    return {
      canceled: false,
      assets: await Promise.all(chosen.slice(0, limit).map((file) => copy(file, quality))),
    };
  };

  return {
    launchImageLibraryAsync: pick,
    launchCameraAsync: pick,
    getPendingResultAsync: async () => null,
    getCameraPermissionsAsync: async () => permissions.camera,
    requestCameraPermissionsAsync: () => app.ask('camera'),
  };
}

/** As expo-document-picker without copies: the app gets the address that the other app gives out. */
export const documentAnswers = (app: RunningApp): Answers => ({
  getDocumentAsync: async () => {
    const { foreignFiles } = app.handset.disk;
    const chosen = await choose(app);
    if (chosen.length === 0) return CANCELLED;
    const assets = chosen.map(({ path, type, name = path.split('/').at(-1) ?? '' }) => {
      // The number grows with the map, which gets its entry within this same loop: starting from
      // an empty map, two files get 1000 and 1001.
      const uri = `content://com.android.providers.media.documents/document/audio%3A${foreignFiles.size + 1000}`;
      const { size } = statSync(path);
      foreignFiles.set(uri, { path, type, name, size });
      return { uri, name, mimeType: type, size, lastModified: Date.now() };
    });
    return { canceled: false, assets };
  },
});
