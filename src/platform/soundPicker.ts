import { getDocumentAsync } from 'expo-document-picker';
import type { PickedFile } from './photoPicker';

const AUDIO_DOCUMENT_PICKER_TYPES = [
  'audio/*',
  'audio/wav',
  'audio/x-wav',
  'audio/flac',
  'audio/aiff',
  'audio/x-aiff',
  'audio/mp4',
  'audio/mpeg',
  'audio/x-m4a',
];

/** A song or another sound among the phone's files, used where it lies. Null when none was chosen. */
export async function pickSound(): Promise<PickedFile | null> {
  return (await pick(false))[0] ?? null;
}

/** Several at once. Empty when none was chosen. */
export const pickSounds = (): Promise<PickedFile[]> => pick(true);

async function pick(multiple: boolean): Promise<PickedFile[]> {
  const { assets } = await getDocumentAsync({
    type: AUDIO_DOCUMENT_PICKER_TYPES,
    copyToCacheDirectory: false,
    base64: false,
    multiple,
  });
  return (assets ?? []).map(({ uri, mimeType, name, size }) => ({
    uri,
    mimeType,
    fileName: name,
    fileSize: size,
  }));
}
