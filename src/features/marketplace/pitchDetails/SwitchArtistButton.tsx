import { useRouter } from 'expo-router';
import { useSubmission } from '#/core/api/useSubmission';
import { ROUTES } from '#/core/navigation/routes';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { selectArtistAccount } from '#/features/accounts/artistAccounts';
import { BarButton } from '../components/FloatingBar';
import type { OwnArtist } from './pitchPage';

export function SwitchArtistButton({ profileId, name }: OwnArtist) {
  const t = useTranslation('Marketplace.details');
  const router = useRouter();
  const { submit, isSubmitting, isWanted } = useSubmission();
  const goOver = async () => {
    const { requiresSetup } = await selectArtistAccount(profileId, isWanted);
    if (requiresSetup) router.push(ROUTES.ONBOARDING_NOTIFICATIONS);
  };
  return (
    <BarButton
      isMain
      isAlone
      title={t('switchToArtist', { name })}
      loading={isSubmitting}
      onPress={() => void submit(() => goOver().catch(showFailure))}
    />
  );
}
