import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { GenericModal } from '#/design/components/GenericModal';
import { Text } from '#/design/components/Text';
import { CheckMarkIcon } from '#/design/icons/CheckMarkIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { ImageCropper } from '#/features/media/cropping/ImageCropper';
import { PhotoSourceModal } from '#/features/media/photos/PhotoSourceModal';
import { usePhotoChoice } from '#/features/media/photos/usePhotoChoice';
import type { UploadAsset } from '#/features/media/uploads/records';
import { usePhotoProblem } from '../components/usePhotoProblem';
import type { ReleaseNamespace } from './releaseForm';

interface ArtworkChoiceProps {
  onChosen: (artwork: UploadAsset) => void;
  /** Told why there is no photo, in words. */
  onProblem: (message: string) => void;
}

/** From the requirements to the square photo; `<ArtworkChoice {...artworkChoice} />` shows the way. */
export function useArtworkChoice({ onChosen, onProblem }: ArtworkChoiceProps) {
  const [isAsking, setIsAsking] = useState(false);
  const [uncropped, setUncropped] = useState<UploadAsset | null>(null);
  const wordsFor = usePhotoProblem();
  const photoChoice = usePhotoChoice({
    maxBytes: Number.POSITIVE_INFINITY,
    onChosen: ([photo]) => setUncropped(photo),
    onProblem: (problem) => onProblem(wordsFor(problem)),
  });

  return {
    open: () => setIsAsking(true),
    isChoosing: photoChoice.isChoosing,
    requirements: {
      visible: isAsking,
      onClose: () => setIsAsking(false),
      onContinue() {
        setIsAsking(false);
        photoChoice.open();
      },
    },
    sourceModal: photoChoice.sourceModal,
    cropper: {
      image: uncropped,
      onCancel: () => setUncropped(null),
      onConfirm(artwork: UploadAsset) {
        setUncropped(null);
        onChosen(artwork);
      },
    },
  };
}

type Choice = Omit<ReturnType<typeof useArtworkChoice>, 'open' | 'isChoosing'>;

export function ArtworkChoice({
  namespace,
  requirements,
  sourceModal,
  cropper,
}: Choice & { namespace: ReleaseNamespace }) {
  const t = useTranslation(namespace);
  return (
    <>
      <ArtworkRequirementsModal {...requirements} />
      <PhotoSourceModal {...sourceModal} title={t('artworkSourceTitle')} subtitle="" />
      <ImageCropper {...cropper} aspectRatio={1} />
    </>
  );
}

const REQUIREMENTS = [
  'fileSize',
  'minDimensions',
  'maxDimensions',
  'square',
  'quality',
  'metadataMatch',
  'noExtraLabels',
  'ownership',
] as const;

interface ArtworkRequirementsModalProps {
  visible: boolean;
  onClose: () => void;
  onContinue: () => void;
}

/** What shops ask of a cover. Nobody measures it here. */
function ArtworkRequirementsModal({ visible, onClose, onContinue }: ArtworkRequirementsModalProps) {
  const t = useTranslation('Feed.artistOwnerProfile.artworkRequirements');
  const { colors } = useTheme().theme;
  return (
    <GenericModal
      showCloseButton
      visible={visible}
      title={t('title')}
      message={t('subtitle')}
      onClose={onClose}
      containerStyle={styles.dialog}
    >
      <View style={styles.list}>
        {REQUIREMENTS.map((name) => (
          <View key={name} style={styles.row}>
            <View style={styles.check}>
              <CheckMarkIcon width={12} height={12} color={colors.textPrimary} />
            </View>
            <Text variant="p2" style={styles.text}>
              {t(`items.${name}`)}
            </Text>
          </View>
        ))}
        <Button size="lg" title={t('continue')} onPress={onContinue} style={styles.button} />
      </View>
    </GenericModal>
  );
}

const styles = StyleSheet.create({
  dialog: { width: '90%', maxWidth: 361 },
  list: { gap: spacing.s3, padding: spacing.s4 },
  row: { flexDirection: 'row', gap: spacing.s2 },
  check: { paddingTop: spacing.s1 },
  text: { flex: 1 },
  button: { marginTop: spacing.s2 },
});
