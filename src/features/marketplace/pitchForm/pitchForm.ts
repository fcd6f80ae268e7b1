import { parseMoment } from '#/core/dates/dateText';
import type { UploadAsset } from '#/features/media/uploads/records';
import { findPitchCategory, type PitchCategory } from '../pitches/categories';
import type { CreatePitchInput, PitchDetail, PitchQuestion } from '../pitches/records';

export interface PitchForm {
  title: string;
  category: PitchCategory | null;
  /** In kroner, as typed. */
  honorarium: string;
  /** The moment, as the server takes it. */
  deadline: string | null;
  description: string;
  questions: QuestionRow[];
  /** The address of the cover that the pitch has, or a photo that is to become it. */
  cover: string | UploadAsset | null;
}

export interface QuestionRow {
  id: string;
  text: string;
  required: boolean;
}

/** The id of a question that the server doesn't know begins with this. */
const NEW_QUESTION = 'question-';
/** No id comes twice, in whatever run of the app. */
let questionsMade = Date.now();

export function newQuestion(): QuestionRow {
  questionsMade += 1;
  return { id: NEW_QUESTION + questionsMade, text: '', required: false };
}

export function emptyPitchForm(): PitchForm {
  return {
    title: '',
    category: null,
    honorarium: '',
    deadline: null,
    description: '',
    questions: [newQuestion()],
    cover: null,
  };
}

export function pitchFormOf(pitch: PitchDetail, questions: readonly PitchQuestion[]): PitchForm {
  const rows = questions.map(({ id, question, required }) => ({ id, text: question, required }));
  return {
    title: pitch.pitchTitle,
    category: findPitchCategory(pitch.category),
    honorarium: pitch.honorariumAmount ? String(pitch.honorariumAmount) : '',
    deadline: Number.isNaN(parseMoment(pitch.endAt)) ? null : pitch.endAt,
    description: pitch.description ?? '',
    questions: rows.length > 0 ? rows : [newQuestion()],
    cover: pitch.pitchCoverImage || null,
  };
}

/** What stands in the form, whatever its blanks and its rows without a text: two forms that say the same are equal. */
export function isSameForm(one: PitchForm, other: PitchForm): boolean {
  const said = (form: PitchForm) =>
    JSON.stringify({
      ...form,
      title: form.title.trim(),
      description: form.description.trim(),
      questions: askedIn(form),
    });
  return said(one) === said(other);
}

export type PitchFormProblem = 'titleMinLengthError' | 'titleMaxLengthError' | 'requiredFieldsError';

/** The key of what to tell, or null when the form can be sent. */
export function findProblem({
  title,
  category,
  honorarium,
  deadline,
  cover,
}: PitchForm): PitchFormProblem | null {
  const { length } = title.trim();
  if (length > 0 && length < 3) return 'titleMinLengthError';
  if (length > 200) return 'titleMaxLengthError';
  const isComplete = length > 0 && category && Number(honorarium) > 0 && deadline && cover;
  return isComplete ? null : 'requiredFieldsError';
}

/** What a new and a changed pitch have in common. */
export function toPitchInput(form: PitchForm): Omit<CreatePitchInput, 'b2bProfileId' | 'coverImageKey'> {
  const questions = askedIn(form);
  return {
    title: form.title.trim(),
    category: form.category ?? '',
    endAt: form.deadline ?? '',
    description: form.description.trim(),
    honorariumAmount: Number(form.honorarium),
    ...(questions.length > 0 && { questions }),
  };
}

function askedIn({ questions }: PitchForm) {
  return questions.flatMap(({ id, text, required }) => {
    const question = text.trim();
    if (!question) return [];
    return id.startsWith(NEW_QUESTION) ? { question, required } : { id, question, required };
  });
}
