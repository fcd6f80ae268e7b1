import { useLocalSearchParams, useNavigation, useRouter } from 'expo-router';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { explain } from '#/core/api/explain';
import { isValidUrl, normalizeUrl, shortenUrl } from '#/core/links/urls';
import { navigateWithAddArtistFlow, useIsAddArtistFlow } from '#/core/navigation/addArtistFlow';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { dismissNotice, showFailure } from '#/core/notices/noticeStore';
import { rememberPerson } from '#/core/session/personLeaves';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useArtistAccountValidation } from '../onboarding/mutations';
import { ONBOARDING_STEPS, setSavedOnboardingStep } from '../onboarding/onboardingStore';

/** The last step of an artist's application. It sends the links with the phone number of the step before. */
export function useVerificationLinks() {
  const router = useRouter();
  const navigation = useNavigation();
  const t = useTranslation('Auth.artist.verificationLinks');
  const isAddingArtist = useIsAddArtistFlow();
  const phoneNumber = getRouteParam(useLocalSearchParams().phoneNumber)?.trim();
  const { mutateAsync: sendApplication, isPending } = useArtistAccountValidation();
  const [links, setLinks] = useState<[string, string]>(['', '']);

  const submit = async () => {
    if (isPending) return;
    Keyboard.dismiss();
    const fault = phoneNumber ? findFault(links) : 'missingPhoneError';
    dismissNotice();
    if (fault) showFailure(t(fault));
    if (!phoneNumber || fault) return;

    const isStillHere = rememberPerson();
    try {
      await sendApplication({ phone_number: phoneNumber, verification_links: links.map(shortenUrl) });
    } catch (error) {
      if (isStillHere()) showFailure(error, explain(error, t('submitError')));
      return;
    }
    if (!isStillHere() || (isAddingArtist && !navigation.isFocused())) return;
    // Nobody goes back to the forms of an application that has been sent.
    navigateWithAddArtistFlow(router, 'dismissTo', ROUTES.ARTIST_SIGN_UP_SUCCESS, isAddingArtist);
    if (isAddingArtist)
      navigateWithAddArtistFlow(router, 'replace', ROUTES.ARTIST_APPLICATION_RECEIVED, true);
    // After the first application, the root navigator leads on.
    else setSavedOnboardingStep(ONBOARDING_STEPS.ARTIST_APPLICATION_RECEIVED);
  };

  return {
    links,
    setLink: (index: 0 | 1, text: string) => {
      setLinks(index === 0 ? [text, links[1]] : [links[0], text]);
      dismissNotice();
    },
    canSubmit: links.every((link) => link.trim() !== ''),
    isSubmitting: isPending,
    submit,
  };
}

function findFault(links: string[]) {
  if (!links.every(isValidUrl)) return 'invalidLinksError';
  return new Set(links.map(normalizeUrl)).size < links.length ? 'duplicateLinksError' : null;
}
