import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getImageSource } from '#/core/images/imageSource';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { FillingPicture } from '#/design/components/FillingPicture';
import { Loader } from '#/design/components/Loader';
import { Text } from '#/design/components/Text';
import { ImageFile } from '#/design/icons/ImageFile';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { ImageCropper } from '#/features/media/cropping/ImageCropper';
import { MAX_IMAGE_FILE_SIZE_BYTES } from '#/features/media/files/localFiles';
import { PhotoSourceModal } from '#/features/media/photos/PhotoSourceModal';
import { usePhotoChoice } from '#/features/media/photos/usePhotoChoice';
import type { UploadAsset } from '#/features/media/uploads/records';
import type { PitchForm } from './pitchForm';

const isTooLarge = ({ fileSize = 0 }: UploadAsset) => fileSize > MAX_IMAGE_FILE_SIZE_BYTES;

/** A chosen photo is the cover at once. Whoever doesn't crop it keeps it whole, unless it is too large for that. */
export function usePitchCoverChoice(onChange: (cover: UploadAsset) => void) {
  const tPhoto = useTranslation('EditProfile');
  const [uncropped, setUncropped] = useState<UploadAsset | null>(null);
  const { open, isChoosing, sourceModal } = usePhotoChoice({
    maxBytes: Number.POSITIVE_INFINITY,
    onChosen: ([photo]) => {
      if (!isTooLarge(photo)) onChange(photo);
      setUncropped(photo);
    },
    onProblem: () => showFailure(tPhoto('photoPickError')),
    onUnreadable: () => showFailure(tPhoto('photoUnreadable')),
  });

  return {
    open,
    isChoosing,
    sourceModal,
    cropper: {
      image: uncropped,
      onCancel() {
        if (uncropped && isTooLarge(uncropped)) showFailure(tPhoto('imageSizeError'));
        setUncropped(null);
      },
      onConfirm(photo: UploadAsset) {
        onChange(photo);
        setUncropped(null);
      },
    },
  };
}

export type PitchCoverChoice = ReturnType<typeof usePitchCoverChoice>;

interface PitchCoverProps {
  cover: PitchForm['cover'];
  choice: PitchCoverChoice;
}

export function PitchCover({ cover, choice }: PitchCoverProps) {
  const t = useTranslation('Marketplace.createPitch');
  const { colors } = useTheme().theme;
  const source = getImageSource(typeof cover === 'string' ? cover : cover?.uri);

  return (
    <View style={styles.column}>
      <Text variant="p2" color={colors.textSecondary}>
        {t('coverImage')}
      </Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('addCoverImage')}
        disabled={choice.isChoosing}
        onPress={choice.open}
        style={[styles.tile, { backgroundColor: colors.inputBackground }]}
      >
        {choice.isChoosing ? (
          <Loader />
        ) : source ? (
          <FillingPicture source={source} />
        ) : (
          <>
            <ImageFile width={36} height={36} color={colors.textSecondary} />
            <Text variant="p2" align="center" color={colors.textSecondary}>
              {t('addCoverImage')}
            </Text>
          </>
        )}
      </Pressable>
      <PhotoSourceModal
        {...choice.sourceModal}
        title={t(cover ? 'editCover' : 'addCoverImage')}
        subtitle={t(cover ? 'editCoverSubtitle' : 'addCoverSubtitle')}
      />
      <ImageCropper {...choice.cropper} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: spacing.s1 },
  tile: {
    width: 183,
    height: 212,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    borderRadius: radius.r6,
    overflow: 'hidden',
  },
});
