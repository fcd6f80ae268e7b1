import { ScrollView, StyleSheet, View } from 'react-native';
import { artistPicture } from '#/core/images/artistPicture';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Loader } from '#/design/components/Loader';
import { Picture } from '#/design/components/Picture';
import { CloseCross } from '#/design/icons/CloseCross';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { useClip } from '#/features/playback/videos/useClip';
import { VideoSurface } from '#/platform/videoPlayer';
import { CHAT_MEDIA_TYPES, type ChatMedia } from '../records';

interface AttachmentPreviewProps {
  attachment: ChatMedia;
  onRemove: () => void;
}

/** What goes out with the message. */
export function AttachmentPreview({ attachment, onRemove }: AttachmentPreviewProps) {
  const t = useTranslation('Chats.thread.accessibility');
  const pictures = attachment.images ?? [attachment.url];
  return (
    <View style={styles.preview}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.list}>
        <View style={styles.row}>
          {attachment.type === CHAT_MEDIA_TYPES.VIDEO ? (
            <PreviewVideoThumbnail uri={attachment.url} />
          ) : (
            pictures.map((uri) => (
              <Picture
                key={uri}
                source={artistPicture(uri)}
                accessibilityLabel={t('attachedMedia')}
                style={styles.thumbnail}
              />
            ))
          )}
        </View>
      </ScrollView>
      <IconButton
        Icon={CloseCross}
        label={t('removeAttachment')}
        size={14}
        look="round"
        circle={28}
        onPress={onRemove}
      />
    </View>
  );
}

/** Stands there until the phone has got what was chosen: a long video takes a while. */
export function AttachmentComing() {
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.thumbnail, styles.coming, { backgroundColor: colors.control }]}>
      <Loader size="small" />
    </View>
  );
}

function PreviewVideoThumbnail({ uri }: { uri: string }) {
  const player = useClip(uri, { plays: true, isMuted: true, loops: true });
  return (
    <View style={styles.thumbnail}>{player && <VideoSurface player={player} contentFit="cover" />}</View>
  );
}

const styles = StyleSheet.create({
  preview: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  list: { flexShrink: 1, flexGrow: 0 },
  row: { flexDirection: 'row', gap: spacing.s2 },
  thumbnail: { width: 60, height: 60, borderRadius: radius.r4, overflow: 'hidden' },
  coming: { alignItems: 'center', justifyContent: 'center' },
});
