import { useState } from 'react';
import { dismissNotice } from '#/core/notices/noticeStore';
import type { UploadAsset } from '../uploads/records';
import { choosePhotos, PHOTO_SOURCE, type PhotoProblem, type PhotoSource } from './choosePhotos';
import { leaveOutUnreadable } from './leaveOutUnreadable';

interface PhotoChoice {
  /** How many at most, from the library. */
  limit?: number;
  /** Of each. What is cropped, or made smaller on its way, may be of any size: `Number.POSITIVE_INFINITY`. */
  maxBytes?: number;
  /** At least one. Mostly they go to a cropper next. `leftOut` tells how many were chosen beyond the limit. */
  onChosen: (photos: [UploadAsset, ...UploadAsset[]], leftOut: number) => void;
  onProblem: (problem: PhotoProblem) => void;
  /** Whoever refuses the camera knows why there is no photo: most forms say nothing. */
  onCameraDenied?: () => void;
  /** For forms that use photos as they were chosen: told when some can't be opened. The others go on. */
  onUnreadable?: () => void;
}

/** From the button to the photo: `<PhotoSourceModal {...photoChoice.sourceModal} />` asks where it comes from. */
export function usePhotoChoice({
  limit = 1,
  maxBytes,
  onChosen,
  onProblem,
  onCameraDenied,
  onUnreadable,
}: PhotoChoice) {
  const [isAsking, setIsAsking] = useState(false);
  const [isChoosing, setIsChoosing] = useState(false);

  const choose = async (source: PhotoSource) => {
    if (isChoosing) return;
    setIsChoosing(true);
    const answer = await choosePhotos(source, limit, maxBytes);
    const chosen = Array.isArray(answer) ? answer : [];
    const photos = onUnreadable ? await leaveOutUnreadable(chosen, onUnreadable) : chosen;
    setIsChoosing(false);
    if (answer === 'cameraDenied') return onCameraDenied?.();
    if (typeof answer === 'string') return onProblem(answer);
    const [first, ...others] = photos.slice(0, limit);
    if (first) onChosen([first, ...others], Math.max(0, photos.length - limit));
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
