import { StyleSheet, View } from 'react-native';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { palette, radius } from '#/design/tokens';
import { useClip } from '#/features/playback/videos/useClip';
import { VideoSurface } from '#/platform/videoPlayer';

/** The first picture of a video, which fills its place. */
export function VideoPreview({ url, badgeSize = 44 }: { url: string; badgeSize?: number }) {
  const player = useClip(url, { plays: false, isMuted: true, loops: false });
  return (
    <View style={styles.picture}>
      {player && <VideoSurface player={player} contentFit="cover" />}
      <View style={styles.center}>
        <View style={[styles.badge, { width: badgeSize, height: badgeSize }]}>
          <PlayIcon width={badgeSize * 0.4} height={badgeSize * 0.45} color={palette.white100} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%', backgroundColor: palette.blackAlpha24 },
  center: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: palette.blackAlpha50,
  },
});
