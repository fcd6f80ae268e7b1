import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { canceledError } from '#/core/api/appError';
import { messageOf } from '#/core/api/messageOf';
import { useSubmission } from '#/core/api/useSubmission';
import { showFailure } from '#/core/notices/noticeStore';
import { rememberPerson } from '#/core/session/personLeaves';
import { isBrandUser } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import type { UploadAsset } from '#/features/media/uploads/records';
import { uploadPublicImage } from '#/features/media/uploads/service';
import { resolveSaveErrorMessage } from '#/features/media/uploads/uploadErrors';
import { useKeptForm } from '#/features/media/useKeptForm';
import { useArtistSetup, useB2bSetup } from '../mutations';
import { ONBOARDING_STEPS } from '../onboardingStore';
import { getProfileToSetUp } from '../profileInSetup';
import {
  type ArtistSetupDraft,
  clearSavedArtistGenreIds,
  getSavedArtistGenreIds,
  getSavedArtistSetupDraft,
  getSavedNotificationPreference,
  saveArtistSetupDraft,
} from '../setupDrafts';
import { useArtistSetupDraft } from '../useArtistSetupDraft';
import { useNextStep } from '../useNextStep';

export const ARTIST_BIO_MAX_LENGTH = 150;

interface ProfileFields {
  photo: UploadAsset | null;
  bio: string;
  link: string;
}

/** Photo and bio are required. All goes to the server at once, with the genres of the step before. */
export function useArtistProfileSetup() {
  const tEditProfile = useTranslation('EditProfile');
  const t = useTranslation('ArtistProfileSetup');
  const goOn = useNextStep();
  const isBrand = isBrandUser(useSession().user?.role);
  const { mutateAsync: setUpArtist } = useArtistSetup();
  const { mutateAsync: setUpBrand } = useB2bSetup();
  const [given] = useArtistSetupDraft();
  // The screen stays under the next ones, and what was sent is no open form any more.
  const [isSent, setIsSent] = useState(false);
  const formName = useFormName();
  const { submit, isSubmitting, isFromBefore, isWanted, errorMessage, showError, dismissError } =
    useSubmission({ about: formName ?? undefined });
  const [written, changeForm] = useKeptForm(isSent ? null : formName, toFields(given));
  const { bio, link } = written ?? toFields(given);
  // A page that is loaded anew has lost its files.
  const photo = written?.photo ?? toFields(given).photo;
  // A photo can still be on its way while somebody types.
  const change = (changes: Partial<ProfileFields>) => {
    setIsSent(false);
    changeForm(changes);
  };
  const isComplete = photo !== null && bio.trim() !== '';

  const send = async (uploaded: UploadAsset) => {
    const isStillHere = rememberPerson();
    const profileUrl = uploaded.uri === given?.profileUrl ? uploaded.uri : await uploadPublicImage(uploaded);
    const draft = await makeDraft({ bio: bio.trim(), link: link.trim(), profileUrl });
    if (!isStillHere()) throw canceledError();
    if (isBrand) {
      const { messagesEnabled: notificationsEnabled, genreIds = [], ...fields } = draft;
      await setUpBrand({ ...fields, notificationsEnabled, genreIds });
    } else await setUpArtist(draft);
    if (!isStillHere()) return;
    const { subscriptionAmount, bundles } = (await getSavedArtistSetupDraft()) ?? {};
    await saveArtistSetupDraft({ ...draft, subscriptionAmount, bundles });
    await clearSavedArtistGenreIds();
    setIsSent(true);
    // Who comes back and goes on needn't wait for the same photo again.
    changeForm(toFields(draft));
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
    setPhoto: (chosen: UploadAsset) => change({ photo: chosen }),
    bio,
    setBio: (text: string) => change({ bio: text }),
    link,
    setLink: (text: string) => change({ link: text }),
    /** From the press to the end: what is changed meanwhile would be lost. */
    isSaving: isSubmitting,
    isFromBefore,
    handleNext,
    errorMessage,
    showError,
    dismissError,
  };
}

/** One person sets up several profiles, each with a form of its own. Null until it is known which one this is. */
function useFormName(): string | null {
  const [name, setName] = useState<string | null>(null);
  useEffect(() => {
    getProfileToSetUp().then(
      (profileId) => setName(`profile set-up ${profileId}`),
      (error: unknown) => console.warn('The profile in set-up is unknown', messageOf(error)),
    );
  }, []);
  return name;
}

function toFields(given: ArtistSetupDraft | null): ProfileFields {
  const { profileUrl, bio = '', link = '' } = given ?? {};
  return { photo: profileUrl ? { uri: profileUrl, mimeType: '', filename: '' } : null, bio, link };
}

interface Typed {
  bio: string;
  link: string;
  profileUrl: string;
}

async function makeDraft({ bio, link, profileUrl }: Typed): Promise<ArtistSetupDraft> {
  const [genreIds, wantsNotifications, former] = await Promise.all([
    getSavedArtistGenreIds(),
    getSavedNotificationPreference(),
    getSavedArtistSetupDraft(),
  ]);
  return {
    bio,
    // What was given before and is taken back must be said.
    ...((link || former?.link) && { link }),
    ...(profileUrl && { profileUrl }),
    ...((genreIds.length > 0 || former?.genreIds) && { genreIds }),
    // Who comes back has told more of it in a later step.
    messagesEnabled: former?.bundles ? former.messagesEnabled : wantsNotifications,
  };
}
