/*
 * Shows a list of actions in a bottom sheet that is just high enough for them. The caller controls
 * the sheet, and those controls are passed on to `GenericBottomSheet`. Each row's press is wrapped
 * here, so that the menu can close itself before the action runs.
 */
import { Fragment } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/core/texts/I18nProvider';
import type { IconComponent } from '../icons/iconProps';
import { useTheme } from '../theme/ThemeProvider';
import { PRESSED_OPACITY, palette, spacing, stroke } from '../tokens';
import { GenericBottomSheet, type SheetControl } from './GenericBottomSheet';
import { Text } from './Text';

export interface MenuRow {
  Icon: IconComponent;
  /**
   * Also the row's key, so two rows of one menu must not share a text.
   */
  text: string;
  /** In red. */
  isSerious?: boolean;
  /** For a row that shows what its press has changed. */
  staysOpen?: boolean;
  onPress: () => void;
}

interface MenuBottomSheetProps extends SheetControl {
  rows: readonly MenuRow[];
}

/** What can be done with a thing, a row each. The menu closes before a row acts. */
export function MenuBottomSheet({ rows, ...control }: MenuBottomSheetProps) {
  const t = useTranslation('Common');
  const { colors } = useTheme().theme;
  const { bottom } = useSafeAreaInsets();
  // The sheet can't measure its rows, so its height is computed. Three rows take 28 + 3 × 56 =
  // 196, plus the bottom inset or `spacing.s4`, whichever is larger. A change to the rows' layout
  // must be matched in the constants below.
  return (
    <GenericBottomSheet
      {...control}
      label={t('options')}
      snapPoints={[HANDLE_HEIGHT + rows.length * ROW_HEIGHT + Math.max(bottom, spacing.s4)]}
      backgroundColor={colors.backgroundSecondary}
      handleIndicatorColor={colors.inputBorder}
    >
      {rows.map((row, index) => (
        <Fragment key={row.text}>
          {index > 0 && <View style={[styles.divider, { backgroundColor: colors.line }]} />}
          <Row
            {...row}
            onPress={() => {
              // Closing comes first, so whatever the action opens is asked for after this menu was
              // told to go.
              if (!row.staysOpen) control.onClose();
              row.onPress();
            }}
          />
        </Fragment>
      ))}
    </GenericBottomSheet>
  );
}

function Row({ Icon, text, isSerious = false, onPress }: MenuRow) {
  const { colors } = useTheme().theme;
  const color = isSerious ? palette.red100 : colors.textPrimary;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && { opacity: PRESSED_OPACITY }]}
    >
      <Icon width={22} height={22} color={color} />
      <Text color={color}>{text}</Text>
    </Pressable>
  );
}

/** Of the bar by which a sheet is pulled. */
const HANDLE_HEIGHT = 28;
/**
 * Includes the divider: a row's own style is lower by `stroke.s2`, which the line between two rows
 * fills.
 */
const ROW_HEIGHT = 56;

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT - stroke.s2,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s5,
  },
  divider: { height: stroke.s2, marginHorizontal: spacing.s5 },
});
