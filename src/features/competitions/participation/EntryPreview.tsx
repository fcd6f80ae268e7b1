import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { AudioUploadIcon } from '#/design/icons/AudioUploadIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';
import type { UploadAsset } from '#/features/media/uploads/records';
import { ShortVideo } from '#/features/playback/videos/ShortVideo';
import type { EntryKind } from '../records';

interface EntryPreviewProps {
  kind: EntryKind;
  file: UploadAsset;
  isSubmitting: boolean;
  onPost: () => void;
}

/** What is about to be entered, and the button that enters it. */
export function EntryPreview({ kind, file, isSubmitting, onPost }: EntryPreviewProps) {
  const t = useTranslation('Feed.artistProfile.competitionDetails');
  const { colors } = useTheme().theme;
  return (
    <>
      <View style={styles.media}>
        {kind === 'photo' && (
          <Picture
            source={{ uri: file.uri }}
            accessibilityLabel={t('photoPreviewImage')}
            style={styles.photo}
          />
        )}
        {kind === 'audio' && (
          <>
            <View style={[styles.sound, { backgroundColor: colors.control }]}>
              <AudioUploadIcon width={40} height={40} color={colors.textPrimary} />
            </View>
            <Text align="center" numberOfLines={2}>
              {file.filename}
            </Text>
          </>
        )}
        {kind === 'video' && (
          <View style={styles.video}>
            <ShortVideo uri={file.uri} />
          </View>
        )}
      </View>
      <Button size="lg" title={t('postPhoto')} loading={isSubmitting} onPress={onPost} />
    </>
  );
}

const styles = StyleSheet.create({
  media: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.s4 },
  photo: { width: '100%', aspectRatio: 1, borderRadius: radius.r6 },
  sound: {
    width: 120,
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  video: {
    height: '85%',
    maxWidth: '100%',
    aspectRatio: 0.75,
    borderRadius: radius.r6,
    backgroundColor: palette.black900,
    overflow: 'hidden',
  },
});
