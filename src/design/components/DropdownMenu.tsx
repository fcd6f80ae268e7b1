/*
 * Draws a list of options in a window of its own, directly below a field, and reports the row that
 * is pressed. Once `open` is true, the anchor is measured, and the menu appears only when that
 * frame has reached the state. A pressed row goes to `onSelect` and then to `onClose`; a press
 * outside or the system's back goes to `onClose` alone. The caller holds `open`: nothing here
 * hides the menu by itself.
 */
import { type RefObject, useEffect, useState } from 'react';
import { FlatList, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { measureView, type ViewFrame } from '#/platform/measureView';
import { chosen } from '#/platform/readAloud';
import { useTheme } from '../theme/ThemeProvider';
import { radius, shadows, spacing } from '../tokens';
import { PressOutside } from './PressOutside';
import { Text } from './Text';
import { Window } from './Window';

export interface DropdownOption {
  id: string;
  label: string;
}

/**
 * The row style, the menu's height and `getItemLayout` all count on it, so a row must not grow
 * with its text: the row at index 3 is taken to begin at 3 × 44 = 132, unmeasured.
 */
const ROW_HEIGHT = 44;
/**
 * 5 × 44, written out: it doesn't follow a change of `ROW_HEIGHT`.
 */
const FIVE_ROWS = 220;
const GAP = 4;

interface DropdownMenuProps {
  open: boolean;
  options: DropdownOption[];
  /**
   * Null, undefined or an id that no option has marks no row.
   */
  selectedId?: string | null;
  maxHeight?: number;
  /** The one row of a menu without options. */
  emptyLabel?: string;
  /** The field below which the menu opens, always: a form scrolls it up first. Give that view `collapsable={false}`. */
  anchorRef: RefObject<View | null>;
  onClose: () => void;
  onSelect: (option: DropdownOption) => void;
  style?: StyleProp<ViewStyle>;
}

export function DropdownMenu({ open, anchorRef, onClose, ...menu }: DropdownMenuProps) {
  const t = useTranslation('Common');
  const frame = useAnchorFrame(anchorRef, open, menu.options.length);
  if (!open || !frame) return null;
  return (
    <Window
      transparent
      animationType="fade"
      visible
      onRequestClose={onClose}
      accessibilityLabel={t('options')}
    >
      <PressOutside onPress={onClose} />
      <Menu {...menu} frame={frame} onClose={onClose} />
    </Window>
  );
}

/** Where the anchor stands in the window, asked anew at each opening. */
function useAnchorFrame(
  anchorRef: RefObject<View | null>,
  open: boolean,
  rowCount: number,
): ViewFrame | null {
  const [frame, setFrame] = useState<ViewFrame | null>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: options that arrive late can move the field.
  useEffect(() => {
    if (!open) return;
    // Measured one animation frame later; closing, unmounting or a new row count before then
    // cancels the request.
    const pending = requestAnimationFrame(() => measureView(anchorRef.current, setFrame));
    return () => cancelAnimationFrame(pending);
  }, [open, rowCount, anchorRef]);

  // Set while rendering, so that React renders again at once; the check on `frame` ends that after
  // one round. With the old frame kept, the next opening would first show the menu where the field
  // used to be.
  if (!open && frame) setFrame(null);
  return frame;
}

type MenuProps = Omit<DropdownMenuProps, 'open' | 'anchorRef'> & { frame: ViewFrame };

function Menu({
  frame,
  options,
  selectedId,
  maxHeight = FIVE_ROWS,
  emptyLabel,
  onClose,
  onSelect,
  style,
}: MenuProps) {
  const { colors } = useTheme().theme;
  // By default, 3 options give 132, and 8 would need 352 but get 220 and scroll. No options still
  // give 44, the room for `emptyLabel`.
  const height = Math.min(maxHeight, Math.max(options.length, 1) * ROW_HEIGHT);

  const choose = (option: DropdownOption) => {
    // The choice is told before the closing, also when the row was already the selected one.
    onSelect(option);
    onClose();
  };

  return (
    <View
      style={[
        styles.menu,
        {
          top: frame.y + frame.height + GAP,
          left: frame.x,
          width: frame.width,
          height,
          backgroundColor: colors.surface,
          borderColor: colors.border,
        },
        style,
      ]}
    >
      <FlatList
        data={options}
        keyExtractor={({ id }) => id}
        getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
        bounces={options.length * ROW_HEIGHT > maxHeight}
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        ListEmptyComponent={
          <View style={styles.row}>
            <Text numberOfLines={1} color={colors.textTertiary}>
              {emptyLabel}
            </Text>
          </View>
        }
        renderItem={({ item }) => {
          const isSelected = item.id === selectedId;
          return (
            <Pressable
              accessibilityRole="button"
              {...chosen(isSelected)}
              onPress={() => choose(item)}
              style={({ pressed }) => [
                styles.row,
                pressed && { backgroundColor: colors.backgroundTertiary },
                isSelected && { backgroundColor: colors.primaryLight },
              ]}
            >
              <Text
                numberOfLines={1}
                variant={isSelected ? 'pSemiBold' : 'p'}
                color={isSelected ? colors.primary : colors.textPrimary}
              >
                {item.label}
              </Text>
            </Pressable>
          );
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    zIndex: 100,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: radius.r6,
    overflow: 'hidden',
    ...shadows.md,
  },
  row: { height: ROW_HEIGHT, justifyContent: 'center', paddingHorizontal: spacing.s4 },
});
