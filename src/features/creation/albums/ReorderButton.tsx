import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { PressOutside } from '#/design/components/PressOutside';
import { Text } from '#/design/components/Text';
import { Window } from '#/design/components/Window';
import { ChevronDown } from '#/design/icons/ChevronDown';
import { ChevronUp } from '#/design/icons/ChevronUp';
import type { IconComponent } from '#/design/icons/iconProps';
import { ThreeBarIcon } from '#/design/icons/ThreeBarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, shadows, spacing, stroke } from '#/design/tokens';
import { measureView } from '#/platform/measureView';
import { useWindowSize } from '#/platform/windowSize';

interface ReorderButtonProps {
  /** Each is there when there is a place to go to. */
  onMoveUp?: () => void;
  onMoveDown?: () => void;
}

const ROW_HEIGHT = 44;

/** Opens a small menu below itself, which moves the track by one place. */
export function ReorderButton({ onMoveUp, onMoveDown }: ReorderButtonProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newAlbum');
  const button = useRef<View>(null);
  const [top, setTop] = useState<number | null>(null);
  const close = () => setTop(null);

  return (
    <>
      <IconButton
        ref={button}
        Icon={ThreeBarIcon}
        label={t('reorderTrack')}
        size={22}
        isExpanded={top !== null}
        onPress={() => measureView(button.current, ({ y, height }) => setTop(y + height + spacing.s1))}
      />
      {top !== null && (
        <Window
          transparent
          animationType="fade"
          visible
          onRequestClose={close}
          accessibilityLabel={t('reorderTrack')}
        >
          <PressOutside onPress={close} />
          <Menu top={top} onClose={close} onMoveUp={onMoveUp} onMoveDown={onMoveDown} />
        </Window>
      )}
    </>
  );
}

function Menu({
  top,
  onClose,
  onMoveUp,
  onMoveDown,
}: ReorderButtonProps & { top: number; onClose: () => void }) {
  const t = useTranslation('Feed.artistOwnerProfile.newAlbum');
  const { colors } = useTheme().theme;
  const { height } = useWindowSize();
  const { bottom } = useSafeAreaInsets();
  // Below a button at the foot of the screen nobody would see it.
  const lowest = height - bottom - 2 * ROW_HEIGHT - spacing.s4;

  const row = (label: string, Icon: IconComponent, move: (() => void) | undefined) => (
    <Pressable
      accessibilityRole="button"
      disabled={!move}
      onPress={() => {
        onClose();
        move?.();
      }}
      style={({ pressed }) => [styles.row, (pressed || !move) && styles.dimmed]}
    >
      <Text>{label}</Text>
      <Icon width={16} height={16} color={colors.textPrimary} />
    </Pressable>
  );

  return (
    <View
      style={[
        styles.menu,
        { top: Math.min(top, lowest), backgroundColor: colors.surface, borderColor: colors.border },
      ]}
    >
      {row(t('moveUpTrack'), ChevronUp, onMoveUp)}
      <View style={[styles.line, { backgroundColor: colors.line }]} />
      {row(t('moveDownTrack'), ChevronDown, onMoveDown)}
    </View>
  );
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    right: spacing.s4,
    minWidth: 140,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: radius.r4,
    ...shadows.md,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s3,
    minHeight: ROW_HEIGHT,
    paddingHorizontal: spacing.s3,
  },
  dimmed: { opacity: 0.4 },
  line: { height: stroke.s2 },
});
