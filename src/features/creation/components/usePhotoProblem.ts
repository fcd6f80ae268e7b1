import { useTranslation } from '#/core/texts/I18nProvider';
import type { PhotoProblem } from '#/features/media/photos/choosePhotos';

/** Why there is no photo, in words. */
export function usePhotoProblem() {
  const t = useTranslation('Feed.artistOwnerProfile.newPost');
  return (problem: PhotoProblem): string => t(problem === 'tooLarge' ? 'imageSizeError' : 'photoPickError');
}
