import { Share } from 'react-native';

/** Opens the phone's sheet for sharing. Who closes it again has shared nothing, which is no failure. */
export async function shareText(message: string): Promise<'offered' | 'copied'> {
  await Share.share({ message, title: 'Share' }, { dialogTitle: 'Share' });
  return 'offered';
}
