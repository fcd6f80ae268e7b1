import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { PauseIcon } from '#/design/icons/PauseIcon';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { fontFamily, radius, spacing } from '#/design/tokens';
import { DEFAULT_AUDIO_BUBBLE_WAVEFORM } from '#/features/media/recording/voiceWaveforms';
import { useSound } from '#/features/playback/useSound';
import type { ChatMedia } from '../records';
import { formatAudioDuration, playedShare } from './audioDuration';

interface AudioBubbleProps {
  media: ChatMedia;
  color: string;
}

/** A voice message. Its waveform fills as it plays. */
export function AudioBubble({ media: { url, duration, waveform }, color }: AudioBubbleProps) {
  const t = useTranslation('Chats.thread.accessibility');
  const clip = useSound(url, { kind: 'message' });
  const bars = waveform?.length ? waveform : DEFAULT_AUDIO_BUBBLE_WAVEFORM;
  const played = playedShare(clip.position, clip.duration, duration);
  const Icon = clip.isPlaying ? PauseIcon : PlayIcon;

  return (
    <View style={styles.row}>
      <IconButton
        label={t(clip.isPlaying ? 'pauseVoiceMessage' : 'playVoiceMessage')}
        circle={26}
        takesQuickPresses
        onPress={clip.toggle}
      >
        <Icon width={14} height={16} color={color} />
      </IconButton>
      <View style={styles.waveform}>
        {bars.map((height, index) => {
          const isLit = !clip.isPlaying || (played > 0 && index / bars.length <= played);
          return (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a recording doesn't change
              key={index}
              style={[styles.wave, { height, backgroundColor: color, opacity: isLit ? 1 : 0.45 }]}
            />
          );
        })}
      </View>
      <Text variant="p2" color={color} align="right" style={styles.duration}>
        {formatAudioDuration(duration)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, minWidth: 200 },
  waveform: { flexDirection: 'row', alignItems: 'center', gap: 1.5, height: 32 },
  wave: { width: 2.5, borderRadius: radius.full },
  duration: { minWidth: 32, fontFamily: fontFamily.medium },
});
