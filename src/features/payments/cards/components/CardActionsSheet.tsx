import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericBottomSheet, type SheetControl } from '#/design/components/GenericBottomSheet';
import { Text } from '#/design/components/Text';
import { useSheetHeight } from '#/design/sheetHeight';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke } from '#/design/tokens';

interface CardActionsSheetProps extends SheetControl {
  /** Of the window's height. */
  share: number;
  actions: { label: string; isDestructive?: boolean; onPress: () => void }[];
}

/** The bar by which it is pulled, and the room below. */
const HEIGHT_AROUND = 24 + spacing.s4;
const ACTION_HEIGHT = 56;

/** The menu of a saved card or account. */
export function CardActionsSheet({ share, actions, ...control }: CardActionsSheetProps) {
  const t = useTranslation('Common');
  const { colors } = useTheme().theme;
  const height = useSheetHeight(share, HEIGHT_AROUND + actions.length * ACTION_HEIGHT);
  return (
    <GenericBottomSheet
      {...control}
      label={t('options')}
      snapPoints={[height]}
      backgroundColor={colors.backgroundSecondary}
      handleIndicatorColor={colors.border}
      bottomSheetContentStyle={styles.content}
    >
      <View style={[styles.actions, { backgroundColor: colors.surface }]}>
        {actions.map(({ label, isDestructive, onPress }, index) => (
          <Pressable
            key={label}
            accessibilityRole="button"
            onPress={() => {
              control.onClose();
              onPress();
            }}
            style={[styles.action, index > 0 && [styles.divided, { borderColor: colors.divider }]]}
          >
            <Text color={isDestructive ? colors.error : undefined}>{label}</Text>
          </Pressable>
        ))}
      </View>
    </GenericBottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { padding: spacing.s4 },
  actions: { borderRadius: radius.r6, overflow: 'hidden' },
  action: { minHeight: ACTION_HEIGHT, justifyContent: 'center', padding: spacing.s4 },
  divided: { borderTopWidth: stroke.s2 },
});
