import { useState } from 'react';
import { useSubmission } from '#/core/api/useSubmission';
import { showFailure } from '#/core/notices/noticeStore';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { choosePhotos, PHOTO_SOURCE } from '#/features/media/photos/choosePhotos';
import { leaveOutUnreadable } from '#/features/media/photos/leaveOutUnreadable';
import type { UploadAsset } from '#/features/media/uploads/records';
import { isUploadError } from '#/features/media/uploads/uploadErrors';
import { useKeptForm } from '#/features/media/useKeptForm';
import { useCreateCompetitionEntry } from '../queries';
import type { EntryKind } from '../records';

type FileKind = Exclude<EntryKind, 'photo'>;

/** Where somebody is on the way to an entry. Files are kept until the flow closes: going back loses nothing. */
interface Way {
  /** Null: the choice of the kind. */
  kind: EntryKind | null;
  isPreview: boolean;
  /** Null: it was lost while the app was closed. */
  files: Partial<Record<EntryKind, UploadAsset | null>>;
}

const START: Way = { kind: null, isPreview: false, files: {} };

interface Participation {
  competitionId: string;
  isOpen: boolean;
  onClose: () => void;
}

export function useParticipation({ competitionId, isOpen, onClose }: Participation) {
  const t = useTranslation('Feed.artistProfile.competitionDetails');
  const tPhoto = useTranslation('EditProfile');
  const profileId = useSession().user?.profileId;
  const { mutateAsync: createEntry } = useCreateCompetitionEntry();
  const [isSubmitted, setIsSubmitted] = useState(false);
  const name = `entry of ${profileId} ${competitionId}`;
  const [kept, go, forget] = useKeptForm(isOpen && !isSubmitted ? name : null, START);
  const ownWords = t('entrySubmitError');
  const { submit, isSubmitting, errorMessage, dismissError } = useSubmission({ ownWords, about: name });
  const [isPicking, setIsPicking] = useState(false);

  const { files, ...way } = kept ?? START;
  // Photos have no step of their own.
  const kind = way.kind === 'photo' && !files.photo ? null : way.kind;
  const file = kind && files[kind];
  const isPreview = way.isPreview && Boolean(file);
  const keepFile = (chosen: EntryKind, taken: UploadAsset | undefined) =>
    go((now) => ({ files: { ...now.files, [chosen]: taken } }));

  /** The phone may have copied it for so long that the person is at another kind by now. */
  const take = (chosen: EntryKind, taken: UploadAsset) => {
    keepFile(chosen, taken);
    go((now) => ((now.kind ?? 'photo') === chosen ? { kind: chosen, isPreview: true } : {}));
  };

  const choosePhoto = async () => {
    if (isPicking) return;
    setIsPicking(true);
    const photos = await choosePhotos(PHOTO_SOURCE.LIBRARY, 1, Number.POSITIVE_INFINITY);
    if (Array.isArray(photos)) {
      const [photo] = await leaveOutUnreadable(photos, () => showFailure(tPhoto('photoUnreadable')));
      if (photo) take('photo', photo);
    } else showFailure(new Error(tPhoto('photoPickError')));
    setIsPicking(false);
  };

  const send = async () => {
    if (!profileId || !kind || !file) throw new Error(ownWords);
    try {
      await createEntry({ competitionId, profileId, media: { type: kind, file } });
    } catch (error) {
      throw isUploadError(error) ? new Error(ownWords) : error;
    }
    forget();
    setIsSubmitted(true);
  };

  return {
    kind,
    file,
    isPreview,
    isPicking,
    isSubmitting,
    isSubmitted,
    errorMessage,
    choose: (chosen: EntryKind) => {
      // One that came when it was no longer waited for is still there.
      if (chosen === 'photo' && !files.photo) void choosePhoto();
      else go({ kind: chosen, isPreview: chosen === 'photo' });
    },
    takeFile: (chosen: FileKind, taken: UploadAsset) => take(chosen, taken),
    removeFile: (chosen: FileKind) => keepFile(chosen, undefined),
    showPreview: () => go({ isPreview: true }),
    submit: () => void submit(send),
    dismissOutcome: () => (isSubmitted ? onClose() : dismissError()),
    /** One step back, and out of the flow at its beginning. What is being submitted comes to its end first. */
    back() {
      if (isSubmitting) return;
      if (isSubmitted) onClose();
      else if (errorMessage) dismissError();
      else if (isPreview && kind !== 'photo') go({ isPreview: false });
      else if (kind === 'photo') go({ ...START, files: { ...files, photo: undefined } });
      else if (kind) go({ ...START, files });
      else onClose();
    },
  };
}
