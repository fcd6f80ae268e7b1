import { useFocusEffect, useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { UnknownOutcome } from '#/core/api/onceSender';
import { useSubmission } from '#/core/api/useSubmission';
import { endOfDay } from '#/core/dates/calendar';
import { getNumericValue, isValidPositiveNumber } from '#/core/money/amounts';
import { getRouteParam } from '#/core/navigation/parameters';
import { showFailure, showNotice } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { usePhotoChoice } from '#/features/media/photos/usePhotoChoice';
import type { UploadAsset } from '#/features/media/uploads/records';
import { uploadPublicImageResult } from '#/features/media/uploads/service';
import { resolveSaveErrorMessage } from '#/features/media/uploads/uploadErrors';
import { useKeptForm } from '#/features/media/useKeptForm';
import { useCreatePledge, usePledgeDetail, useUpdatePledge } from '../queries';
import { getPledgeById } from '../service';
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
  // What is written waits under the same name until it has arrived.
  const about = `pledge ${pledgeId ?? ''}`;
  const { submit, isSubmitting, isFromBefore, isWanted } = useSubmission({ about });

  const [errors, setErrors] = useState<PledgeErrors>({});
  const [hasSaved, setHasSaved] = useState(false);
  const [touched, change, forget] = useKeptForm<Changes>(hasSaved ? null : about, {});
  const fields = { ...(pledge.data ? savedFields(pledge.data) : startFields(params)), ...touched };
  const cover = touched?.cover;

  const setError = (name: keyof PledgeErrors, message?: string) =>
    setErrors((others) => ({ ...others, [name]: message }));

  useFocusEffect(() => {
    const artist = takeArtistChoice();
    if (artist) change({ artist });
  });

  const photoChoice = usePhotoChoice({
    onChosen: ([cover]) => change({ cover }),
    onProblem: (problem) => showFailure(tPhoto(problem === 'tooLarge' ? 'imageSizeError' : 'photoPickError')),
    onUnreadable: () => showFailure(tPhoto('photoUnreadable')),
  });

  /** The whole pledge is sent: what nobody has touched as it is by now, as far as that can be read. */
  const inputNow = async (id: string) => {
    const saved = await getPledgeById(id).catch(() => null);
    return saved && toPledgeInput({ ...savedFields(saved), ...touched });
  };

  const handleCreate = () => {
    const input = toPledgeInput(fields);
    if (!input) return showFailure(t('requiredFieldsError'));
    Keyboard.dismiss();
    void submit(async () => {
      setErrors({});
      try {
        const imageKey = cover ? (await uploadPublicImageResult(cover)).key : undefined;
        const newest = pledgeId ? await inputNow(pledgeId) : null;
        const sent = { ...(newest ?? input), ...(imageKey && { imageKey }) };
        await (pledgeId ? updatePledge({ pledgeId, input: sent }) : createPledge(sent));
        forget();
        setHasSaved(true);
        if (!isWanted()) showNotice(`CreatePledge.${pledgeId ? 'updateSuccessTitle' : 'successTitle'}`);
      } catch (error) {
        const message =
          error instanceof UnknownOutcome
            ? t('maybeCreated')
            : resolveSaveErrorMessage(error, tPhoto, t('generalError'));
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
    isFromBefore,
    hasSaved,
  };
}
