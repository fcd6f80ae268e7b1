import { requireNativeModule } from 'expo';

interface NativePhoneClock {
  wait: (milliseconds: number) => Promise<void>;
}

/** For what must go on while the app is put away, where React Native runs no timers. */
export const wait = (milliseconds: number): Promise<void> =>
  requireNativeModule<NativePhoneClock>('PhoneClock').wait(milliseconds);
