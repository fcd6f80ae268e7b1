import { useTranslation } from '#/core/texts/I18nProvider';
import type { PhotoProblem } from '#/features/media/photos/choosePhotos';

/** Why there is no photo, in words; empty when the person knows, having refused the camera. */
export function usePhotoProblem() {
  const t = useTranslation('Feed.artistOwnerProfile.newPost');
  return (problem: PhotoProblem): string => {
    if (problem === 'tooLarge') return t('imageSizeError');
    return problem === 'failed' ? t('photoPickError') : '';
  };
}
