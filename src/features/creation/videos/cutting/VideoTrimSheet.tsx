import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { messageOf } from '#/core/api/messageOf';
import { formatPlaybackClock } from '#/core/playback/playbackPosition';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { Button } from '#/design/components/Button';
import { Text } from '#/design/components/Text';
import { Window } from '#/design/components/Window';
import { PauseIcon } from '#/design/icons/PauseIcon';
import { PlayFilledIcon } from '#/design/icons/PlayFilledIcon';
import { useRepeatedPressGuard } from '#/design/repeatedPress';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';
import type { PickedFile } from '#/platform/photoPicker';
import { cutVideo } from '#/platform/videoCutter';
import { VideoSurface } from '#/platform/videoPlayer';
import { extractHighResVideoFrame } from '../extractHighResVideoFrame';
import { useLocalVideo } from '../useLocalVideo';
import { getCut } from './clipRange';
import { TrimTrack } from './TrimTrack';
import { useClipPreview } from './useClipPreview';

/** Of the kept part: a video's very first picture is often black. */
const THUMBNAIL_AT = 0.1;

export interface TrimmedVideo {
  video: { uri: string; mimeType: string };
  /** A picture from the kept part; null when there is none to be had. */
  thumbnailUri: string | null;
}

interface VideoTrimSheetProps {
  /** Null while the phone is still getting it. Another one needs a sheet of its own. */
  source: PickedFile | null;
  visible: boolean;
  onCancel: () => void;
  onConfirm: (trimmed: TrimmedVideo) => void;
}

/** Where a chosen video gets its start and its end. */
export function VideoTrimSheet({ source, visible, onCancel, onConfirm }: VideoTrimSheetProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newVideo');
  const { colors } = useTheme().theme;
  const insets = useSafeAreaInsets();
  const local = useLocalVideo(source?.uri);
  // Without a copy, the file itself may still do.
  const uri = local.isError ? source?.uri : local.data;
  const preview = useClipPreview(visible ? uri : undefined, (source?.duration ?? 0) / 1000);
  const { range, duration } = preview;
  const [cutting, setCutting] = useState<{ progress: number } | null>(null);
  const [hasFailed, setHasFailed] = useState(false);

  const confirm = async () => {
    if (!uri || cutting) return;
    preview.pause();
    setHasFailed(false);
    setCutting({ progress: 0 });
    try {
      const cut = getCut(range, duration);
      const onProgress = (progress: number) => setCutting({ progress });
      const video = cut
        ? await cutVideo({ uri, ...cut, onProgress })
        : { uri, mimeType: source?.mimeType ?? '' };
      const moment = (range.start + (range.end - range.start) * THUMBNAIL_AT) * duration;
      onConfirm({ video, thumbnailUri: await extractHighResVideoFrame(uri, moment) });
    } catch (error) {
      console.error('A video could not be cut', messageOf(error));
      setHasFailed(true);
    }
    setCutting(null);
  };

  const problem = hasFailed ? t('trim.cutError') : local.isError ? t('trim.prepareError') : null;
  return (
    <Window
      animationType="slide"
      visible={visible}
      onRequestClose={() => !cutting && onCancel()}
      accessibilityLabel={t('trim.title')}
    >
      <View
        style={[
          styles.sheet,
          {
            backgroundColor: colors.background,
            paddingTop: insets.top,
            paddingBottom: Math.max(insets.bottom, spacing.s4),
          },
        ]}
      >
        <View style={[styles.header, { borderBottomColor: colors.line }]}>
          <Pressable
            accessibilityRole="button"
            disabled={cutting !== null}
            hitSlop={spacing.s2}
            onPress={onCancel}
            style={[styles.side, cutting && styles.disabled]}
          >
            <Text>{t('trim.cancel')}</Text>
          </Pressable>
          <Text variant="h5" align="center" accessibilityRole="header" style={styles.fill}>
            {t('trim.title')}
          </Text>
          <View style={styles.side} />
        </View>
        <Preview preview={preview} isPreparing={!uri} />
        <View style={styles.controls}>
          <View style={styles.times}>
            <Text variant="p2SemiBold">
              {`${t('trim.start')}: ${formatPlaybackClock(range.start * duration)}`}
            </Text>
            <Text variant="p2SemiBold">
              {`${t('trim.end')}: ${formatPlaybackClock(range.end * duration)}`}
            </Text>
          </View>
          <TrimTrack
            range={range}
            duration={duration}
            isLocked={cutting !== null}
            onGrab={preview.pause}
            onChange={(changed, handle) => {
              setHasFailed(false);
              preview.changeRange(changed, handle);
            }}
          />
          <Text variant="p2" align="center" color={colors.textSecondary}>
            {t('trim.hint')}
          </Text>
          {problem && (
            <Announcement variant="p2" align="center" color={colors.error}>
              {problem}
            </Announcement>
          )}
        </View>
        <View style={styles.footer}>
          {cutting && (
            <Text variant="p2" align="center" color={colors.textSecondary}>
              {t('trim.cutting', { progress: Math.round(cutting.progress * 100) })}
            </Text>
          )}
          <Button
            size="lg"
            title={t('trim.confirm')}
            loading={!uri || cutting !== null}
            onPress={() => void confirm()}
          />
        </View>
      </View>
    </Window>
  );
}

interface PreviewProps {
  preview: ReturnType<typeof useClipPreview>;
  isPreparing: boolean;
}

function Preview({ preview, isPreparing }: PreviewProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newVideo');
  const acceptPress = useRepeatedPressGuard();
  const Icon = preview.isPlaying ? PauseIcon : PlayFilledIcon;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('trim.playPreview')}
      disabled={isPreparing}
      onPress={() => acceptPress() && preview.toggle()}
      style={styles.preview}
    >
      {preview.player && <VideoSurface player={preview.player} contentFit="contain" />}
      {isPreparing ? (
        <ActivityIndicator color={palette.white100} />
      ) : (
        <View style={styles.play}>
          <Icon width={24} height={24} color={palette.white100} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: 52,
    paddingHorizontal: spacing.s4,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  side: { minWidth: 72 },
  fill: { flex: 1 },
  disabled: { opacity: 0.5 },
  preview: {
    flexShrink: 1,
    width: '100%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.black900,
  },
  play: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: palette.blackAlpha50,
  },
  controls: { flexGrow: 1, gap: spacing.s3, padding: spacing.s4 },
  times: { flexDirection: 'row', justifyContent: 'space-between' },
  footer: { gap: spacing.s2, paddingHorizontal: spacing.s4 },
});
