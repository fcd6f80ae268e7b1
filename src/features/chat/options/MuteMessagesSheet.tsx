/*
 * Offers four lengths of mute and a way out, in a bottom sheet. A press on a length closes the
 * sheet and then hands the key of that length to the caller; nothing is muted or stored here.
 * Whatever else comes in the props goes on to the generic sheet, which thereby opens and closes as
 * the caller says.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericBottomSheet, type SheetControl } from '#/design/components/GenericBottomSheet';
import { Text } from '#/design/components/Text';
import { useSheetHeight } from '#/design/sheetHeight';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, spacing, stroke } from '#/design/tokens';
import type { MuteDurationKey } from '../muting';

interface MuteMessagesSheetProps extends SheetControl {
  onSelectDuration: (duration: MuteDurationKey) => void;
}

/**
 * Each pair holds the key that the caller receives and the name of its text within
 * "Chats.muteSheet". The rows appear in this order, with the one for canceling after them.
 */
const DURATIONS = [
  ['1_hour', 'for1Hour'],
  ['8_hours', 'for8Hours'],
  ['24_hours', 'for24Hours'],
  ['until_change', 'untilIChangeIt'],
] as const;

/**
 * A fixed figure, not measured, so it has to follow the rows: the four durations and "cancel"
 * alone take at least 5 × 52 = 260 points, and the title comes on top.
 */
const CONTENT_HEIGHT = 376;

/** Asks for how long nobody shall hear of a conversation. */
export function MuteMessagesSheet({ onSelectDuration, ...control }: MuteMessagesSheetProps) {
  const t = useTranslation('Chats.muteSheet');
  const { colors } = useTheme().theme;
  const height = useSheetHeight(0.48, CONTENT_HEIGHT);
  return (
    <GenericBottomSheet
      label={t('title')}
      {...control}
      snapPoints={[height]}
      backgroundColor={colors.backgroundSecondary}
      handleIndicatorColor={colors.inputBorder}
    >
      <View style={[styles.card, { backgroundColor: colors.control }]}>
        <Text variant="pSemiBold" role="heading" align="center" style={styles.title}>
          {t('title')}
        </Text>
        {DURATIONS.map(([duration, text]) => (
          <Row
            key={duration}
            label={t(text)}
            onPress={() => {
              // Closing comes first, so that whatever the caller does with the choice begins after
              // the sheet has been told to go.
              control.onClose();
              onSelectDuration(duration);
            }}
          />
        ))}
        <Row label={t('cancel')} onPress={control.onClose} />
      </View>
    </GenericBottomSheet>
  );
}

/**
 * The line above each row also parts the first one from the title, and leaves none below the last.
 */
function Row({ label, onPress }: { label: string; onPress: () => void }) {
  const { colors } = useTheme().theme;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        { borderColor: colors.line },
        pressed && { opacity: PRESSED_OPACITY },
      ]}
    >
      <Text variant="button" align="center">
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: spacing.s4,
    marginTop: spacing.s2_5,
    borderRadius: radius.r5,
    overflow: 'hidden',
  },
  title: { paddingVertical: spacing.s6 },
  row: { minHeight: 52, justifyContent: 'center', borderTopWidth: stroke.s2 },
});
