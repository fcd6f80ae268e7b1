import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import type { ImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { FillingPicture } from '#/design/components/FillingPicture';
import { IconButton } from '#/design/components/IconButton';
import { PauseIcon } from '#/design/icons/PauseIcon';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { palette } from '#/design/tokens';
import { useSound } from '#/features/playback/useSound';
import { ShortVideo } from '#/features/playback/videos/ShortVideo';

interface CompetitionHeroProps {
  image: ImageSource | undefined;
  videoUrl: string | null;
  audioUrl: string | null;
  isLocked: boolean;
  /** False while something lies over the page: its sound would be heard there. */
  isShown: boolean;
  /** How far the page below has been moved. */
  scrollOffset: SharedValue<number>;
}

/** The competition's clip or, with its sound, its picture, which fades as the page moves over it. */
export function CompetitionHero({
  image,
  videoUrl,
  audioUrl,
  isLocked,
  isShown,
  scrollOffset,
}: CompetitionHeroProps) {
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(scrollOffset.get(), [0, FADE_RANGE], [1, 0], Extrapolation.CLAMP),
  }));
  return (
    <View style={[styles.hero, videoUrl && styles.behindVideo]}>
      {videoUrl ? (
        <View style={styles.video}>
          <ShortVideo uri={videoUrl} isShown={isShown} />
        </View>
      ) : (
        <Animated.View style={[styles.picture, fading]}>
          {image && <FillingPicture source={image} blurRadius={isLocked ? LOCKED_BLUR : 0} />}
          {audioUrl && <HeroSound url={audioUrl} isShown={isShown} />}
        </Animated.View>
      )}
    </View>
  );
}

function HeroSound({ url, isShown }: { url: string; isShown: boolean }) {
  const t = useTranslation('Feed.competitionEntries');
  const sound = useSound(url, { isShown });
  const Icon = sound.isPlaying ? PauseIcon : PlayIcon;
  const size = sound.isPlaying ? 22 : 24;
  return (
    <IconButton
      Icon={Icon}
      label={t(sound.isPlaying ? 'pauseAudio' : 'playAudio')}
      size={size}
      look="onPicture"
      circle={60}
      takesQuickPresses
      onPress={sound.toggle}
    />
  );
}

const HERO_HEIGHT = 380;
const FADE_RANGE = 200;
const LOCKED_BLUR = 15;
/** The page lies over the hero's foot: a video's controls stay above it. */
const COVERED = 40;

const styles = StyleSheet.create({
  hero: { height: HERO_HEIGHT, overflow: 'hidden' },
  behindVideo: { backgroundColor: palette.black900 },
  video: { position: 'absolute', inset: 0, bottom: COVERED },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
