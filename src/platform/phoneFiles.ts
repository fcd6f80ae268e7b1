import { requireNativeModule } from 'expo';
import type { ImageRef } from 'expo-image-manipulator';

interface NativePhoneFiles {
  /** Also what has no size, as it comes through a pipe. */
  copy: (source: string, target: string) => Promise<void>;
  /** On white ground, to a new file. Answers with its address. */
  writeJpeg: (picture: ImageRef, quality: number) => Promise<string>;
}

/** What the packages don't do right on a phone. */
export const phoneFiles = () => requireNativeModule<NativePhoneFiles>('PhoneFiles');
