import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { Input } from '#/design/components/Input';
import { Picture } from '#/design/components/Picture';
import { PostBottomSheet } from '#/design/components/PostBottomSheet';
import { Text } from '#/design/components/Text';
import { Window } from '#/design/components/Window';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';
import { ExclusiveCard } from '../components/ExclusiveCard';
import { FormPending } from '../components/FormPending';
import type { ContentSheetProps } from '../contentSheet';
import { EditCoverSheet } from './cover/EditCoverSheet';
import { VideoTrimSheet } from './cutting/VideoTrimSheet';
import { useVideoForm } from './useVideoForm';

const TITLE_INPUT_HEIGHT = 52;
const DESCRIPTION_MIN_HEIGHT = 120;
const PREVIEW_SIZE = { width: 148, height: 210 };
const EDIT_COVER_HEIGHT = 34;

/** A new video is chosen, cut and told about; of one that is out, the words and the cover can change. */
export function NewVideoBottomSheet(sheet: ContentSheetProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newVideo');
  const video = useVideoForm(sheet);
  const { form, change, isEdit } = video;
  const isPending = !form;

  return (
    <>
      {video.isCutting && (
        <VideoTrimSheet
          source={video.source}
          visible={sheet.isOpen}
          onCancel={sheet.onClose}
          onConfirm={video.takeClip}
        />
      )}
      <PostBottomSheet
        isOpen={sheet.isOpen && (isPending || isEdit || form.video !== null)}
        onClose={video.discard}
        title={isEdit ? t('editTitle') : t('title')}
        closeLabel={t('close')}
        submitLabel={isEdit ? t('save') : t('submit')}
        onSubmit={video.submit}
        isFileComing={video.isChoosingCover}
        errorMessage={video.errorMessage}
        hasUnsavedChanges={video.hasUnsavedChanges}
        discard={{
          title: t('discard.title'),
          message: t('discard.message'),
          confirm: t('discard.confirm'),
          cancel: t('discard.cancel'),
        }}
        pending={isPending && <FormPending start={video.start} />}
        overlay={
          video.coverEditor && (
            <Window
              animationType="fade"
              onRequestClose={video.coverEditor.onClose}
              accessibilityLabel={t('editCover')}
            >
              <EditCoverSheet {...video.coverEditor} />
            </Window>
          )
        }
      >
        {form && (
          <>
            <Input
              label={t('titleLabel')}
              placeholder={t('titlePlaceholder')}
              value={form.title}
              onChangeText={(title) => change({ title })}
              style={styles.title}
            />
            <Input
              multiline
              scrollEnabled={false}
              label={t('descriptionLabel')}
              placeholder={t('descriptionPlaceholder')}
              value={form.description}
              onChangeText={(description) => change({ description })}
              style={styles.description}
            />
            <CoverPreview
              uri={video.coverUri}
              isComing={video.isTakingCover || video.isChoosingCover}
              error={video.coverError}
              onPress={video.editCover}
            />
            <ExclusiveCard
              label={t('exclusive')}
              value={form.isExclusive}
              onChange={(isExclusive) => change({ isExclusive })}
            />
          </>
        )}
      </PostBottomSheet>
    </>
  );
}

interface CoverPreviewProps {
  uri: string | null;
  /** A picture is being taken from the video, or was chosen and isn't here yet. */
  isComing: boolean;
  error: string | null;
  onPress: () => void;
}

function CoverPreview({ uri, isComing, error, onPress }: CoverPreviewProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newVideo');
  const { colors } = useTheme().theme;
  return (
    <View style={styles.preview}>
      <Text variant="p2" color={colors.textSecondary}>
        {t('preview')}
      </Text>
      <Pressable accessibilityRole="button" accessibilityLabel={t('editCover')} onPress={onPress}>
        <View testID="video-cover" style={styles.frame}>
          {uri ? (
            <Picture source={{ uri }} style={StyleSheet.absoluteFill} />
          ) : (
            isComing && <ActivityIndicator color={palette.white100} />
          )}
        </View>
        <View style={[styles.editCover, { backgroundColor: colors.raised }]}>
          <Text variant="p2SemiBold">{t('editCover')}</Text>
        </View>
      </Pressable>
      {error && (
        <Announcement variant="p2" color={colors.error}>
          {error}
        </Announcement>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { minHeight: TITLE_INPUT_HEIGHT },
  description: { minHeight: DESCRIPTION_MIN_HEIGHT, textAlignVertical: 'top' },
  preview: { alignItems: 'flex-start', gap: spacing.s2 },
  frame: {
    ...PREVIEW_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.r6,
    backgroundColor: palette.black900,
    overflow: 'hidden',
  },
  editCover: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: EDIT_COVER_HEIGHT,
    marginTop: spacing.s2,
    borderRadius: radius.full,
  },
});
