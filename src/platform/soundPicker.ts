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
  const { assets } = await getDocumentAsync({
    type: AUDIO_DOCUMENT_PICKER_TYPES,
    copyToCacheDirectory: false,
    base64: false,
  });
  const file = assets?.[0];
  return file ? { uri: file.uri, mimeType: file.mimeType, fileName: file.name, fileSize: file.size } : null;
}
