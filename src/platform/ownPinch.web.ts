import type { ViewStyle } from 'react-native';

/** A browser would zoom the page; scrolling is left to it. */
export const ownPinch = { touchAction: 'pan-x pan-y' } as ViewStyle;
