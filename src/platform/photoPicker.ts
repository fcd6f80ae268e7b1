import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';

export interface PickedFile {
  uri: string;
  mimeType?: string;
  fileName?: string | null;
  /** In bytes. */
  fileSize?: number;
  /** Of a video, in milliseconds. */
  duration?: number | null;
}

/** False when the person doesn't let the app take photos. */
export async function requestCamera(): Promise<boolean> {
  return (await requestCameraPermissionsAsync()).granted;
}

/** The system's own picker hands over what was chosen there: it needs no permission. Empty when nothing was. */
export async function pickPhotos(limit: number): Promise<PickedFile[]> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    quality: 1,
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
    orderedSelection: limit > 1,
  });
  return assets ?? [];
}

export interface PickedMedium extends PickedFile {
  isVideo: boolean;
}

/** Pictures and videos, in the order in which they were chosen. */
export async function pickMedia(limit: number): Promise<PickedMedium[]> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images', 'videos'],
    // Any less would write each picture anew, and moving ones as stills.
    quality: 1,
    allowsMultipleSelection: true,
    selectionLimit: limit,
    orderedSelection: true,
  });
  return (assets ?? []).map((asset) => ({ ...asset, isVideo: asset.type === 'video' }));
}

/** Empty when none was taken. */
export async function takePhoto(): Promise<PickedFile[]> {
  const { assets } = await launchCameraAsync({ mediaTypes: ['images'], quality: 1 });
  return assets ?? [];
}

/** Null when none was chosen. */
export async function pickVideo(): Promise<PickedFile | null> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: ['videos'], quality: 1 });
  return assets?.[0] ?? null;
}
