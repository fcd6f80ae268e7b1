import { AppState, Linking } from 'react-native';

/** Opens the app's page in the system settings. True once the person is back, false where no page opens. */
export async function visitAppSettings(): Promise<boolean> {
  let comeBack = () => {};
  const isBack = new Promise<void>((resolve) => {
    comeBack = resolve;
  });
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') comeBack();
  });
  try {
    await Linking.openSettings();
    await isBack;
    return true;
  } catch {
    return false;
  } finally {
    subscription.remove();
  }
}
