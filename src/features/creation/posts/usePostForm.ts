import { useState } from 'react';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { usePhotoChoice } from '#/features/media/photos/usePhotoChoice';
import type { UploadAsset } from '#/features/media/uploads/records';
import { usePhotoProblem } from '../components/usePhotoProblem';
import type { ContentSheetProps } from '../contentSheet';
import { useContentForm } from '../useContentForm';
import { EMPTY_POST, loadPostForm, MAX_POST_IMAGES, postUpload } from './postUpload';

export function usePostForm({ profileId, itemId, onClose }: ContentSheetProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newPost');
  const wordsFor = usePhotoProblem();
  const content = useContentForm(
    postUpload,
    { profileId, itemId },
    { empty: EMPTY_POST, load: (postId) => loadPostForm(postId, profileId) },
  );
  const { form = EMPTY_POST, change } = content;
  /** Chosen photos that still wait for the cropper, the first of which it shows. */
  const [uncropped, setUncropped] = useState<readonly UploadAsset[]>([]);

  const photoCount = form.keptImages.length + form.newPhotos.length;
  const room = MAX_POST_IMAGES - photoCount - uncropped.length;
  const tooMany = t('maxPhotosError', { count: MAX_POST_IMAGES });

  const photoChoice = usePhotoChoice({
    limit: room,
    onChosen(photos, leftOut) {
      setUncropped((waiting) => [...waiting, ...photos]);
      if (leftOut > 0) showFailure(tooMany);
    },
    onProblem(problem) {
      showFailure(wordsFor(problem));
    },
  });

  const showNextUncropped = () => setUncropped(([, ...others]) => others);

  return {
    form: content.form,
    start: content.start,
    change,
    photoChoice,
    isFull: room <= 0,
    addPhoto: () => (room > 0 ? photoChoice.open() : showFailure(tooMany)),
    cropper: {
      image: uncropped[0],
      onCancel: showNextUncropped,
      onConfirm(photo: UploadAsset) {
        change({ newPhotos: [...form.newPhotos, photo] });
        showNextUncropped();
      },
    },
    hasUnsavedChanges: content.hasUnsavedChanges,
    submit() {
      if (photoCount === 0) return showFailure(t('imageRequiredError'));
      content.send(form);
      onClose();
    },
    discard() {
      content.discard();
      onClose();
    },
  };
}
