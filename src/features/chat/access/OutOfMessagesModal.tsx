import { useRouter } from 'expo-router';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericModal } from '#/design/components/GenericModal';
import { palette } from '#/design/tokens';

interface OutOfMessagesModalProps {
  visible: boolean;
  /** Whose messages have run out. */
  artist: { id: string; name: string; avatar: string };
  onClose: () => void;
}

/** Leads to the artist's bundles. */
export function OutOfMessagesModal({ visible, artist, onClose }: OutOfMessagesModalProps) {
  const t = useTranslation('Chats.directMessage');
  const router = useRouter();
  return (
    <GenericModal
      visible={visible}
      title="You're out of messages"
      message={t('modalMessage')}
      confirmText={t('buy')}
      confirmColor={palette.orange500}
      cancelText={t('cancel')}
      onConfirm={() => {
        onClose();
        router.push({ pathname: ROUTES.DM_ACCESS, params: { ...artist, bundles: '1' } });
      }}
      onClose={onClose}
    />
  );
}
