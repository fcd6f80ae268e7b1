import { setStringAsync } from 'expo-clipboard';

/** Rejects where the system refuses. */
export async function copyText(text: string): Promise<void> {
  await setStringAsync(text);
}
