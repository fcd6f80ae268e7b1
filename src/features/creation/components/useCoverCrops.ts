import { useState } from 'react';
import { IMAGE_CROP } from '#/features/media/cropping/cropGeometry';
import { usePhotoChoice } from '#/features/media/photos/usePhotoChoice';
import type { UploadAsset } from '#/features/media/uploads/records';
import { usePhotoProblem } from './usePhotoProblem';

interface CoverCrops {
  /** The same photo twice: wide for its page, upright for the feed. */
  onChosen: (pictures: { cover: UploadAsset; feedPicture: UploadAsset }) => void;
  onProblem: (message: string) => void;
}

/** A photo that is cropped twice. Until both are done, the form keeps what it had. */
export function useCoverCrops({ onChosen, onProblem }: CoverCrops) {
  const [photo, setPhoto] = useState<UploadAsset | null>(null);
  const [cover, setCover] = useState<UploadAsset | null>(null);
  const wordsFor = usePhotoProblem();
  const photoChoice = usePhotoChoice({
    maxBytes: Number.POSITIVE_INFINITY,
    onChosen: ([chosen]) => setPhoto(chosen),
    onProblem: (problem) => onProblem(wordsFor(problem)),
  });

  return {
    open: photoChoice.open,
    isChoosing: photoChoice.isChoosing,
    /** For a photo that was chosen elsewhere. */
    crop: setPhoto,
    sourceModal: photoChoice.sourceModal,
    coverCropper: {
      image: cover ? null : photo,
      aspectRatio: IMAGE_CROP.COVER_ASPECT_RATIO,
      onConfirm: setCover,
      onCancel: () => setPhoto(null),
    },
    feedCropper: {
      image: cover ? photo : null,
      aspectRatio: IMAGE_CROP.FEED_ASPECT_RATIO,
      onConfirm(feedPicture: UploadAsset) {
        if (cover) onChosen({ cover, feedPicture });
        setPhoto(null);
        setCover(null);
      },
      /** Back to the first one. */
      onCancel: () => setCover(null),
    },
  };
}
