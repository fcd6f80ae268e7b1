import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { ScreenStatusBar } from '#/design/components/ScreenStatusBar';
import { Window } from '#/design/components/Window';
import { CloseCross } from '#/design/icons/CloseCross';
import { palette, radius, spacing } from '#/design/tokens';
import { ShortVideo } from '#/features/playback/videos/ShortVideo';

export interface ShownMedia {
  type: 'image' | 'video';
  url: string;
}

/** A picture or a video on the whole screen. Closing ends the sound. */
export function MediaViewer({ media, onClose }: { media: ShownMedia | null; onClose: () => void }) {
  const t = useTranslation('Chats.moreOptions');
  const { top, bottom } = useSafeAreaInsets();
  if (!media) return null;
  const source = getImageSource(media.url);
  const label = t(media.type === 'video' ? 'videoAttachment' : 'imageAttachment');
  return (
    <Window visible animationType="fade" onRequestClose={onClose} accessibilityLabel={label}>
      <ScreenStatusBar barStyle="light-content" />
      <View style={[styles.screen, { paddingTop: Math.max(top, spacing.s2), paddingBottom: bottom }]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('closeMedia')}
          hitSlop={spacing.s2}
          onPress={onClose}
          style={styles.close}
        >
          <CloseCross width={20} height={20} color={palette.white100} />
        </Pressable>
        <View style={styles.content}>
          {media.type === 'video' ? (
            <ShortVideo startsAtOnce uri={media.url} />
          ) : (
            source && (
              <Picture
                source={source}
                contentFit="contain"
                accessibilityLabel={label}
                style={styles.picture}
              />
            )
          )}
        </View>
      </View>
    </Window>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.black900 },
  close: {
    width: 40,
    height: 40,
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: spacing.s4,
    borderRadius: radius.full,
    backgroundColor: palette.blackAlpha50,
  },
  content: { flex: 1, marginTop: spacing.s2 },
  picture: { flex: 1 },
});
