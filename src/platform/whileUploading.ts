import { requireNativeModule } from 'expo';

interface NativePhoneUploads {
  /** Refused to an app that isn't in front. */
  begin: () => void;
  end: () => void;
}

let running = 0;

/**
 * Files go up, and what follows on them is sent. The phone gives that its time, also after one has left the app or has put
 * the phone away: otherwise Android soon freezes the app. To be called while the app is in front.
 */
export async function whileUploading<Result>(upload: () => Promise<Result>): Promise<Result> {
  const phone = requireNativeModule<NativePhoneUploads>('PhoneUploads');
  running += 1;
  try {
    // Each time: an earlier one may have been refused.
    phone.begin();
  } catch (error) {
    console.warn('An upload has only the time that the phone leaves it', error);
  }
  try {
    return await upload();
  } finally {
    running -= 1;
    if (running === 0) phone.end();
  }
}
