import { useState } from 'react';
import { useTranslation } from '#/core/texts/I18nProvider';
import { usePhotoChoice } from '#/features/media/photos/usePhotoChoice';
import type { UploadAsset } from '#/features/media/uploads/records';
import { usePhotoProblem } from '../components/usePhotoProblem';
import type { ContentSheetProps } from '../contentSheet';
import { useContentForm } from '../useContentForm';
import { EMPTY_POST, loadPostForm, MAX_POST_IMAGES, type PostForm, postUpload } from './postUpload';

export function usePostForm({ profileId, itemId, onClose }: ContentSheetProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newPost');
  const wordsFor = usePhotoProblem();
  const content = useContentForm(
    postUpload,
    { profileId, itemId },
    { empty: EMPTY_POST, load: (postId) => loadPostForm(postId, profileId) },
  );
  const { form = EMPTY_POST } = content;
  /** Chosen photos that still wait for the cropper, the first of which it shows. */
  const [uncropped, setUncropped] = useState<readonly UploadAsset[]>([]);
  const [message, setMessage] = useState('');

  const photoCount = form.keptImages.length + form.newPhotos.length;
  const room = MAX_POST_IMAGES - photoCount - uncropped.length;
  const tooMany = t('maxPhotosError', { count: MAX_POST_IMAGES });

  const change = (changes: Partial<PostForm>) => {
    setMessage('');
    content.change(changes);
  };

  const photoChoice = usePhotoChoice({
    limit: room,
    onChosen(photos, leftOut) {
      setUncropped((waiting) => [...waiting, ...photos]);
      setMessage(leftOut > 0 ? tooMany : '');
    },
    onProblem(problem) {
      setMessage(wordsFor(problem));
    },
  });

  const showNextUncropped = () => setUncropped(([, ...others]) => others);

  return {
    form: content.form,
    start: content.start,
    change,
    message,
    dismissMessage: () => setMessage(''),
    photoChoice,
    isFull: room <= 0,
    addPhoto: () => (room > 0 ? photoChoice.open() : setMessage(tooMany)),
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
      if (photoCount === 0) return setMessage(t('imageRequiredError'));
      content.send(form);
      onClose();
    },
    discard() {
      content.discard();
      onClose();
    },
  };
}
