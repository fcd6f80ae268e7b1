import { Platform } from 'react-native';

/** Whether the system can blur what lies behind a view while it moves. Android can from API level 31. */
export const canBlurLive = Number(Platform.Version) >= 31;
