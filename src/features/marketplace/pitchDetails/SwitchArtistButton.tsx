/*
 * Offers to go over to another of the person's own artist accounts, named on the button, and then
 * stays on the pitch unless that account still requires setup.
 */
import { useRouter } from 'expo-router';
import { useSubmissionWithNotice } from '#/core/api/useSubmission';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { selectArtistAccount } from '#/features/accounts/artistAccounts';
import { BarButton } from '../components/FloatingBar';
import type { OwnArtist } from './pitchPage';

export function SwitchArtistButton({ profileId, name }: OwnArtist) {
  const t = useTranslation('Marketplace.details');
  const router = useRouter();
  const { submit, isSubmitting, isWanted } = useSubmissionWithNotice();
  const goOver = async () => {
    // isWanted is handed on so that the selection itself can check whether the viewer still waits
    // for it.
    const { requiresSetup } = await selectArtistAccount(profileId, isWanted);
    if (requiresSetup) router.push(ROUTES.ONBOARDING_NOTIFICATIONS);
  };
  return (
    <BarButton
      isMain
      isAlone
      title={t('switchToArtist', { name })}
      loading={isSubmitting}
      onPress={() => void submit(goOver)}
    />
  );
}
