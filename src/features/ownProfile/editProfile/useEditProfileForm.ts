import { useState } from 'react';
import { Keyboard } from 'react-native';
import { messageOf } from '#/core/api/messageOf';
import { useSubmission } from '#/core/api/useSubmission';
import { showFailure, showNotice } from '#/core/notices/noticeStore';
import { isArtistOrBrandRole } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { usePlaceField } from '#/design/placeField';
import type { UploadAsset } from '#/features/media/uploads/records';
import { uploadPublicImage } from '#/features/media/uploads/service';
import { resolveSaveErrorMessage } from '#/features/media/uploads/uploadErrors';
import { useKeptForm } from '#/features/media/useKeptForm';
import { useUpdateProfile } from '#/features/profiles/queries';
import type { UserProfile } from '#/features/profiles/records';
import { getProfile } from '#/features/profiles/service';
import {
  BIO_MAX_LENGTH,
  type FieldErrors,
  getFirstFieldError,
  type ProfileFields,
  savedFields,
  type TypedField,
  toSentTexts,
  validateEditProfileForm,
} from './profileForm';
import { useGenreChoice } from './useGenreChoice';

interface Written {
  typed: Partial<Record<TypedField, string>>;
  photo: UploadAsset | null;
}

const NOTHING: Written = { typed: {}, photo: null };

/** What nobody has touched follows the profile, also when a newer answer comes: an old value is never written over it. */
export function useEditProfileForm(profile: UserProfile) {
  const t = useTranslation('EditProfile');
  const { user } = useSession();
  const hasPublicPage = isArtistOrBrandRole(user?.role);
  const { mutateAsync: updateProfile } = useUpdateProfile();

  const saved = savedFields(profile);
  const [hasSaved, setHasSaved] = useState(false);
  const about = `profile ${user?.profileId}`;
  const [written, change, forget] = useKeptForm(hasSaved ? null : about, NOTHING);
  const { typed, photo } = written ?? NOTHING;
  const place = usePlaceField();
  const [isLocationChanged, setIsLocationChanged] = useState(false);
  const genres = useGenreChoice(profile.genres);
  const fields = { ...saved, ...typed, ...(isLocationChanged && { location: place.text }) };
  const hasChanges =
    photo !== null ||
    isLocationChanged ||
    Object.entries(typed).some(([name, text]) => text !== saved[name as TypedField]) ||
    genres.changedIds !== undefined;

  const [errors, setErrors] = useState<FieldErrors>({});
  const {
    submit,
    isSubmitting: isSaving,
    isFromBefore,
    isWanted,
    errorMessage,
    showError,
    dismissError,
  } = useSubmission({ about });

  const clearError = (name: keyof ProfileFields) => setErrors((others) => ({ ...others, [name]: undefined }));
  const type = (name: TypedField) => (text: string) => {
    const value = name === 'bio' ? text.slice(0, BIO_MAX_LENGTH) : text;
    change(({ typed }) => ({ typed: { ...typed, [name]: value } }));
    clearError(name);
  };
  const errorOf = (name: keyof ProfileFields) => errors[name] && t(errors[name]);

  const send = async () => {
    const profileUrl = photo ? await uploadPublicImage(photo) : undefined;
    const coords = isLocationChanged ? await place.resolveCoords() : null;
    // The names go along with every change. Somebody may have changed them on another phone.
    const { username, displayName } = savedFields(await getProfile(profile.id).catch(() => profile));
    await updateProfile({
      ...toSentTexts({ username, displayName, ...typed }),
      ...(profileUrl && { profileUrl }),
      ...(coords && {
        location: { name: fields.location.trim(), latitude: coords.lat, longitude: coords.lng },
      }),
      genres: genres.changedIds,
    });
  };

  const save = () => {
    if (!hasChanges) return showFailure(t('noChanges'));
    const found = validateEditProfileForm({ fields, isLocationChanged, hasPublicPage });
    setErrors(found);
    const first = getFirstFieldError(found);
    if (first) return showFailure(t(first));

    Keyboard.dismiss();
    void submit(async () => {
      try {
        await send();
      } catch (error) {
        console.error('The profile could not be saved', messageOf(error));
        throw new Error(resolveSaveErrorMessage(error, t));
      }
      forget();
      setHasSaved(true);
      if (!isWanted()) showNotice('EditProfile.successTitle');
    });
  };

  return {
    hasPublicPage,
    /** For a field: its text, what changes it, and what is wrong with it. */
    field: (name: TypedField) => ({
      value: fields[name],
      onChangeText: type(name),
      error: errorOf(name),
      editable: !isSaving,
    }),
    placeField: {
      value: fields.location,
      onChange: (text: string) => {
        place.field.onChange(text);
        setIsLocationChanged(true);
        clearError('location');
      },
      onPlaceSelect: place.field.onPlaceSelect,
    },
    locationError: errorOf('location'),
    photo,
    setPhoto: (chosen: UploadAsset) => change({ photo: chosen }),
    genres,
    hasChanges,
    isSaving,
    isFromBefore,
    hasSaved,
    save,
    errorMessage,
    showError,
    dismissError,
  };
}
