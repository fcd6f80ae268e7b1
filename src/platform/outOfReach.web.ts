import type { ViewStyle } from 'react-native';

/** Hidden too, or the Tab key would walk through what nobody sees. */
export const outOfReach = { pointerEvents: 'none', visibility: 'hidden' } as ViewStyle;
