import type BottomSheet from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericBottomSheet } from '#/design/components/GenericBottomSheet';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke } from '#/design/tokens';
import type { MuteDurationKey } from '../muting';

interface MuteMessagesSheetProps {
  bottomSheetRef: RefObject<BottomSheet | null>;
  onSelectDuration: (duration: MuteDurationKey) => void;
}

const DURATIONS = [
  ['1_hour', 'for1Hour'],
  ['8_hours', 'for8Hours'],
  ['24_hours', 'for24Hours'],
  ['until_change', 'untilIChangeIt'],
] as const;

/** What the rows need, on windows that are lower than most. */
const LEAST_HEIGHT = 376;

/** Asks for how long nobody shall hear of a conversation. */
export function MuteMessagesSheet({ bottomSheetRef, onSelectDuration }: MuteMessagesSheetProps) {
  const t = useTranslation('Chats.muteSheet');
  const { colors } = useTheme().theme;
  const { bottom } = useSafeAreaInsets();
  const height = Math.max(useWindowDimensions().height * 0.48, LEAST_HEIGHT + Math.max(bottom, spacing.s4));
  const close = () => bottomSheetRef.current?.close();
  return (
    <GenericBottomSheet
      bottomSheetRef={bottomSheetRef}
      snapPoints={[height]}
      startIndex={-1}
      enablePanDownToClose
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
              close();
              onSelectDuration(duration);
            }}
          />
        ))}
        <Row label={t('cancel')} onPress={close} />
      </View>
    </GenericBottomSheet>
  );
}

function Row({ label, onPress }: { label: string; onPress: () => void }) {
  const { colors } = useTheme().theme;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [styles.row, { borderColor: colors.line }, pressed && styles.pressed]}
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
  pressed: { opacity: 0.7 },
});
