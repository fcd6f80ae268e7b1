import { DEFAULT_APP_NAME } from '#/core/constants/names';
import { showSystemNotification } from '#/platform/systemNotifications';
import { safePushErrorCode } from '../push/pushErrorCode';

/** Shows one of the system's notifications. It never fails. */
export async function triggerLocalNotification(
  title: string,
  body: string,
  data: { id: string; [name: string]: unknown },
): Promise<void> {
  try {
    // The phone takes plain values only.
    const plain = JSON.parse(JSON.stringify(data));
    await showSystemNotification({ id: data.id, title, body, subtitle: DEFAULT_APP_NAME, data: plain });
  } catch (error) {
    console.warn('Failed to trigger local system notification', { code: safePushErrorCode(error) });
  }
}
