import { Pressable, StyleSheet, View } from 'react-native';
import { GenericBottomSheet, type SheetControl } from '#/design/components/GenericBottomSheet';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke } from '#/design/tokens';

interface CardActionsSheetProps extends SheetControl {
  /** Of the screen's height, such as "24%". */
  height: string;
  actions: { label: string; isDestructive?: boolean; onPress: () => void }[];
}

/** The menu of a saved card or account. */
export function CardActionsSheet({ height, actions, ...control }: CardActionsSheetProps) {
  const { colors } = useTheme().theme;
  return (
    <GenericBottomSheet
      {...control}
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
  action: { padding: spacing.s4 },
  divided: { borderTopWidth: stroke.s2 },
});
