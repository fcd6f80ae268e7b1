import { useState } from 'react';
import { Keyboard } from 'react-native';
import { canceledError } from '#/core/api/appError';
import { useSubmission } from '#/core/api/useSubmission';
import { showFailure } from '#/core/notices/noticeStore';
import { rememberPerson } from '#/core/session/personLeaves';
import { isBrandUser } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import type { UploadAsset } from '#/features/media/uploads/records';
import { uploadPublicImage } from '#/features/media/uploads/service';
import { resolveSaveErrorMessage } from '#/features/media/uploads/uploadErrors';
import { useArtistSetup, useB2bSetup } from '../mutations';
import { ONBOARDING_STEPS } from '../onboardingStore';
import {
  type ArtistSetupDraft,
  clearSavedArtistGenreIds,
  getSavedArtistGenreIds,
  getSavedArtistSetupDraft,
  getSavedNotificationPreference,
  saveArtistSetupDraft,
} from '../setupDrafts';
import { useNextStep } from '../useNextStep';

export const ARTIST_BIO_MAX_LENGTH = 150;

/** Photo and bio are required. All goes to the server at once, with the genres of the step before. */
export function useArtistProfileSetup() {
  const tEditProfile = useTranslation('EditProfile');
  const t = useTranslation('ArtistProfileSetup');
  const goOn = useNextStep();
  const isBrand = isBrandUser(useSession().user?.role);
  const { mutateAsync: setUpArtist } = useArtistSetup();
  const { mutateAsync: setUpBrand } = useB2bSetup();
  const { submit, isSubmitting, isWanted, errorMessage, showError, dismissError } = useSubmission();
  const [photo, setPhoto] = useState<UploadAsset | null>(null);
  const [bio, setBio] = useState('');
  const [link, setLink] = useState('');
  const isComplete = photo !== null && bio.trim() !== '';

  const send = async (uploaded: UploadAsset) => {
    const isStillHere = rememberPerson();
    const profileUrl = await uploadPublicImage(uploaded);
    const draft = await makeDraft({ bio: bio.trim(), link: link.trim(), profileUrl });
    if (!isStillHere()) throw canceledError();
    if (isBrand) {
      const { messagesEnabled: notificationsEnabled, genreIds = [], ...fields } = draft;
      await setUpBrand({ ...fields, notificationsEnabled, genreIds });
    } else await setUpArtist(draft);
    if (!isStillHere()) return;
    await saveArtistSetupDraft(draft);
    await clearSavedArtistGenreIds();
    goOn(isBrand ? ONBOARDING_STEPS.FOLLOW_ARTIST : ONBOARDING_STEPS.ARTIST_SUBSCRIPTION_SETUP);
  };

  const handleNext = () => {
    // The screen stays under the next one, which may still be on its way.
    if (!isWanted()) return;
    if (!isComplete) {
      showFailure(t('mandatoryError'));
      return;
    }
    Keyboard.dismiss();
    void submit(async () => {
      try {
        await send(photo);
      } catch (error) {
        throw new Error(resolveSaveErrorMessage(error, tEditProfile, t('errorMessage')));
      }
    });
  };

  return {
    isBrand,
    photo,
    setPhoto,
    bio,
    setBio,
    link,
    setLink,
    /** From the press to the end: what is changed meanwhile would be lost. */
    isSaving: isSubmitting,
    handleNext,
    errorMessage,
    showError,
    dismissError,
  };
}

interface Typed {
  bio: string;
  link: string;
  profileUrl: string;
}

async function makeDraft({ bio, link, profileUrl }: Typed): Promise<ArtistSetupDraft> {
  const [chosen, messagesEnabled, former] = await Promise.all([
    getSavedArtistGenreIds(),
    getSavedNotificationPreference(),
    getSavedArtistSetupDraft(),
  ]);
  // Who comes back from the next step sends the same genres again.
  const genreIds = chosen ?? former?.genreIds ?? [];
  return {
    bio,
    ...(link && { link }),
    ...(profileUrl && { profileUrl }),
    ...(genreIds.length > 0 && { genreIds }),
    messagesEnabled,
  };
}
