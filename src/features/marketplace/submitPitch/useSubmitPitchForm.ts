import { useState } from 'react';
import { Keyboard } from 'react-native';
import { messageOf } from '#/core/api/messageOf';
import { sendAndCheck } from '#/core/api/onceSender';
import { useSubmissionWithNotice } from '#/core/api/useSubmission';
import { showFailure } from '#/core/notices/noticeStore';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { usePhotoProblem } from '#/features/creation/components/usePhotoProblem';
import { compressImageForUpload } from '#/features/media/files/compressImageForUpload';
import { usePhotoChoice } from '#/features/media/photos/usePhotoChoice';
import type { UploadAsset } from '#/features/media/uploads/records';
import { uploadPublicImageResult } from '#/features/media/uploads/service';
import { resolveSaveErrorMessage } from '#/features/media/uploads/uploadErrors';
import { useKeptForm } from '#/features/media/useKeptForm';
import { applyToPitch, getArtistApplications } from '../applications/service';
import { showNewApplication } from '../applications/showNewApplication';
import type { PitchQuestion } from '../pitches/records';
import { getPitchQuestions } from '../pitches/service';
import { refreshMarketplace } from '../refreshMarketplace';

const MAX_IMAGES = 10;

type Answers = Readonly<Record<string, string>>;

interface Application {
  /** By the questions' ids. */
  answers: Answers;
  /** The ids of all questions, as they stood there when the last answer was written. */
  asked?: readonly string[];
  images: readonly UploadAsset[];
}

const NOTHING: Application = { answers: {}, images: [] };

/** An artist's answers and pictures for a pitch. What could not be sent stays. */
export function useSubmitPitchForm(pitchId: string | undefined, questions: readonly PitchQuestion[]) {
  const t = useTranslation('Marketplace.submitPitch');
  const tPhoto = useTranslation('EditProfile');
  const wordsFor = usePhotoProblem();
  const profileId = useSession().user?.profileId;
  const [isSent, setIsSent] = useState(false);
  // Of several artists of one person, each has an application of its own.
  const formName = `application of ${profileId} ${pitchId}`;
  const [written, change] = useKeptForm(isSent ? null : formName, NOTHING);
  const { images } = written ?? NOTHING;
  const answers = answersTo(questions, written ?? NOTHING);
  const { submit, isSubmitting } = useSubmissionWithNotice();
  const answerTo = ({ id }: PitchQuestion) => answers[id]?.trim() ?? '';

  const photoChoice = usePhotoChoice({
    limit: MAX_IMAGES - images.length,
    maxBytes: Number.POSITIVE_INFINITY,
    onChosen: (chosen) =>
      change(({ images: before }) => {
        const isNew = ({ uri }: UploadAsset) => before.every((image) => image.uri !== uri);
        return { images: [...before, ...chosen.filter(isNew)].slice(0, MAX_IMAGES) };
      }),
    onProblem: (problem) => showFailure(wordsFor(problem)),
    onUnreadable: () => showFailure(tPhoto('photoUnreadable')),
  });

  const send = async () => {
    if (!pitchId || !profileId) throw new Error(t('submitError'));
    try {
      const attachmentKeys = await Promise.all(images.map(uploadAttachment));
      if (!isSameList(await getPitchQuestions(pitchId), questions)) throw new Error(t('questionsChanged'));
      const application = {
        pitchId,
        profileId,
        answers: questions.flatMap((question) => {
          const answer = answerTo(question);
          return answer ? { questionId: question.id, answer } : [];
        }),
        ...(attachmentKeys.length > 0 && { attachmentKeys }),
      };
      await sendAndCheck(
        () => applyToPitch(application),
        async () => (await getArtistApplications(profileId, 'active')).some((own) => own.pitchId === pitchId),
      );
    } catch (error) {
      console.warn('The application could not be sent:', messageOf(error));
      // The questions may have changed, or the pitch may have ended.
      void refreshMarketplace();
      throw new Error(resolveSaveErrorMessage(error, tPhoto, t('submitError')));
    }
    // It is sent: whatever happens to the lists, it isn't sent again.
    showNewApplication(pitchId, profileId);
    void refreshMarketplace();
    setIsSent(true);
  };

  return {
    answers,
    handleAnswerChange: (id: string, answer: string) =>
      change((before) => ({
        answers: { ...answersTo(questions, before), [id]: answer },
        asked: questions.map((question) => question.id),
      })),
    images,
    canAddImages: images.length < MAX_IMAGES,
    removeImage: (removed: UploadAsset) =>
      change((before) => ({ images: before.images.filter((image) => image !== removed) })),
    photoChoice,
    hasContent: images.length > 0 || Object.values(answers).some((answer) => answer.trim() !== ''),

    isSending: isSubmitting,
    isSent,
    handleSend: () => {
      Keyboard.dismiss();
      const isIncomplete = questions.some((question) => question.required && !answerTo(question));
      if (isIncomplete) showFailure(t('requiredFieldsError'));
      else void submit(send);
    },
  };
}

export type SubmitPitchForm = ReturnType<typeof useSubmitPitchForm>;

/** Servers can keep a question's id when its words change. */
const isSameList = (asked: readonly PitchQuestion[], seen: readonly PitchQuestion[]) =>
  asked.length === seen.length &&
  asked.every(({ id, question }) => seen.some((one) => one.id === id && one.question === question));

/** A question whose words have changed can have another id: what was written there stays there. */
function answersTo(questions: readonly PitchQuestion[], { answers, asked = [] }: Application): Answers {
  const ids = questions.map(({ id }) => id);
  return Object.fromEntries(
    ids.map((id, place) => {
      const former = asked[place];
      const isGone = former !== undefined && !ids.includes(former);
      return [id, answers[id] ?? (isGone ? answers[former] : undefined) ?? ''];
    }),
  );
}

async function uploadAttachment(image: UploadAsset, index: number): Promise<string> {
  // Each has a name of its own, which tells nothing of the phone's files.
  const filename = `attachment-${Date.now() + index}.jpg`;
  const compressed = await compressImageForUpload({ ...image, filename });
  return (await uploadPublicImageResult(compressed)).key;
}
