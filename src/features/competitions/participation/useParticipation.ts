import { useState } from 'react';
import { explain } from '#/core/api/explain';
import { showFailure } from '#/core/notices/noticeStore';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { choosePhotos, PHOTO_SOURCE } from '#/features/media/photos/choosePhotos';
import type { UploadAsset } from '#/features/media/uploads/records';
import { isUploadError } from '#/features/media/uploads/uploadErrors';
import { useCreateCompetitionEntry } from '../queries';
import type { EntryKind } from '../records';

type FileKind = Exclude<EntryKind, 'photo'>;

/** Where somebody is on the way to an entry. Files are kept until the flow closes: going back loses nothing. */
interface Way {
  /** Null: the choice of the kind. */
  kind: EntryKind | null;
  isPreview: boolean;
  files: Partial<Record<EntryKind, UploadAsset>>;
}

const START: Way = { kind: null, isPreview: false, files: {} };

export function useParticipation(competitionId: string, onClose: () => void) {
  const t = useTranslation('Feed.artistProfile.competitionDetails');
  const tPhoto = useTranslation('EditProfile');
  const profileId = useSession().user?.profileId;
  const { mutateAsync: createEntry, isPending: isSubmitting } = useCreateCompetitionEntry();
  const [way, setWay] = useState(START);
  const [isPicking, setIsPicking] = useState(false);
  const [outcome, setOutcome] = useState<'submitted' | { error: string } | null>(null);

  const { kind, isPreview, files } = way;
  const file = kind ? files[kind] : undefined;
  /** The phone may have copied it for so long that the person is at another kind by now. */
  const take = (chosen: EntryKind, taken: UploadAsset) =>
    setWay((now) => {
      const isAwaited = now.kind === (chosen === 'photo' ? null : chosen);
      const way = { ...now, files: { ...now.files, [chosen]: taken } };
      return isAwaited ? { ...way, kind: chosen, isPreview: true } : way;
    });

  const choosePhoto = async () => {
    if (isPicking) return;
    setIsPicking(true);
    const photos = await choosePhotos(PHOTO_SOURCE.LIBRARY, 1, Number.POSITIVE_INFINITY);
    setIsPicking(false);
    if (!Array.isArray(photos)) showFailure(new Error(tPhoto('photoPickError')));
    else if (photos[0]) take('photo', photos[0]);
  };

  return {
    kind,
    file,
    isPreview,
    isSubmitting,
    outcome,
    choose: (chosen: EntryKind) => {
      if (chosen === 'photo') void choosePhoto();
      else setWay({ ...way, kind: chosen, isPreview: false });
    },
    takeFile: (chosen: FileKind, taken: UploadAsset) => take(chosen, taken),
    removeFile: (chosen: FileKind) => setWay({ ...way, files: { ...files, [chosen]: undefined } }),
    showPreview: () => setWay({ ...way, isPreview: true }),
    async submit() {
      if (isSubmitting || !kind || !file) return;
      try {
        if (!profileId) throw new Error(t('entrySubmitError'));
        await createEntry({ competitionId, profileId, media: { type: kind, file } });
        setOutcome('submitted');
      } catch (error) {
        const ownWords = t('entrySubmitError');
        setOutcome({ error: isUploadError(error) ? ownWords : explain(error, ownWords) });
      }
    },
    dismissOutcome: () => (outcome === 'submitted' ? onClose() : setOutcome(null)),
    /** One step back, and out of the flow at its beginning. What is being submitted comes to its end first. */
    back() {
      if (isSubmitting) return;
      if (outcome === 'submitted') onClose();
      else if (outcome) setOutcome(null);
      else if (isPreview && kind !== 'photo') setWay({ ...way, isPreview: false });
      else if (kind) setWay({ ...START, files });
      else onClose();
    },
  };
}
