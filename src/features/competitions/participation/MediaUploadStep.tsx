import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { messageOf } from '#/core/api/messageOf';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { IconButton } from '#/design/components/IconButton';
import { Loader } from '#/design/components/Loader';
import { Text } from '#/design/components/Text';
import { CloudUploadIcon } from '#/design/icons/CloudUploadIcon';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { AudioRecorderModal } from '#/features/media/recording/AudioRecorderModal';
import type { UploadAsset } from '#/features/media/uploads/records';
import { notifyPlaybackStarted } from '#/features/playback/audioFocus';
import { pickVideo } from '#/platform/photoPicker';
import { pickSound } from '#/platform/soundPicker';

interface MediaUploadStepProps {
  mediaType: 'audio' | 'video';
  selected: UploadAsset | null | undefined;
  onSelect: (file: UploadAsset) => void;
  onRemove: () => void;
  /** To go on with what is selected. */
  onContinue: () => void;
}

const TEXTS = {
  audio: { title: 'chooseAudio', upload: 'uploadAudioLibrary' },
  video: { title: 'chooseVideo', upload: 'uploadVideoLibrary' },
} as const;

/** Takes a sound or a video from the phone. A sound can also be recorded. */
export function MediaUploadStep({
  mediaType,
  selected,
  onSelect,
  onRemove,
  onContinue,
}: MediaUploadStepProps) {
  const t = useTranslation('Feed.artistProfile.competitionDetails');
  const tCompetition = useTranslation('Feed.artistOwnerProfile.newCompetition');
  const tPost = useTranslation('Feed.artistOwnerProfile.newPost');
  const { colors } = useTheme().theme;
  const [isPicking, setIsPicking] = useState(false);
  const [isRecording, setIsRecording] = useState(false);

  const pick = async () => {
    if (isPicking) return;
    setIsPicking(true);
    try {
      const file = await (mediaType === 'audio' ? pickSound() : pickVideo());
      if (file) {
        const filename =
          file.fileName || `${mediaType}-${Date.now()}.${mediaType === 'audio' ? 'mp3' : 'mp4'}`;
        onSelect({ uri: file.uri, mimeType: file.mimeType ?? '', filename, fileSize: file.fileSize });
      }
    } catch (error) {
      console.error('Failed to pick media:', messageOf(error));
      showFailure(new Error(tPost('photoPickError')));
    }
    setIsPicking(false);
  };

  return (
    <>
      <Text variant="h4" role="heading">
        {t(TEXTS[mediaType].title)}
      </Text>
      <View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t(TEXTS[mediaType].upload)}
          onPress={() => void pick()}
          style={[styles.area, { borderColor: colors.border }]}
        >
          {isPicking ? (
            <Loader />
          ) : (
            <>
              <CloudUploadIcon width={56} height={46} color={colors.textSecondary} />
              <Text align="center" numberOfLines={2}>
                {selected ? selected.filename : t(TEXTS[mediaType].upload)}
              </Text>
            </>
          )}
        </Pressable>
        {selected && (
          <IconButton
            Icon={DeleteIcon}
            label={tCompetition(mediaType === 'audio' ? 'removeAudio' : 'removeMedia')}
            style={styles.remove}
            onPress={onRemove}
          />
        )}
      </View>
      {mediaType === 'audio' && (
        <Button variant="tertiary" size="lg" title={t('recordAudio')} onPress={() => setIsRecording(true)} />
      )}
      {selected && (
        <Button
          size="lg"
          title={t('continue')}
          loading={isPicking}
          onPress={onContinue}
          style={styles.continue}
        />
      )}
      <AudioRecorderModal
        visible={isRecording}
        onSound={() => notifyPlaybackStarted('recording')}
        onCancel={() => setIsRecording(false)}
        onConfirm={(recorded) => {
          setIsRecording(false);
          onSelect(recorded);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  area: {
    minHeight: 200,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s3,
    padding: spacing.s5,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: radius.r6,
  },
  remove: { position: 'absolute', top: spacing.s3, right: spacing.s3 },
  continue: { marginTop: 'auto' },
});
