import { useTranslation } from '#/core/texts/I18nProvider';
import type { SheetControl } from '#/design/components/GenericBottomSheet';
import { getRemovePaymentAction } from '../paymentMethods';
import type { PaymentAction, PaymentMethod } from '../records';
import { CardActionsSheet } from './CardActionsSheet';

interface PaymentActionsSheetProps extends SheetControl {
  paymentMethod?: PaymentMethod;
  onActionPress: (action: PaymentAction) => void;
}

/** What can be done with a saved card. */
export function PaymentActionsSheet({ paymentMethod, onActionPress, ...control }: PaymentActionsSheetProps) {
  const t = useTranslation('SettingsPaymentMethods.actions');
  const setDefault = { label: t('setDefault'), onPress: () => onActionPress('setDefault') };
  const remove = {
    label: t('remove'),
    isDestructive: true,
    onPress: () => onActionPress(getRemovePaymentAction(paymentMethod)),
  };
  const canBeDefault = paymentMethod && !paymentMethod.isDefault;
  return (
    <CardActionsSheet {...control} share={0.24} actions={canBeDefault ? [setDefault, remove] : [remove]} />
  );
}
