import { type ReactNode, useState } from 'react';
import { useTranslation } from '#/core/texts/I18nProvider';
import { ProfilePhotoCropper } from '../cropping/ProfilePhotoCropper';
import type { UploadAsset } from '../uploads/records';
import { PhotoSourceModal } from './PhotoSourceModal';
import { usePhotoChoice } from './usePhotoChoice';

interface ProfilePhotoChoiceProps {
  /** Draws what opens the choice. */
  children: (choice: { open: () => void; isChoosing: boolean }) => ReactNode;
  onChange: (photo: UploadAsset) => void;
  onFailure: (message: string) => void;
  /** Told instead of `onFailure` when the photo is too large. */
  onTooLarge?: (message: string) => void;
}

/** From the button to the cropped profile picture. Nothing is uploaded yet. */
export function ProfilePhotoChoice({
  children,
  onChange,
  onFailure,
  onTooLarge = onFailure,
}: ProfilePhotoChoiceProps) {
  const t = useTranslation('EditProfile');
  const [uncropped, setUncropped] = useState<string | null>(null);
  const { open, isChoosing, sourceModal } = usePhotoChoice({
    onChosen: ([chosen]) => setUncropped(chosen.uri),
    onProblem: (problem) => {
      if (problem === 'tooLarge') onTooLarge(t('imageSizeError'));
      else onFailure(t(problem === 'cameraDenied' ? 'cameraPermissionDenied' : 'photoPickError'));
    },
  });

  return (
    <>
      {children({ open, isChoosing })}
      <PhotoSourceModal {...sourceModal} />
      <ProfilePhotoCropper
        visible={uncropped !== null}
        imageUri={uncropped}
        onCancel={() => setUncropped(null)}
        onConfirm={(cropped) => {
          onChange(cropped);
          setUncropped(null);
        }}
      />
    </>
  );
}
