import type BottomSheet from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { useTranslation } from '#/core/texts/I18nProvider';
import { CardActionsSheet } from './CardActionsSheet';

interface PayoutMethodActionSheetProps {
  bottomSheetRef: RefObject<BottomSheet | null>;
  onRemove: () => void;
}

export function PayoutMethodActionSheet({ bottomSheetRef, onRemove }: PayoutMethodActionSheetProps) {
  const t = useTranslation('PayoutsSetup');
  return (
    <CardActionsSheet
      bottomSheetRef={bottomSheetRef}
      height="20%"
      actions={[{ label: t('remove'), isDestructive: true, onPress: onRemove }]}
    />
  );
}
