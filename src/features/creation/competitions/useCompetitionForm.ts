import { useState } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { toDateString } from '#/core/dates/calendar';
import { dismissNotice, showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import type { EntryKind } from '#/features/competitions/records';
import { pickMedia } from '#/platform/photoPicker';
import { useCoverCrops } from '../components/useCoverCrops';
import { usePhotoProblem } from '../components/usePhotoProblem';
import type { ContentSheetProps } from '../contentSheet';
import { useContentForm } from '../useContentForm';
import {
  type CompetitionForm,
  competitionUpload,
  EMPTY_COMPETITION,
  loadCompetitionForm,
} from './competitionUpload';

export const COMPETITION_TOTAL_STEPS = 3;

export type CompetitionFormController = ReturnType<typeof useCompetitionForm>;

export function useCompetitionForm({ profileId, itemId, onClose }: ContentSheetProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newCompetition');
  const content = useContentForm(
    competitionUpload,
    { profileId, itemId },
    { empty: EMPTY_COMPETITION, load: (id) => loadCompetitionForm(id, profileId) },
  );
  const { form = EMPTY_COMPETITION, change } = content;
  const [step, setStep] = useState(1);
  const [isPicking, setIsPicking] = useState(false);
  const wordsFor = usePhotoProblem();

  const crops = useCoverCrops({
    onChosen: ({ cover, feedPicture }) =>
      change({ media: { type: 'image', uri: feedPicture.uri, files: { cover, feedPicture } } }),
    onProblem: showFailure,
  });

  const pick = async () => {
    if (isPicking) return;
    setIsPicking(true);
    try {
      const [picked] = await pickMedia(1);
      if (picked) {
        const { uri, isVideo } = picked;
        const name = isVideo ? `competition-${Date.now()}.mp4` : `competition-cover-${Date.now()}.jpg`;
        const mimeType = picked.mimeType || (isVideo ? 'video/mp4' : 'image/jpeg');
        const file = { uri, mimeType, filename: picked.fileName || name, fileSize: picked.fileSize };
        if (isVideo) change({ media: { type: 'video', uri, file } });
        else crops.crop(file);
      }
    } catch (error) {
      console.error('Failed to pick media:', messageOf(error));
      showFailure(wordsFor('failed'));
    }
    setIsPicking(false);
  };

  return {
    form: content.form,
    start: content.start,
    change,
    step,
    crops,
    isPicking,
    pickMedia: () => void pick(),
    handleStartDateSelect: (day: Date) => {
      const startDate = toDateString(day);
      change({ startDate, endDate: form.endDate < startDate ? '' : form.endDate });
    },
    handleEndDateSelect: (day: Date) => change({ endDate: toDateString(day) }),
    toggleEntryMethod: (method: EntryKind) =>
      change({
        entryMethods: form.entryMethods.includes(method)
          ? form.entryMethods.filter((other) => other !== method)
          : [...form.entryMethods, method],
      }),
    hasUnsavedChanges: content.hasUnsavedChanges,
    handleContinue() {
      if (!isStepValid(step, form)) {
        return showFailure(
          t(step === COMPETITION_TOTAL_STEPS ? 'mediaRequiredError' : 'requiredFieldsError'),
        );
      }
      dismissNotice();
      if (step < COMPETITION_TOTAL_STEPS) return setStep(step + 1);
      const { title, shortInfo, description } = form;
      content.send({
        ...form,
        title: title.trim(),
        shortInfo: shortInfo.trim(),
        description: description.trim(),
      });
      onClose();
    },
    discard() {
      content.discard();
      onClose();
    },
  };
}

export function isStepValid(step: number, form: CompetitionForm): boolean {
  const { title, shortInfo, description, startDate, endDate, entryMethods, media } = form;
  if (step === 1) return [title, shortInfo, description].every((text) => text.trim() !== '');
  if (step === 2)
    return startDate !== '' && endDate !== '' && startDate <= endDate && entryMethods.length > 0;
  return media !== null;
}
