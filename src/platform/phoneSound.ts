import { requireNativeModule } from 'expo';

interface NativePhoneSound {
  silenceOthers: () => void;
  letOthersSound: () => void;
  addListener: (event: 'headphonesGone', listener: () => void) => { remove: () => void };
}

const native = () => requireNativeModule<NativePhoneSound>('PhoneSound');

/** For a microphone that listens: music of other apps would be heard in what it records. */
export const silenceOthers = () => native().silenceOthers();

export const letOthersSound = () => native().letOthersSound();

/** Headphones were pulled out, or went out of reach, and what plays goes on aloud. Music pauses by itself then. */
export function onHeadphonesGone(listener: () => void): () => void {
  const subscription = native().addListener('headphonesGone', listener);
  return () => subscription.remove();
}
