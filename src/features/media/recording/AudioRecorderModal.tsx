/*
 * Shows a full-screen sound recorder with one large button that starts a recording, ends it and
 * then plays it. The content is mounted only while the window is visible, so its state lasts for
 * one opening. Phase, elapsed time, waveform and player come from `useAudioRecorder`, and the
 * screen derives the line's place, the clocks and the button's look from them. The result leaves
 * through `onConfirm` once there is a uri; hiding the window is left to the parent through
 * `visible`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { formatPlaybackClock } from '#/core/playback/playbackPosition';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { Window } from '#/design/components/Window';
import { MicrophoneFilledIcon } from '#/design/icons/MicrophoneFilledIcon';
import { PauseIcon } from '#/design/icons/PauseIcon';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, palette, radius, spacing } from '#/design/tokens';
import type { UploadAsset } from '../uploads/records';
import { IDLE_WAVEFORM_AMPLITUDES, previewPlayheadRatio } from './amplitudes';
import { AUDIO_RECORDER_FILE_EXTENSION } from './recorderRules';
import { useAudioRecorder } from './useAudioRecorder';
import { Waveform } from './Waveform';

interface AudioRecorderModalProps extends AudioRecorderScreenProps {
  visible: boolean;
}

interface AudioRecorderScreenProps {
  /** Whatever was recorded is gone. */
  onCancel: () => void;
  /**
   * Gets the file without its `fileSize`. It is called from the Done button, which stays disabled
   * until there is a uri.
   */
  onConfirm: (recorded: UploadAsset) => void;
  /** Told when it starts to record or to play. */
  onSound: () => void;
}

/** Records up to a minute of sound, on the whole screen. It starts anew at each opening. */
export function AudioRecorderModal({ visible, ...screen }: AudioRecorderModalProps) {
  const t = useTranslation('Feed.artistProfile.competitionDetails');
  // Taking the content away when hidden runs the clean-up of its hooks, which releases the
  // recorder and the player. Content that stayed mounted would show the old take at the next
  // opening.
  return (
    <Window
      animationType="slide"
      visible={visible}
      onRequestClose={screen.onCancel}
      accessibilityLabel={t('recordAudio')}
    >
      {visible && <AudioRecorderScreen {...screen} />}
    </Window>
  );
}

function AudioRecorderScreen({ onCancel, onConfirm, onSound }: AudioRecorderScreenProps) {
  const t = useTranslation('Feed.artistProfile.competitionDetails');
  const { colors } = useTheme().theme;
  const { top, bottom } = useSafeAreaInsets();
  // `pressMain` acts by phase: it starts from idle, ends a recording, and in preview toggles the
  // playback. `uri` stays null until the recorder has stopped, a little after the phase has turned
  // to preview.
  const { phase, elapsedMs, waveform, uri, playback, pressMain } = useAudioRecorder(onSound);
  const isIdle = phase === 'idle';

  // The player counts in seconds, the recorder and the waveform in milliseconds.
  const positionMs = playback.position * 1000;
  // The player's duration is 0 until it has told one. Then the measured length stands in: `0 *
  // 1000 || 5400` gives 5400.
  const durationMs = playback.duration * 1000 || elapsedMs;
  // Ratios are taken of the one-minute limit, not of the recording's own length, because the bars
  // span the whole minute. After 15,000 ms of recording the line stands at 0.25; at 0 ms the ratio
  // is null and no line is drawn.
  const playhead = {
    idle: 0.5,
    recording: previewPlayheadRatio({ isPlaying: true, positionMs: elapsedMs, durationMs: elapsedMs }),
    preview: previewPlayheadRatio({ isPlaying: playback.isPlaying, positionMs, durationMs }),
  }[phase];
  // A press while recording ends the take. From preview the button only plays and pauses, so
  // another take needs a new opening.
  const main = {
    idle: { Icon: MicrophoneFilledIcon, label: t('recorderStart') },
    recording: { Icon: PauseIcon, label: t('recorderPause') },
    preview: playback.isPlaying
      ? { Icon: PauseIcon, label: t('recorderPausePlayback') }
      : { Icon: PlayIcon, label: t('recorderPlay') },
  }[phase];
  const isPreview = phase === 'preview';

  const confirm = () => {
    // The preview phase begins while the recorder is still stopping, so the phase alone doesn't
    // prove that there is a file.
    if (!uri) return;
    // This lets the player go, so the sound doesn't run on while the parent deals with the file.
    playback.pause();
    // An m4a file is audio in an MP4 container, hence this type beside that extension.
    onConfirm({
      uri,
      filename: `recording-${Date.now()}.${AUDIO_RECORDER_FILE_EXTENSION}`,
      mimeType: 'audio/mp4',
    });
  };

  return (
    <View
      style={[
        styles.screen,
        {
          backgroundColor: colors.background,
          paddingTop: top + spacing.s2,
          paddingBottom: bottom + spacing.s7,
        },
      ]}
    >
      <View style={styles.header}>
        <HeaderButton title={t('recorderCancel')} onPress={onCancel} />
        <Text variant="pSemiBold" role="heading">
          {t('recorderTitle')}
        </Text>
        <HeaderButton title={t('recorderDone')} disabled={!uri} onPress={confirm} />
      </View>
      <View style={styles.middle}>
        <Waveform
          amplitudes={isIdle ? IDLE_WAVEFORM_AMPLITUDES : waveform}
          dimmed={isIdle}
          playheadRatio={playhead}
        />
        <View style={styles.clocks}>
          {!isIdle && (
            <>
              <Clock ms={isPreview ? positionMs : 0} />
              <Clock ms={isPreview ? durationMs : elapsedMs} />
            </>
          )}
        </View>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={main.label}
        onPress={pressMain}
        style={({ pressed }) => [
          styles.main,
          { backgroundColor: isPreview ? colors.control : palette.red100 },
          pressed && { opacity: PRESSED_OPACITY },
        ]}
      >
        <main.Icon width={28} height={28} color={isPreview ? colors.textPrimary : palette.white100} />
      </Pressable>
    </View>
  );
}

interface HeaderButtonProps {
  title: string;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * `disabled` both blocks the press and fades the title. When it is false the style is `false` too,
 * which React Native ignores.
 */
function HeaderButton({ title, disabled = false, onPress }: HeaderButtonProps) {
  return (
    <Pressable accessibilityRole="button" disabled={disabled} hitSlop={spacing.s3} onPress={onPress}>
      <Text variant="button" style={disabled && styles.disabled}>
        {title}
      </Text>
    </Pressable>
  );
}

/**
 * Takes milliseconds and hands on seconds. Digits of equal width keep the text from shifting as
 * the time runs.
 */
function Clock({ ms }: { ms: number }) {
  const { colors } = useTheme().theme;
  return (
    <Text variant="p2" color={colors.textSecondary} style={styles.clock}>
      {formatPlaybackClock(ms / 1000)}
    </Text>
  );
}

/**
 * Has to stand before the styles, which read it as soon as the module loads.
 */
const RECORD_CONTROL_SIZE = 72;

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: spacing.s4 },
  header: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  disabled: { opacity: 0.35 },
  middle: { flex: 1, justifyContent: 'center', gap: spacing.s3 },
  clocks: { minHeight: 20, flexDirection: 'row', justifyContent: 'space-between' },
  clock: { fontVariant: ['tabular-nums'] },
  main: {
    width: RECORD_CONTROL_SIZE,
    height: RECORD_CONTROL_SIZE,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
