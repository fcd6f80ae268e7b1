import { useState } from 'react';
import { Keyboard } from 'react-native';
import { withoutFieldNames } from '#/core/api/fieldNames';
import { messageOf } from '#/core/api/messageOf';
import { createOnceSender, type OnceSender } from '#/core/api/onceSender';
import { useSubmission } from '#/core/api/useSubmission';
import { getNumericValue } from '#/core/money/amounts';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import type { TranslationFunction } from '#/core/texts/translate';
import { uploadPublicImageResult } from '#/features/media/uploads/service';
import { resolveSaveErrorMessage } from '#/features/media/uploads/uploadErrors';
import { useKeptForm } from '#/features/media/useKeptForm';
import type { CreatePitchInput } from '../pitches/records';
import { refreshMarketplace } from '../refreshMarketplace';
import {
  findProblem,
  isSameForm,
  newQuestion,
  type PitchForm,
  type QuestionRow,
  toPitchInput,
} from './pitchForm';

export type PitchTexts = 'Marketplace.createPitch' | 'Marketplace.editPitch';

export type PitchFields = Omit<CreatePitchInput, 'b2bProfileId'>;

interface Options {
  /** Under which the open form is kept when the app ends. Null while the sheet is closed. */
  name: string | null;
  /** What the form begins with. A newer one counts until somebody changes something. */
  initial: PitchForm;
  texts: PitchTexts;
  /** The key of the cover is there when it is a new one. `once` knows the form's earlier attempts. */
  send: (fields: PitchFields, once: OnceSender) => Promise<unknown>;
  onSubmit?: () => void;
}

export function usePitchForm({ name, initial, texts, send, onSubmit }: Options) {
  const t = useTranslation(texts);
  const tRequired = useTranslation('Marketplace.createPitch');
  const tPhoto = useTranslation('EditProfile');
  const [isDone, setIsDone] = useState(false);
  const [touched, changeForm] = useKeptForm(isDone ? null : name, initial);
  const form = touched ?? initial;
  const { submit, isSubmitting, errorMessage, showError, dismissError } = useSubmission();
  const [once] = useState(createOnceSender<string>);

  const change: typeof changeForm = (changes) => {
    changeForm(changes);
    dismissError();
  };
  const changeQuestions = (changed: (rows: QuestionRow[]) => QuestionRow[]) =>
    change(({ questions }) => ({ questions: changed(questions) }));

  const sendForm = async () => {
    try {
      const { cover } = form;
      const isNewCover = cover !== null && typeof cover !== 'string';
      const coverImageKey = isNewCover ? (await uploadPublicImageResult(cover)).key : undefined;
      await send({ ...toPitchInput(form), coverImageKey }, once);
    } catch (error) {
      console.warn('The pitch could not be saved:', messageOf(error));
      throw new Error(formatPitchErrorMessage(resolveSaveErrorMessage(error, tPhoto, t('submitError')), t));
    }
    // The pitch is stored: whatever happens to the lists, it isn't sent again.
    void refreshMarketplace();
    onSubmit?.();
    setIsDone(true);
  };

  return {
    form,
    change,
    handleHonorariumChange: (text: string) => change({ honorarium: getNumericValue(text) }),
    handleAddQuestion: () => changeQuestions((rows) => [...rows, newQuestion()]),
    handleRemoveQuestion: (id: string) => changeQuestions((rows) => rows.filter((row) => row.id !== id)),
    handleQuestionChange: (id: string, changes: Partial<QuestionRow>) =>
      changeQuestions((rows) => rows.map((row) => (row.id === id ? { ...row, ...changes } : row))),

    hasChanges: !isSameForm(form, initial),
    isSubmitting,
    errorMessage,
    isDone,
    save: () => {
      Keyboard.dismiss();
      dismissError();
      const problem = findProblem(form);
      if (!problem) void submit(sendForm);
      else if (problem === 'requiredFieldsError') showFailure(tRequired(problem));
      else showError(t(problem));
    },
  };
}

/** The server words its refusals of a title in English. */
export function formatPitchErrorMessage(message: string, t: TranslationFunction<PitchTexts>): string {
  if (/at least 3 character/i.test(message)) return t('titleMinLengthError');
  if (/at most 200 character/i.test(message)) return t('titleMaxLengthError');
  return withoutFieldNames(message) || t('submitError');
}
