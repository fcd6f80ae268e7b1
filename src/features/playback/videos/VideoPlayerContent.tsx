import { LinearGradient } from 'expo-linear-gradient';
import { useFocusEffect, useRouter } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import { ACCESSIBILITY_ROLE } from '#/core/constants/accessibility';
import { useHaptics } from '#/core/haptics/useHaptics';
import { getImageSource } from '#/core/images/imageSource';
import { navigateBackOrReplace, useBack } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { FixedAppearance } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';
import { lockOrientation } from '#/platform/orientation';
import { outOfReach } from '#/platform/outOfReach';
import { VideoSurface } from '#/platform/videoPlayer';
import { useWindowSize } from '#/platform/windowSize';
import { useIsUsedWithoutTouch } from '#/platform/withoutTouch';
import { CloseVideoButton } from './CloseVideoButton';
import type { PlayableVideo } from './records';
import { VideoActionBar } from './VideoActionBar';
import { VideoControlPanel } from './VideoControlPanel';
import { VideoPlayerComments } from './VideoPlayerComments';
import type { VideoControls } from './videoControls';

interface VideoPlayerContentProps {
  video: PlayableVideo;
  /** It is broken, and another one comes in a moment. */
  isSkipping: boolean;
  controls: VideoControls;
}

/** The video with all that one can do with it. What is open stays open when another video takes its place. */
export function VideoPlayerContent({ video, isSkipping, controls }: VideoPlayerContentProps) {
  const router = useRouter();
  const { lightImpact } = useHaptics();
  const { top, bottom } = useSafeAreaInsets();
  const { width, height } = useWindowSize();
  const [isFullScreen, setIsFullScreen] = useState(false);
  /** Whose comments are open, or on their way out. */
  const [commented, setCommented] = useState<PlayableVideo | null>(null);
  const [areCommentsOpen, setAreCommentsOpen] = useState(false);
  const [isScrubbing, setIsScrubbing] = useState(false);
  const { player, isPlaying, isBuffering, hasPicture } = useStore(
    controls.playback,
    useShallow(({ player, isPlaying, isBuffering, hasPicture }) => ({
      player,
      isPlaying,
      isBuffering,
      hasPicture,
    })),
  );
  const [mustControlsStay, watchUse] = useIsUsedWithoutTouch();
  const [areControlsCalled, setAreControlsCalled] = useFadingControls(
    isPlaying && !isBuffering && !isScrubbing && !commented && !mustControlsStay,
  );
  const areControlsShown = areControlsCalled || mustControlsStay;

  useFocusEffect(
    useCallback(() => {
      void lockOrientation(isFullScreen ? 'landscape' : 'portrait');
      return () => void lockOrientation('portrait');
    }, [isFullScreen]),
  );
  useBack(isFullScreen, () => setIsFullScreen(false));

  const close = () => {
    if (commented) setAreCommentsOpen(false);
    else if (isFullScreen) setIsFullScreen(false);
    else navigateBackOrReplace(router, ROUTES.FEED);
  };
  const openComments = () => {
    setCommented(video);
    setAreCommentsOpen(true);
  };
  const press = () => {
    if (commented) {
      setAreCommentsOpen(false);
      return;
    }
    lightImpact();
    setAreControlsCalled(!areControlsShown);
  };

  const cover = getImageSource(video.coverUri);
  const contentFit = commented ? 'cover' : 'contain';
  const sides = { paddingHorizontal: width > height ? spacing.s6 : spacing.s4 };
  const fading = [gliding('opacity'), !areControlsShown && styles.faded];

  // Dark in both themes: white controls can be read on any picture.
  const stage = (
    <FixedAppearance isDark>
      <Animated.View
        testID="video-player-stage"
        {...watchUse}
        style={[
          styles.stage,
          gliding('bottom'),
          { bottom: commented ? height - Math.round(COMMENTS_VIDEO_HEIGHT_RATIO * height) : 0 },
        ]}
      >
        {isFullScreen && cover && (
          <View testID="video-blurred-backdrop" style={StyleSheet.absoluteFill}>
            <Picture source={cover} blurRadius={24} style={StyleSheet.absoluteFill} />
          </View>
        )}
        {!hasPicture && cover && (
          <Picture source={cover} contentFit={contentFit} style={StyleSheet.absoluteFill} />
        )}
        <VideoSurface player={player} contentFit={contentFit} />
        {isSkipping && <Unavailable />}
        {isBuffering && !isSkipping && (
          <ActivityIndicator
            testID="video-buffering-indicator"
            size="large"
            color={palette.white100}
            style={styles.untouched}
          />
        )}
        <Pressable
          accessibilityRole={ACCESSIBILITY_ROLE.BUTTON}
          accessibilityLabel={video.title}
          onPress={press}
          style={StyleSheet.absoluteFill}
        />
        <Animated.View style={[styles.controls, fading]}>
          {!commented && (
            <LinearGradient colors={SHADE} locations={[0, 0.2, 0.6, 1]} style={styles.untouched} />
          )}
          <View style={[styles.top, sides, { paddingTop: Math.max(top, spacing.s6) }]}>
            <CloseVideoButton onPress={close} />
          </View>
          {!commented && (
            <View style={[styles.foot, sides, { paddingBottom: Math.max(bottom, spacing.s4) }]}>
              <VideoControlPanel
                controls={controls}
                isFullScreen={isFullScreen}
                onFullScreenPress={() => setIsFullScreen(!isFullScreen)}
                onScrubbing={setIsScrubbing}
              />
              {!isFullScreen && <VideoActionBar video={video} onCommentsPress={openComments} />}
            </View>
          )}
        </Animated.View>
      </Animated.View>
    </FixedAppearance>
  );
  return (
    <View style={styles.screen}>
      {stage}
      {commented && (
        <VideoPlayerComments
          isOpen={areCommentsOpen}
          video={commented}
          onClose={() => setAreCommentsOpen(false)}
          onClosed={() => setCommented(null)}
        />
      )}
    </View>
  );
}

