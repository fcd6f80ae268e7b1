import type { ViewStyle } from 'react-native';

/** The style of what reacts to two fingers itself. */
export const ownPinch: ViewStyle = {};
