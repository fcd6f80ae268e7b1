import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/** Which way up the app is held, whatever the phone does. Never rejects. */
export async function lockOrientation(orientation: 'portrait' | 'landscape'): Promise<void> {
  try {
    await lockAsync(orientation === 'portrait' ? OrientationLock.PORTRAIT_UP : OrientationLock.LANDSCAPE);
  } catch (error) {
    console.warn(`Failed to lock ${orientation} orientation:`, error);
  }
}
