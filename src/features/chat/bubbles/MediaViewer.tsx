import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { Window } from '#/design/components/Window';
import { CloseCross } from '#/design/icons/CloseCross';
import { palette, radius, spacing } from '#/design/tokens';
import { notifyPlaybackStarted } from '#/features/playback/audioFocus';
import { useClip } from '#/features/playback/videos/useClip';
import { VideoSurface } from '#/platform/videoPlayer';

export interface ShownMedia {
  type: 'image' | 'video';
  url: string;
}

/** A picture or a video on the whole screen. */
export function MediaViewer({ media, onClose }: { media: ShownMedia | null; onClose: () => void }) {
  const t = useTranslation('Chats.moreOptions');
  const { top, bottom } = useSafeAreaInsets();
  if (!media) return null;
  const source = getImageSource(media.url);
  const label = t(media.type === 'video' ? 'videoAttachment' : 'imageAttachment');
  return (
    <Window visible animationType="fade" onRequestClose={onClose} accessibilityLabel={label}>
      <StatusBar style="light" />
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
            <PlayingVideo url={media.url} />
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

/** It exists only while it is looked at: closing ends the sound. */
function PlayingVideo({ url }: { url: string }) {
  const player = useClip(url, { plays: true, isMuted: false, loops: false });
  useEffect(() => notifyPlaybackStarted('recording'), []);
  return player && <VideoSurface hasControls player={player} contentFit="contain" />;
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
