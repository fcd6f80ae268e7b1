import { Pressable, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { formatPlaybackClock } from '#/core/playback/playbackPosition';
import { useTranslation } from '#/core/texts/I18nProvider';
import { EarlyPressShield } from '#/design/components/EarlyPressShield';
import { Text } from '#/design/components/Text';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { InfoIcon } from '#/design/icons/InfoIcon';
import { PauseIcon } from '#/design/icons/PauseIcon';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { SendIcon } from '#/design/icons/SendIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import {
  PILL_WAVEFORM_DOT,
  PILL_WAVEFORM_ITEMS,
  RECORDING_ACTIVE_DOTS,
} from '#/features/media/recording/voiceWaveforms';
import { useSound } from '#/features/playback/useSound';
import { RoundButton } from './RoundButton';
import type { VoiceNote } from './voiceNote';

/** In place of the text field while a voice note is recorded and listened to. */
export function RecordingBar({ voiceNote }: { voiceNote: VoiceNote }) {
  const t = useTranslation('Chats.thread');
  const { colors } = useTheme().theme;
  const { phase, uri, durationMs, isTimeLimitReached } = useStore(voiceNote.state);
  const preview = useSound(uri, { kind: 'message' });
  const isCapturing = phase === 'capturing';
  const isRunning = isCapturing || preview.isPlaying;
  const Icon = isRunning ? PauseIcon : PlayIcon;

  return (
    <View style={styles.bar}>
      {isTimeLimitReached && (
        <View accessibilityRole="alert" style={styles.limit}>
          <InfoIcon width={16} height={16} color={colors.textSecondary} />
          <Text variant="p2" color={colors.textSecondary}>
            {t('timeLimitReached')}
          </Text>
        </View>
      )}
      <View style={styles.row}>
        <RoundButton label={t('accessibility.discardVoiceMessage')} onPress={voiceNote.discard}>
          <DeleteIcon width={20} height={20} color={colors.textPrimary} />
        </RoundButton>
        <View style={[styles.pill, { backgroundColor: colors.inputBackground }]}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t(
              isRunning ? 'accessibility.pauseVoiceMessage' : 'accessibility.playVoiceMessage',
            )}
            hitSlop={spacing.s2}
            onPress={isCapturing ? () => void voiceNote.stop() : preview.toggle}
          >
            <Icon width={14} height={16} color={colors.textPrimary} />
          </Pressable>
          <View style={styles.waveform}>
            {(isCapturing ? RECORDING_ACTIVE_DOTS : PILL_WAVEFORM_ITEMS).map((item, index) => (
              <View
                // biome-ignore lint/suspicious/noArrayIndexKey: the pattern never changes
                key={index}
                style={[
                  { backgroundColor: colors.textPrimary },
                  item === PILL_WAVEFORM_DOT ? styles.dot : [styles.wave, { height: item }],
                ]}
              />
            ))}
          </View>
          <Text variant="p2">{formatPlaybackClock(durationMs / 1000)}</Text>
        </View>
        <View>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('accessibility.sendVoiceMessage')}
            onPress={() => void voiceNote.send()}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <SendIcon width={42} height={42} />
          </Pressable>
          {/* A second press on the microphone would send what nobody has said. */}
          <EarlyPressShield />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: spacing.s2 },
  limit: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.s1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  pill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    height: 42,
    paddingHorizontal: spacing.s4,
    borderRadius: radius.full,
  },
  // On a narrow phone the last bars have no room.
  waveform: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 2, height: 24, overflow: 'hidden' },
  dot: { width: 3, height: 3, borderRadius: radius.full },
  wave: { width: 2.5, borderRadius: radius.full },
  pressed: { opacity: 0.7 },
});
