import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** While `isActive`, the system's back action does this and nothing else. The latest to become active is asked first. */
export function useSystemBack(isActive: boolean, onBack: () => void): void {
  const goBack = useEffectEvent(onBack);

  useEffect(() => {
    if (!isActive) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      return true;
    });
    return () => subscription.remove();
  }, [isActive]);
}
