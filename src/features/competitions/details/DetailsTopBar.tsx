/*
 * Lays a bar with back, title and options over the top of a scrolling screen. isScrolled, which
 * the parent works out, switches it between two looks: white on a dark gradient while the picture
 * lies beneath, and theme colours on a solid background once it has gone. The bar is absolutely
 * positioned, so it takes no room in the layout.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '#/design/components/IconButton';
import { ScreenStatusBar } from '#/design/components/ScreenStatusBar';
import { Text } from '#/design/components/Text';
import { ChevronLeft } from '#/design/icons/ChevronLeft';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, spacing } from '#/design/tokens';

interface DetailsTopBarProps {
  title: string;
  /** The picture below is gone: the bar needs a ground of its own. */
  isScrolled: boolean;
  onBack: () => void;
  onOptions: () => void;
}

export function DetailsTopBar({ title, isScrolled, onBack, onOptions }: DetailsTopBarProps) {
  const { theme, isDark } = useTheme();
  const { top } = useSafeAreaInsets();
  // White holds in both themes here, since it stands on the dark shade and not on the theme's
  // background.
  const color = isScrolled ? theme.colors.textPrimary : palette.white100;
  // The status bar turns dark only when the bar is scrolled and the theme is light; over the
  // picture and in the dark theme it stays light. The shade is drawn before the buttons and title
  // so that they lie on top of it.
  return (
    <View
      style={[
        styles.bar,
        { paddingTop: top + spacing.s2 },
        isScrolled && { backgroundColor: theme.colors.background },
      ]}
    >
      <ScreenStatusBar barStyle={isScrolled && !isDark ? 'dark-content' : 'light-content'} />
      {!isScrolled && (
        <LinearGradient
          colors={[palette.blackAlpha85, palette.blackAlpha50, palette.transparent]}
          locations={[0, 0.4, 1]}
          style={styles.shade}
        />
      )}
      <IconButton Icon={ChevronLeft} label="Go back" color={color} onPress={onBack} />
      <Text variant="pSemiBold" role="heading" align="center" color={color} style={styles.title}>
        {title}
      </Text>
      <IconButton Icon={ThreeDotsIcon} label="Options" color={color} onPress={onOptions} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.s4,
    paddingBottom: spacing.s3,
  },
  // It reaches below the bar, so that it has no edge.
  shade: { position: 'absolute', inset: 0, bottom: -spacing.s8, pointerEvents: 'none' },
  title: { flex: 1 },
});
