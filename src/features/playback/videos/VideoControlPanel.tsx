import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { useHaptics } from '#/core/haptics/useHaptics';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { PauseIcon } from '#/design/icons/PauseIcon';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { ScreenRotateIcon } from '#/design/icons/ScreenRotateIcon';
import { SoundIcon } from '#/design/icons/SoundIcon';
import { SoundOffIcon } from '#/design/icons/SoundOffIcon';
import { palette, radius, spacing } from '#/design/tokens';
import { SeekLine } from '../components/SeekLine';
import { useScrubber } from '../components/useScrubber';
import { useSoundStore } from '../soundStore';
import { roundButton } from './CloseVideoButton';
import type { VideoControls } from './videoControls';

interface VideoControlPanelProps {
  controls: VideoControls;
  isFullScreen: boolean;
  onFullScreenPress: () => void;
  onScrubbing: (isScrubbing: boolean) => void;
}

/** What moves the video, at the foot of its picture. */
export function VideoControlPanel({
  controls,
  isFullScreen,
  onFullScreenPress,
  onScrubbing,
}: VideoControlPanelProps) {
  const t = useTranslation('Feed');
  const { lightImpact } = useHaptics();
  const isPlaying = useStore(controls.playback, (playback) => playback.isPlaying);
  const { isMuted, toggleMute } = useSoundStore();
  const PlayOrPause = isPlaying ? PauseIcon : PlayIcon;
  const Sound = isMuted ? SoundOffIcon : SoundIcon;
  const fullScreen = t(isFullScreen ? 'videoPlayer.exitFullscreen' : 'videoPlayer.fullscreen');

  const withTap = (action: () => void) => () => {
    lightImpact();
    action();
  };

  return (
    <View style={styles.panel}>
      <IconButton label={fullScreen} style={styles.pill} onPress={withTap(onFullScreenPress)}>
        <ScreenRotateIcon width={16} height={16} color={palette.white100} />
        <Text variant="p2SemiBold" color={palette.white100}>
          {fullScreen}
        </Text>
      </IconButton>
      <View style={styles.row}>
        <IconButton
          Icon={PlayOrPause}
          label={t(isPlaying ? 'accessibility.pauseVideo' : 'accessibility.playVideo')}
          size={16}
          color={palette.white100}
          takesQuickPresses
          style={roundButton}
          onPress={withTap(controls.togglePlay)}
        />
        <View style={styles.line}>
          <VideoSeekLine controls={controls} onScrubbing={onScrubbing} />
        </View>
        <IconButton
          Icon={Sound}
          label={t(isMuted ? 'sound.unmute' : 'sound.mute')}
          size={18}
          color={palette.white100}
          takesQuickPresses
          style={roundButton}
          onPress={withTap(toggleMute)}
        />
      </View>
    </View>
  );
}

/** By itself: it is drawn anew four times a second. */
function VideoSeekLine({ controls, onScrubbing }: Pick<VideoControlPanelProps, 'controls' | 'onScrubbing'>) {
  const t = useTranslation('Feed.videoPlayer');
  const { progress, bufferedProgress } = useStore(controls.playback);
  // The whole video is 1 long.
  const { dragPosition, scrubbing } = useScrubber(1, controls.seekToRatio);
  const isScrubbing = dragPosition !== null;
  const shown = dragPosition ?? progress;

  useEffect(() => {
    controls.setIsScrubbing(isScrubbing);
    onScrubbing(isScrubbing);
  }, [controls, onScrubbing, isScrubbing]);

  return (
    <View testID="video-progress-rail">
      <SeekLine
        isThin
        label={t('seek')}
        played={shown}
        buffered={bufferedProgress}
        scrubbing={scrubbing}
        isDragging={isScrubbing}
        value={{ now: shown * 100, max: 100 }}
        onStep={(direction) => controls.seekToRatio(progress + direction * STEP)}
      />
    </View>
  );
}

const STEP = 0.1;

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: spacing.s3, pointerEvents: 'box-none' },
  pill: {
    flexDirection: 'row',
    gap: spacing.s2,
    height: 36,
    paddingHorizontal: spacing.s4,
    borderRadius: radius.full,
    backgroundColor: palette.blackAlpha50,
  },
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    pointerEvents: 'box-none',
  },
  line: { flex: 1 },
});
