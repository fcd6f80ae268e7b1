import { AppState } from 'react-native';
import { DEFAULT_APP_NAME } from '#/core/constants/names';
import { BRINGS_PUSHES } from '#/platform/pushToken';
import { showSystemNotification } from '#/platform/systemNotifications';
import { safePushErrorCode } from '../push/pushErrorCode';
import { hasPushToken } from '../registerDevice';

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

let returnedAt = 0;
AppState.addEventListener('change', (state) => {
  if (state === 'active') returnedAt = Date.now();
});

/** What happens while the app is away is pushed: it isn't told again, neither then nor on the return. */
export function isToldByPush(happenedAt: number): boolean {
  const isAway = AppState.currentState !== 'active';
  return BRINGS_PUSHES && hasPushToken() && (isAway || happenedAt < returnedAt);
}
