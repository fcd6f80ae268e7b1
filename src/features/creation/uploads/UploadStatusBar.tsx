import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsInFront } from '#/core/navigation/inFront';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useAnnouncement } from '#/design/components/Announcement';
import { Text } from '#/design/components/Text';
import { CheckMarkIcon } from '#/design/icons/CheckMarkIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, radius, spacing } from '#/design/tokens';
import { markTold, type UploadJob, useUploads } from './uploadJobs';
import { useUploadProgress } from './uploadQueue';

const SUCCESS_DISMISS_MS = 2200;
const ERROR_DISMISS_MS = 3200;

const BAR_HEIGHT = 58;
const CHECK_SIZE = 28;
const TRACK_HEIGHT = 3;

/** Tells of one thing after the other, in the order in which they were sent off. */
export function UploadStatusPill({ isCovered }: { isCovered: boolean }) {
  const job = useUploads(({ jobs }) => jobs.find(({ isTold }) => !isTold));
  const isSeen = useIsInFront() && !isCovered;
  const { id, phase } = job ?? {};

  useEffect(() => {
    // Good news can be missed. What has failed waits until somebody looks.
    if (id === undefined || phase === 'uploading' || (phase === 'error' && !isSeen)) return;
    const timer = setTimeout(() => markTold(id), phase === 'success' ? SUCCESS_DISMISS_MS : ERROR_DISMISS_MS);
    return () => clearTimeout(timer);
  }, [id, phase, isSeen]);

  return job && <UploadStatusBar {...job} />;
}

type UploadStatusBarProps = Pick<UploadJob, 'id' | 'itemType' | 'phase' | 'errorMessage'>;

function UploadStatusBar({ id, itemType, phase, errorMessage }: UploadStatusBarProps) {
  const t = useTranslation('Feed.artistOwnerProfile.uploadStatus');
  const { colors } = useTheme().theme;
  const { top } = useSafeAreaInsets();
  const { progress } = useUploadProgress();
  const name = { itemType: t(`types.${itemType}`) };
  const text = {
    uploading: t('uploading', name),
    success: t('uploaded', name),
    error: errorMessage || t('failed', name),
  }[phase];
  useAnnouncement(text, `${id} ${text}`);

  return (
    <View
      accessibilityLabel={text}
      role="status"
      style={[
        styles.bar,
        // Below the round buttons on the cover. The page's words pass beneath it and must not show through.
        { top: top + spacing.s10 + spacing.s2, backgroundColor: colors.background, borderColor: colors.line },
      ]}
    >
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.text}>
          {text}
        </Text>
        {phase === 'uploading' && (
          <View style={[styles.track, { backgroundColor: colors.line }]}>
            <View
              testID="upload-progress"
              style={[
                styles.track,
                { width: `${Math.round(progress * 100)}%`, backgroundColor: colors.textPrimary },
              ]}
            />
          </View>
        )}
      </View>
      {phase === 'success' && (
        <View style={[styles.check, { backgroundColor: colors.textPrimary }]}>
          <CheckMarkIcon width={CHECK_SIZE * 0.55} height={CHECK_SIZE * 0.55} color={colors.background} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: spacing.s4,
    right: spacing.s4,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: BAR_HEIGHT,
    paddingHorizontal: spacing.s5,
    paddingVertical: spacing.s2,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: radius.full,
    pointerEvents: 'none',
  },
  texts: { flex: 1, gap: spacing.s2 },
  text: { fontFamily: fontFamily.medium },
  track: { height: TRACK_HEIGHT, borderRadius: radius.full },
  check: {
    width: CHECK_SIZE,
    height: CHECK_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
