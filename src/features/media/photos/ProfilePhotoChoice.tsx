import { useState } from 'react';
import { useTranslation } from '#/core/texts/I18nProvider';
import { ProfilePhotoCropper } from '../cropping/ProfilePhotoCropper';
import type { UploadAsset } from '../uploads/records';
import { PhotoSourceModal } from './PhotoSourceModal';
import { usePhotoChoice } from './usePhotoChoice';

interface ProfilePhotoOptions {
  onChange: (photo: UploadAsset) => void;
  onFailure: (message: string) => void;
  /** Told instead of `onFailure` when the photo is too large. */
  onTooLarge?: (message: string) => void;
}

/** From the button to the cropped profile picture, which nobody uploads yet; `<ProfilePhotoChoice {...choice} />` shows the way. */
export function useProfilePhotoChoice({ onChange, onFailure, onTooLarge = onFailure }: ProfilePhotoOptions) {
  const t = useTranslation('EditProfile');
  const [uncropped, setUncropped] = useState<string | null>(null);
  const { open, isChoosing, sourceModal } = usePhotoChoice({
    onChosen: ([chosen]) => setUncropped(chosen.uri),
    onProblem: (problem) => {
      if (problem === 'tooLarge') onTooLarge(t('imageSizeError'));
      else onFailure(t('photoPickError'));
    },
    onCameraDenied: () => onFailure(t('cameraPermissionDenied')),
  });

  return {
    open,
    /** The phone is still getting it: what is sent now would go without. */
    isChoosing,
    sourceModal,
    cropper: {
      visible: uncropped !== null,
      imageUri: uncropped,
      onCancel: () => setUncropped(null),
      onConfirm(cropped: UploadAsset) {
        onChange(cropped);
        setUncropped(null);
      },
    },
  };
}

export type ProfilePhotoChoice = ReturnType<typeof useProfilePhotoChoice>;

export function ProfilePhotoChoice({
  sourceModal,
  cropper,
}: Pick<ProfilePhotoChoice, 'sourceModal' | 'cropper'>) {
  return (
    <>
      <PhotoSourceModal {...sourceModal} />
      <ProfilePhotoCropper {...cropper} />
    </>
  );
}
