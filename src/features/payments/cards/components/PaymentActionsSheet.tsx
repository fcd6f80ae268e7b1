import type BottomSheet from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericBottomSheet } from '#/design/components/GenericBottomSheet';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing, stroke } from '#/design/tokens';
import { getRemovePaymentAction } from '../paymentMethods';
import type { PaymentAction, PaymentMethod } from '../records';

interface PaymentActionsSheetProps {
  bottomSheetRef: RefObject<BottomSheet | null>;
  paymentMethod?: PaymentMethod;
  /** The sheet stays open: the caller closes it. */
  onActionPress: (action: PaymentAction) => void;
}

/** What can be done with a saved card. */
export function PaymentActionsSheet({
  bottomSheetRef,
  paymentMethod,
  onActionPress,
}: PaymentActionsSheetProps) {
  const t = useTranslation('SettingsPaymentMethods');
  const { colors } = useTheme().theme;

  return (
    <GenericBottomSheet
      bottomSheetRef={bottomSheetRef}
      snapPoints={['24%']}
      startIndex={-1}
      enablePanDownToClose
      backgroundColor={colors.backgroundSecondary}
      handleIndicatorColor={colors.border}
      bottomSheetContentStyle={styles.content}
    >
      <View style={[styles.options, { backgroundColor: colors.surface }]}>
        {paymentMethod && !paymentMethod.isDefault && (
          <Pressable
            accessibilityRole="button"
            onPress={() => onActionPress('setDefault')}
            style={[styles.option, styles.divided, { borderColor: colors.divider }]}
          >
            <Text>{t('actions.setDefault')}</Text>
          </Pressable>
        )}
        <Pressable
          accessibilityRole="button"
          onPress={() => onActionPress(getRemovePaymentAction(paymentMethod))}
          style={styles.option}
        >
          <Text color={palette.red100}>{t('actions.remove')}</Text>
        </Pressable>
      </View>
    </GenericBottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { padding: spacing.s4 },
  options: { borderRadius: radius.r6, overflow: 'hidden' },
  option: { padding: spacing.s4 },
  divided: { borderBottomWidth: stroke.s2 },
});
