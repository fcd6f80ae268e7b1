/*
 * Draws a round, half-transparent button around an icon, and leaves what it opens and whether that
 * is open to its caller.
 */
import type { ReactNode, Ref } from 'react';
import { Pressable, StyleSheet, type View } from 'react-native';
import { palette, radius, stroke } from '../tokens';

interface CoverButtonProps {
  ref?: Ref<View>;
  /**
   * The only words a screen reader gets, as the button shows just an icon.
   */
  label: string;
  /**
   * Left undefined for a button that expands nothing, so that no such state is announced.
   */
  isExpanded?: boolean;
  onPress: () => void;
  /** A white icon. */
  children: ReactNode;
}

/** Round, over a page's cover. */
export function CoverButton({ ref, label, isExpanded, onPress, children }: CoverButtonProps) {
  return (
    <Pressable
      ref={ref}
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-expanded={isExpanded}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

/**
 * The fixed width and height are equal, which together with the full radius makes a circle.
 */
const styles = StyleSheet.create({
  // Pages slide below it, whatever their colours.
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    borderWidth: stroke.s1,
    borderColor: palette.whiteAlpha22,
    backgroundColor: palette.blackAlpha50,
  },
  pressed: { opacity: 0.7 },
});
