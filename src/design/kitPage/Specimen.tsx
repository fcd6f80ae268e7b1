/*
 * Gives the sections their common frame: a light and a dark panel around the same children, a
 * captioned box for one trial, and a line that reports its result. The panel passes its name down
 * through a context, so a result line can tell which copy it belongs to without being told by the
 * section.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../components/Text';
import { FixedAppearance, useTheme } from '../theme/ThemeProvider';
import { radius, spacing, stroke } from '../tokens';

/** The same pieces in light and in dark: beside each other where the window is wide enough. */
export function BothAppearances({ children }: { children: ReactNode }) {
  // The children are mounted twice, and each copy has its own state: a press in the light panel
  // does not count in the dark one.
  return (
    <View style={styles.both}>
      <FixedAppearance isDark={false}>
        <Panel name="Light">{children}</Panel>
      </FixedAppearance>
      <FixedAppearance isDark>
        <Panel name="Dark">{children}</Panel>
      </FixedAppearance>
    </View>
  );
}

/**
 * Outside a panel the name is empty, and a test id then starts with a space.
 */
const PanelName = createContext('');

function Panel({ name, children }: { name: string; children: ReactNode }) {
  // Read in a component below FixedAppearance, so the colours are those of the panel and not those
  // of the page around it.
  const { colors } = useTheme().theme;
  return (
    <View
      role="region"
      aria-label={name}
      style={[styles.panel, { backgroundColor: colors.background, borderColor: colors.borderLight }]}
    >
      <PanelName value={name}>{children}</PanelName>
    </View>
  );
}

interface SpecimenProps {
  /** What to look at or to try. */
  caption: string;
  children: ReactNode;
  /**
   * Applied after the specimen's own style, so it can override the gap.
   */
  style?: StyleProp<ViewStyle>;
}

export function Specimen({ caption, children, style }: SpecimenProps) {
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.specimen, style]}>
      <Text variant="captionSemiBold" color={colors.textSecondary}>
        {caption}
      </Text>
      {children}
    </View>
  );
}

/** What came of trying a piece: "Presses: 2". */
export function Outcome({ name, value }: { name: string; value: string | number }) {
  const { colors } = useTheme().theme;
  const panel = useContext(PanelName);
  // The test id carries the panel's name, 'Light Presses' against 'Dark Presses', because the same
  // text can stand in both panels.
  return (
    <Text variant="p2" color={colors.textTertiary} testID={`${panel} ${name}`}>
      {`${name}: ${value}`}
    </Text>
  );
}

/**
 * Two panels share a row once there is room for 340 + 340 plus the gap; below that the second
 * wraps under the first. A panel grows to 460 at most, and on a narrower window it may shrink
 * below 340.
 */
const styles = StyleSheet.create({
  both: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s4 },
  panel: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 340,
    maxWidth: 460,
    gap: spacing.s6,
    padding: spacing.s4,
    borderWidth: stroke.s2,
    borderRadius: radius.r7,
  },
  specimen: { gap: spacing.s2 },
});
