import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette, radius, spacing } from '#/design/tokens';

interface PictureBadgeProps {
  corner: 'topLeft' | 'topRight' | 'bottomLeft';
  children: ReactNode;
}

/** A small sign in a corner of a picture, with a ground of its own: pictures are light and dark. */
export function PictureBadge({ corner, children }: PictureBadgeProps) {
  return <View style={[styles.badge, styles[corner]]}>{children}</View>;
}

const EDGE = spacing.s1_5;

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    padding: spacing.s1,
    borderRadius: radius.full,
    backgroundColor: palette.blackAlpha30,
    pointerEvents: 'none',
  },
  topLeft: { top: EDGE, left: EDGE },
  topRight: { top: EDGE, right: EDGE },
  bottomLeft: { bottom: EDGE, left: EDGE },
});
