import type { ViewStyle } from 'react-native';

/** The style of what is laid out but closed: no touch stops at it. */
export const outOfReach: ViewStyle = { pointerEvents: 'none' };
