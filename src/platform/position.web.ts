import type { Position } from './position';

/** Where the phone was so long ago is where it is. */
const RECENT_MS = 60_000;

const locate = () =>
  new Promise<GeolocationPosition>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(resolve, reject, { maximumAge: RECENT_MS });
  });

/** A browser asks only when somebody wants the position. */
export async function requestPositionPermission(): Promise<boolean> {
  try {
    await locate();
    return true;
  } catch (error) {
    return (error as GeolocationPositionError).code !== GeolocationPositionError.PERMISSION_DENIED;
  }
}

export async function getPosition(): Promise<Position> {
  const { latitude, longitude } = (await locate()).coords;
  return { latitude, longitude };
}
