import { useEffect, useState } from 'react';
import {
  addCachedNetworkListener,
  CELLULAR_CONNECTION_TYPES,
  getCachedNetworkState,
} from '#/core/network/networkState';
import { useReduceMotion } from '#/design/useReduceMotion';
import { useVideoSettingsStore } from './videoSettingsStore';

/** Whether videos may start by themselves. A network whose kind isn't known counts as one that costs nothing. */
export function checkAutoplayAllowed(
  isEnabled: boolean,
  isWifiOnly: boolean,
  savesData: boolean,
  isMotionReduced: boolean,
  networkType: string | null,
): boolean {
  const isCellular = networkType !== null && CELLULAR_CONNECTION_TYPES.includes(networkType);
  return isEnabled && !savesData && !isMotionReduced && !(isWifiOnly && isCellular);
}

/** As the person has set it, on the network of this moment. */
export function useIsAutoplayAllowed(): boolean {
  const { autoplayEnabled, autoplayOnlyOnWifi, dataSaverMode } = useVideoSettingsStore();
  const isMotionReduced = useReduceMotion();
  const [network, setNetwork] = useState(getCachedNetworkState);
  useEffect(() => addCachedNetworkListener(setNetwork), []);
  return checkAutoplayAllowed(
    autoplayEnabled,
    autoplayOnlyOnWifi,
    dataSaverMode,
    isMotionReduced,
    network.type,
  );
}
