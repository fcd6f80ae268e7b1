import { useState } from 'react';
import { dismissNotice } from '#/core/notices/noticeStore';
import type { UploadAsset } from '../uploads/records';
import { choosePhotos, PHOTO_SOURCE, type PhotoProblem, type PhotoSource } from './choosePhotos';

interface PhotoChoice {
  /** How many at most, from the library. */
  limit?: number;
  /** At least one. Mostly they go to a cropper next. `leftOut` tells how many were chosen beyond the limit. */
  onChosen: (photos: [UploadAsset, ...UploadAsset[]], leftOut: number) => void;
  onProblem: (problem: PhotoProblem) => void;
}

/** From the button to the photo: `<PhotoSourceModal {...photoChoice.sourceModal} />` asks where it comes from. */
export function usePhotoChoice({ limit = 1, onChosen, onProblem }: PhotoChoice) {
  const [isAsking, setIsAsking] = useState(false);
  const [isChoosing, setIsChoosing] = useState(false);

  const choose = async (source: PhotoSource) => {
    if (isChoosing) return;
    setIsChoosing(true);
    const answer = await choosePhotos(source, limit);
    setIsChoosing(false);
    if (typeof answer === 'string') return onProblem(answer);
    const [first, ...others] = answer.slice(0, limit);
    if (first) onChosen([first, ...others], Math.max(0, answer.length - limit));
  };

  return {
    /** While the camera or the library is open. */
    isChoosing,
    open() {
      // What was missing is being seen to, and the notice would lie over the question.
      dismissNotice();
      setIsAsking(true);
    },
    sourceModal: {
      visible: isAsking,
      onClose: () => setIsAsking(false),
      onChooseLibrary: () => void choose(PHOTO_SOURCE.LIBRARY),
      onTakePhoto: () => void choose(PHOTO_SOURCE.CAMERA),
    },
  };
}
