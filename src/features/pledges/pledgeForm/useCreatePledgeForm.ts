import { useFocusEffect, useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useSubmission } from '#/core/api/useSubmission';
import { endOfDay } from '#/core/dates/calendar';
import { getNumericValue, isValidPositiveNumber } from '#/core/money/amounts';
import { getRouteParam } from '#/core/navigation/parameters';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { usePhotoChoice } from '#/features/media/photos/usePhotoChoice';
import type { UploadAsset } from '#/features/media/uploads/records';
import { uploadPublicImageResult } from '#/features/media/uploads/service';
import { resolveSaveErrorMessage } from '#/features/media/uploads/uploadErrors';
import { useKeptForm } from '#/features/media/useKeptForm';
import { useCreatePledge, usePledgeDetail, useUpdatePledge } from '../queries';
import { takeArtistChoice } from './artistChoice';
import {
  isDescriptionTooShort,
  PLEDGE_DESCRIPTION_MAX_LENGTH,
  type PledgeErrors,
  type PledgeFields,
  savedFields,
  startFields,
  toPledgeErrors,
  toPledgeInput,
} from './pledgeForm';

type Changes = Partial<PledgeFields> & { cover?: UploadAsset | null };

/** A new pledge, or one of the viewer's own. What nobody has touched shows the record, whenever it comes. */
export function useCreatePledgeForm() {
  const t = useTranslation('CreatePledge');
  const tPhoto = useTranslation('EditProfile');
  const params = useLocalSearchParams();
  const pledgeId = getRouteParam(params.editMode) === 'true' ? getRouteParam(params.id) || null : null;
  const pledge = usePledgeDetail(pledgeId);
  const isComing = pledgeId !== null && (!pledge.data || pledge.isError || pledge.isFetching);
  const { mutateAsync: createPledge } = useCreatePledge();
  const { mutateAsync: updatePledge } = useUpdatePledge();
  const { submit, isSubmitting, isWanted } = useSubmission({ about: `pledge ${pledgeId ?? ''}` });

  const [errors, setErrors] = useState<PledgeErrors>({});
  const [hasSaved, setHasSaved] = useState(false);
  const [touched, setTouched] = useKeptForm<Changes>(hasSaved ? null : `pledge ${pledgeId ?? ''}`);
  const fields = { ...(pledge.data ? savedFields(pledge.data) : startFields(params)), ...touched };
  const cover = touched?.cover;

  const change = (changes: Changes) => setTouched((before) => ({ ...before, ...changes }));
  const setError = (name: keyof PledgeErrors, message?: string) =>
    setErrors((others) => ({ ...others, [name]: message }));

  useFocusEffect(() => {
    const artist = takeArtistChoice();
    if (artist) change({ artist });
  });

  const photoChoice = usePhotoChoice({
    onChosen: ([cover]) => change({ cover }),
    onProblem(problem) {
      if (problem === 'tooLarge') showFailure(tPhoto('imageSizeError'));
      if (problem === 'failed') showFailure(tPhoto('photoPickError'));
    },
  });

  const handleCreate = () => {
    const input = toPledgeInput(fields);
    if (!input) return showFailure(t('requiredFieldsError'));
    Keyboard.dismiss();
    void submit(async () => {
      setErrors({});
      try {
        const imageKey = cover ? (await uploadPublicImageResult(cover)).key : undefined;
        const sent = { ...input, ...(imageKey && { imageKey }) };
        await (pledgeId ? updatePledge({ pledgeId, input: sent }) : createPledge(sent));
        setHasSaved(true);
      } catch (error) {
        const message = resolveSaveErrorMessage(error, tPhoto, t('generalError'));
        if (!isWanted()) throw new Error(message);
        setErrors(toPledgeErrors(message));
      }
    });
  };

  return {
    isEditMode: pledgeId !== null,
    /** What is saved is the whole pledge: without the newest record, the form would wipe what it doesn't know. */
    missingRecord: isComing ? pledge : null,
    fields,
    errors,
    handleTitleChange(title: string) {
      change({ title });
      setError('title');
    },
    handleDescriptionChange(description: string) {
      change({ description: description.slice(0, PLEDGE_DESCRIPTION_MAX_LENGTH) });
      setError('description');
    },
    handleDescriptionBlur() {
      if (!isComing && isDescriptionTooShort(fields.description))
        setError('description', t('descriptionMinLength'));
    },
    handleAmountChange(typed: string) {
      change({ amount: getNumericValue(typed) });
      setError('targetAmount');
    },
    amountError: fields.amount && !isValidPositiveNumber(fields.amount) ? t('amountError') : undefined,
    handleDateSelect(day: Date) {
      change({ endDate: endOfDay(day).toISOString() });
      setError('endDate');
    },
    setLocation: (location: string) => change({ location }),
    removeArtist: () => change({ artist: null }),
    coverUri: cover?.uri ?? pledge.data?.coverImage ?? undefined,
    photoChoice,
    handleCreate,
    isSaving: isSubmitting,
    hasSaved,
  };
}
