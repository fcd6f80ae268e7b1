/*
 * Plays one sound with a toggle button, a seek line and two clocks. useSound holds the playback,
 * while useScrubber follows the finger and is given sound.seek to act on it. During a drag the
 * line and the left clock show the finger's place instead of the sound's.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { clampSeekSeconds, formatPlaybackClock, progressRatio } from '#/core/playback/playbackPosition';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { PauseIcon } from '#/design/icons/PauseIcon';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { palette, spacing } from '#/design/tokens';
import { SeekLine } from '#/features/playback/components/SeekLine';
import { useScrubber } from '#/features/playback/components/useScrubber';
import { useSound } from '#/features/playback/useSound';

/**
 * A step back from 3 seconds gives 3 - 5 = -2, which Math.max raises to 0 before the clamp against
 * the duration.
 */
const STEP_SECONDS = 5;

/** A sound with a bar along which a finger finds a place. */
export function CompetitionEntryAudioPlayer({ url, isShown }: { url: string; isShown: boolean }) {
  const t = useTranslation('Feed.competitionEntries');
  const sound = useSound(url, { isShown });
  const { duration } = sound;
  const { dragPosition, scrubbing } = useScrubber(duration, sound.seek);
  // A drag to 0 is a real position, so only null may fall back to the sound's; || would lose it.
  const position = dragPosition ?? sound.position;
  const Icon = sound.isPlaying ? PauseIcon : PlayIcon;

  // As an effect event it calls the latest sound.load without being a dependency, so the effect
  // runs on mount and when url changes, not on every render.
  const load = useEffectEvent((_url: string) => sound.load());
  // The arrow returns what load gives, and React takes a returned function as the cleanup.
  useEffect(() => load(url), [url]);

  // Steps are offered only once the duration is above 0, since until then there is no range to
  // move in.
  return (
    <View style={styles.player}>
      <IconButton
        Icon={Icon}
        label={t(sound.isPlaying ? 'pauseAudio' : 'playAudio')}
        size={24}
        color={palette.white100}
        circle={64}
        takesQuickPresses
        style={styles.button}
        onPress={sound.toggle}
      />
      <View style={styles.progress}>
        <SeekLine
          label={t('audioProgress')}
          played={progressRatio(position, duration)}
          buffered={0}
          scrubbing={scrubbing}
          isDragging={dragPosition !== null}
          value={{ now: position, max: duration }}
          onStep={
            duration > 0
              ? (direction) =>
                  sound.seek(clampSeekSeconds(Math.max(0, position + direction * STEP_SECONDS), duration))
              : undefined
          }
        />
        <View style={styles.clocks}>
          <Text variant="infoText" color={palette.white100}>
            {formatPlaybackClock(position)}
          </Text>
          <Text variant="infoText" color={palette.white100}>
            {formatPlaybackClock(duration)}
          </Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  player: { width: '100%', alignItems: 'center', gap: spacing.s5, padding: spacing.s6 },
  button: { backgroundColor: palette.orange500 },
  progress: { width: '100%' },
  clocks: { flexDirection: 'row', justifyContent: 'space-between' },
});
