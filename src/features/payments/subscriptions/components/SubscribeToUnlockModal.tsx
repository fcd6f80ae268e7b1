import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericModal } from '#/design/components/GenericModal';
import { LockIcon } from '#/design/icons/LockIcon';
import { useTheme } from '#/design/theme/ThemeProvider';

interface SubscribeToUnlockModalProps {
  visible: boolean;
  onClose: () => void;
  /** The dialog stays open: the caller closes it. */
  onSubscribe?: () => void;
}

/** Asks whether to subscribe, where somebody pressed what only subscribers get. */
export function SubscribeToUnlockModal({ visible, onClose, onSubscribe }: SubscribeToUnlockModalProps) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  return (
    <GenericModal
      compact
      showCloseButton
      testID="subscribe-to-unlock-modal"
      visible={visible}
      icon={<LockIcon width={22} height={22} color={colors.textPrimary} />}
      title={t('premium.subscribeToUnlock')}
      confirmText={t('actions.subscribe')}
      onConfirm={onSubscribe}
      onClose={onClose}
    />
  );
}
