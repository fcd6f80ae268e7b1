import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '#/design/components/Button';
import { EarlyPressShield } from '#/design/components/EarlyPressShield';
import { useKeepNoticesAbove } from '#/design/noticePlace';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, shadows, spacing, stroke } from '#/design/tokens';

interface FloatingBarProps {
  /** Names what it offers: something else takes no press at once. */
  offer: string;
  /** The room that the tab bar and the mini player take. */
  bottomInset: number;
  /** The page leaves as much room below its content. */
  onHeightChange: (height: number) => void;
  children: ReactNode;
}

/** What can be done next, over the end of the page. */
export function FloatingBar({ offer, bottomInset, onHeightChange, children }: FloatingBarProps) {
  const { colors } = useTheme().theme;
  const [height, setHeight] = useState(0);
  useKeepNoticesAbove(height + spacing.s3);
  const surface = { backgroundColor: colors.surface, borderColor: colors.line };
  return (
    <View
      onLayout={({ nativeEvent }) => {
        setHeight(nativeEvent.layout.height);
        onHeightChange(nativeEvent.layout.height);
      }}
      style={[styles.bar, surface, { bottom: bottomInset + spacing.s3 }]}
    >
      {children}
      <EarlyPressShield key={offer} />
    </View>
  );
}

interface BarButtonProps extends ButtonProps {
  /** The one that leads on. */
  isMain?: boolean;
  /** It stands in the middle; several share the width. */
  isAlone?: boolean;
}

export function BarButton({ isMain = false, isAlone = false, style, ...button }: BarButtonProps) {
  const { colors } = useTheme().theme;
  const [ground, label] = isMain
    ? [colors.textPrimary, colors.background]
    : [colors.control, colors.textPrimary];
  return (
    <Button
      size="sm"
      variant="tertiary"
      {...button}
      style={[styles.button, isAlone && styles.alone, { backgroundColor: ground }, style]}
      titleStyle={{ color: label }}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: spacing.s4,
    right: spacing.s4,
    flexDirection: 'row',
    // Large labels stand one below the other.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s3,
    padding: spacing.s4,
    borderRadius: radius.r7,
    borderWidth: stroke.s2,
    ...shadows.md,
  },
  button: { flexGrow: 1, maxWidth: '100%', minHeight: 40, paddingHorizontal: spacing.s3 },
  alone: { flexGrow: 0, minWidth: 166 },
});
