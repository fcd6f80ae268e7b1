/*
 * Stands between making the profile and applying, and leads on to the phone step with the
 * add-artist flag passed along. That step is pushed, not put in place of this one, so going back
 * from it returns here.
 */
import { useRouter } from 'expo-router';
import { navigateWithAddArtistFlow, useIsAddArtistFlow } from '#/core/navigation/addArtistFlow';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { CollageIntro } from '../CollageIntro';

/** The profile is made; what follows is the application. */
export function ArtistSignUpSuccessScreen() {
  const router = useRouter();
  const t = useTranslation('Auth.artist.success');
  const isAddingArtist = useIsAddArtistFlow();

  return (
    <CollageIntro
      title={t('title')}
      subtitle={t('subtitle')}
      action={t('actions.continue')}
      onContinue={() => navigateWithAddArtistFlow(router, 'push', ROUTES.ARTIST_ADD_PHONE, isAddingArtist)}
    />
  );
}
