import type BottomSheet from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { useTranslation } from '#/core/texts/I18nProvider';
import { getRemovePaymentAction } from '../paymentMethods';
import type { PaymentAction, PaymentMethod } from '../records';
import { CardActionsSheet } from './CardActionsSheet';

interface PaymentActionsSheetProps {
  bottomSheetRef: RefObject<BottomSheet | null>;
  paymentMethod?: PaymentMethod;
  onActionPress: (action: PaymentAction) => void;
}

/** What can be done with a saved card. */
export function PaymentActionsSheet({
  bottomSheetRef,
  paymentMethod,
  onActionPress,
}: PaymentActionsSheetProps) {
  const t = useTranslation('SettingsPaymentMethods.actions');
  const setDefault = { label: t('setDefault'), onPress: () => onActionPress('setDefault') };
  const remove = {
    label: t('remove'),
    isDestructive: true,
    onPress: () => onActionPress(getRemovePaymentAction(paymentMethod)),
  };
  const canBeDefault = paymentMethod && !paymentMethod.isDefault;
  return (
    <CardActionsSheet
      bottomSheetRef={bottomSheetRef}
      height="24%"
      actions={canBeDefault ? [setDefault, remove] : [remove]}
    />
  );
}