/** They go by themselves some time after they were called, while the video plays and nobody uses them. */
function useFadingControls(mayGo: boolean) {
  const [areShown, setAreShown] = useState(true);
  useEffect(() => {
    if (!areShown || !mayGo) return;
    const timer = setTimeout(() => setAreShown(false), VIDEO_CONTROLS_HIDE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [areShown, mayGo]);
  return [areShown, setAreShown] as const;
}

function Unavailable() {
  const text = useTranslation('Feed.videoPlayer')('unavailable');
  return (
    <View
      testID="video-unavailable"
      accessible
      accessibilityRole="image"
      accessibilityLabel={text}
      style={[styles.untouched, styles.unavailable]}
    >
      <View style={styles.crossedOut}>
        <PlayIcon width={24} height={26} color={palette.white100} />
        <View style={styles.cross} />
      </View>
      <Text color={palette.white100}>{text}</Text>
    </View>
  );
}

const VIDEO_CONTROLS_HIDE_DELAY_MS = 3500;
const VIDEO_CONTROLS_FADE_MS = 200;
const COMMENTS_VIDEO_HEIGHT_RATIO = 0.32;
const gliding = (property: 'opacity' | 'bottom') => ({
  transitionProperty: property,
  transitionDuration: VIDEO_CONTROLS_FADE_MS,
});
const SHADE = [palette.blackAlpha50, palette.transparent, palette.transparent, palette.blackAlpha85] as const;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.black900 },
  stage: {
    position: 'absolute',
    inset: 0,
    overflow: 'hidden',
    backgroundColor: palette.blackAlpha85,
  },
  untouched: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  controls: { flex: 1, justifyContent: 'space-between', pointerEvents: 'box-none' },
  faded: { opacity: 0, ...outOfReach },
  top: { alignItems: 'flex-start', pointerEvents: 'box-none' },
  foot: { pointerEvents: 'box-none' },
  unavailable: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s4,
    backgroundColor: palette.black900,
  },
  crossedOut: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: palette.whiteAlpha22,
  },
  cross: {
    position: 'absolute',
    width: 46,
    height: 3,
    borderRadius: radius.full,
    backgroundColor: palette.white100,
    transform: [{ rotate: '-45deg' }],
  },
});
