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
  running += 1;
  // Each time: an earlier one may have been refused.
  tellPhone('begin');
  try {
    return await upload();
  } finally {
    running -= 1;
    if (running === 0) tellPhone('end');
  }
}

/** What goes wrong here must not harm the upload. */
function tellPhone(what: keyof NativePhoneUploads): void {
  try {
    requireNativeModule<NativePhoneUploads>('PhoneUploads')[what]();
  } catch (error) {
    console.warn(`Uploads couldn't ${what} to have the phone's time`, error);
  }
}
