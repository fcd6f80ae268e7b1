import { useState } from 'react';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericModal } from '#/design/components/GenericModal';
import { palette } from '#/design/tokens';
import { SubscribeToUnlockModal } from './SubscribeToUnlockModal';

interface SubscribeInBrowserModalProps {
  visible: boolean;
  onClose: () => void;
  /** Absent where the app can't sell the subscription itself. */
  onSubscribe?: () => void;
  /** Begins with the question whether to subscribe. */
  unlockFirst?: boolean;
}

/** Asks whether to subscribe, or says that it can only be done in the browser. */
export function SubscribeInBrowserModal({
  visible,
  onClose,
  onSubscribe,
  unlockFirst = false,
}: SubscribeInBrowserModalProps) {
  const t = useTranslation('Feed');
  const [fellBack, setFellBack] = useState(false);
  const close = () => {
    setFellBack(false);
    onClose();
  };

  if (unlockFirst && !fellBack) {
    const subscribe = () => {
      onSubscribe?.();
      close();
    };
    return (
      <SubscribeToUnlockModal
        visible={visible}
        onClose={close}
        onSubscribe={onSubscribe ? subscribe : () => setFellBack(true)}
      />
    );
  }
  return (
    <GenericModal
      testID="subscribe-in-browser-modal"
      visible={visible}
      title={t('subscription.subscribeModal.title')}
      confirmText={t('subscription.subscribeModal.ok')}
      confirmColor={palette.orange500}
      onConfirm={close}
      onClose={close}
    />
  );
}
