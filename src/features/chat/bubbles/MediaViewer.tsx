import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { ScreenStatusBar } from '#/design/components/ScreenStatusBar';
import { Window } from '#/design/components/Window';
import { CloseCross } from '#/design/icons/CloseCross';
import { palette, spacing } from '#/design/tokens';
import { FeedImageZoomModal } from '#/features/media/imageZoom/FeedImageZoomModal';
import { ShortVideo } from '#/features/playback/videos/ShortVideo';

export interface ShownMedia {
  type: 'image' | 'video';
  url: string;
}

/** A picture or a video on the whole screen. Closing ends the sound. */
export function MediaViewer({ media, onClose }: { media: ShownMedia | null; onClose: () => void }) {
  const t = useTranslation('Chats.moreOptions');
  if (!media) return null;
  if (media.type === 'video') return <VideoViewer url={media.url} onClose={onClose} />;
  const source = getImageSource(media.url);
  return (
    <FeedImageZoomModal
      visible
      images={source ? [source] : []}
      label={t('imageAttachment')}
      closeLabel={t('closeMedia')}
      onClose={onClose}
    />
  );
}

function VideoViewer({ url, onClose }: { url: string; onClose: () => void }) {
  const t = useTranslation('Chats.moreOptions');
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Window visible animationType="fade" onRequestClose={onClose} accessibilityLabel={t('videoAttachment')}>
      <ScreenStatusBar barStyle="light-content" />
      <View style={[styles.screen, { paddingTop: Math.max(top, spacing.s2), paddingBottom: bottom }]}>
        <IconButton
          Icon={CloseCross}
          label={t('closeMedia')}
          look="onPicture"
          circle={40}
          style={styles.close}
          onPress={onClose}
        />
        <View style={styles.content}>
          <ShortVideo startsAtOnce uri={url} />
        </View>
      </View>
    </Window>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.black900 },
  close: { alignSelf: 'flex-end', marginRight: spacing.s4 },
  content: { flex: 1, marginTop: spacing.s2 },
});
