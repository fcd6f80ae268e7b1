/*
 * Draws the controls for one voice note: discard, pause or play, the waveform with the length, and
 * send. What is known of the recording comes from the store in voiceNote.state, and the presses go
 * back to the same object as discard, stop and send. Playback is separate and comes from useSound
 * on the recorded uri. The phase ties the two together: while capturing, the middle button stops
 * the recording, and in any other phase it toggles the preview.
 */
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { formatPlaybackClock } from '#/core/playback/playbackPosition';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { EarlyPressShield } from '#/design/components/EarlyPressShield';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { InfoIcon } from '#/design/icons/InfoIcon';
import { PauseIcon } from '#/design/icons/PauseIcon';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { SendIcon } from '#/design/icons/SendIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke } from '#/design/tokens';
import {
  PILL_WAVEFORM_DOT,
  PILL_WAVEFORM_ITEMS,
  RECORDING_ACTIVE_DOTS,
} from '#/features/media/recording/voiceWaveforms';
import { useSound } from '#/features/playback/useSound';
import type { VoiceNote } from './voiceNote';

/** In place of the text field while a voice note is recorded and listened to. */
export function RecordingBar({ voiceNote }: { voiceNote: VoiceNote }) {
  const t = useTranslation('Chats.thread');
  const { colors } = useTheme().theme;
  // Read without a selector, so each change of the store's state draws the bar again, a new
  // durationMs among them.
  const { phase, uri, durationMs, isTimeLimitReached } = useStore(voiceNote.state);
  // Called in every phase, since a hook can't be left out of a render. It gets whatever uri the
  // store holds at that moment.
  const preview = useSound(uri, { kind: 'message' });
  const isCapturing = phase === 'capturing';
  // Chooses the icon and the label, but not what a press does: that hangs on isCapturing alone.
  // Capturing shows pause and stops the recording, a playing preview shows pause and toggles it,
  // and with neither the button shows play and toggles the preview.
  const isRunning = isCapturing || preview.isPlaying;
  const Icon = isRunning ? PauseIcon : PlayIcon;

  // The clock is the voice note's own length, not the preview's position, and is turned from
  // milliseconds into seconds first: 12500 becomes 12.5. In the waveform, an item equal to
  // PILL_WAVEFORM_DOT becomes a dot of fixed size, and any other item is itself the height of a
  // bar.
  return (
    <View style={styles.bar}>
      {isTimeLimitReached && (
        <View style={styles.limit}>
          <InfoIcon width={16} height={16} color={colors.textSecondary} />
          <Announcement variant="p2" color={colors.textSecondary}>
            {t('timeLimitReached')}
          </Announcement>
        </View>
      )}
      <View style={styles.row}>
        <IconButton
          Icon={DeleteIcon}
          label={t('accessibility.discardVoiceMessage')}
          size={20}
          look="round"
          circle={40}
          style={[styles.edge, { borderColor: colors.outline }]}
          onPress={voiceNote.discard}
        />
        <View style={[styles.pill, { backgroundColor: colors.inputBackground }]}>
          <IconButton
            label={t(isRunning ? 'accessibility.pauseVoiceMessage' : 'accessibility.playVoiceMessage')}
            size={16}
            takesQuickPresses
            onPress={isCapturing ? () => void voiceNote.stop() : preview.toggle}
          >
            <Icon width={14} height={16} color={colors.textPrimary} />
          </IconButton>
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
          <IconButton
            Icon={SendIcon}
            label={t('accessibility.sendVoiceMessage')}
            size={42}
            onPress={() => void voiceNote.send()}
          />
          {/* A second press on the microphone would send what nobody has said. */}
          <EarlyPressShield />
        </View>
      </View>
    </View>
  );
}

/**
 * The pill takes the width that the two outer buttons leave, and the waveform takes what the pill
 * has left beside its button and clock. A wave has no height here because each item brings its
 * own.
 */
const styles = StyleSheet.create({
  edge: { borderWidth: stroke.s2 },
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
});
