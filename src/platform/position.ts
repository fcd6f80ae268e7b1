import { Accuracy, getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';

/** In degrees. */
export interface Position {
  latitude: number;
  longitude: number;
}

/** To know roughly where the phone is, while somebody uses the app. */
export async function requestPositionPermission(): Promise<boolean> {
  return (await requestForegroundPermissionsAsync()).granted;
}

/** Where the phone's location is switched off, nobody is asked to switch it on. */
export async function getPosition(): Promise<Position> {
  const { coords } = await getCurrentPositionAsync({
    accuracy: Accuracy.Balanced,
    mayShowUserSettingsDialog: false,
  });
  return { latitude: coords.latitude, longitude: coords.longitude };
}
