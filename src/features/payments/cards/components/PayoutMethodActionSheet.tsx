import { useTranslation } from '#/core/texts/I18nProvider';
import type { SheetControl } from '#/design/components/GenericBottomSheet';
import { CardActionsSheet } from './CardActionsSheet';

interface PayoutMethodActionSheetProps extends SheetControl {
  onRemove: () => void;
}

export function PayoutMethodActionSheet({ onRemove, ...control }: PayoutMethodActionSheetProps) {
  const t = useTranslation('PayoutsSetup');
  return (
    <CardActionsSheet
      {...control}
      share={0.2}
      actions={[{ label: t('remove'), isDestructive: true, onPress: onRemove }]}
    />
  );
}
