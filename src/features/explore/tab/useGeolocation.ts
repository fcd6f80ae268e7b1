import { useEffect, useState } from 'react';
import { getPosition, type Position, requestPositionPermission } from '#/platform/position';

const TIMEOUT_MS = 10_000;

interface Geolocation {
  /** Null while it isn't known, and for good where it can't be had. */
  coordinates: Position | null;
  loading: boolean;
}

/** Asks once where the phone is. Who is asked for the permission has all the time they want. */
export function useGeolocation(): Geolocation {
  const [geolocation, setGeolocation] = useState<Geolocation>({ coordinates: null, loading: true });

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isDecided = false;
    const decide = (coordinates: Position | null) => {
      clearTimeout(timer);
      if (!isDecided) setGeolocation({ coordinates, loading: false });
      isDecided = true;
    };

    const locate = async () => {
      const isAllowed = await requestPositionPermission();
      if (!isAllowed || isDecided) return decide(null);
      timer = setTimeout(decide, TIMEOUT_MS, null);
      decide(await getPosition());
    };
    // Events are shown all the same.
    locate().catch(() => decide(null));

    return () => {
      isDecided = true;
      clearTimeout(timer);
    };
  }, []);

  return geolocation;
}
