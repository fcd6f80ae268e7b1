import { useLocalSearchParams, useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { Button } from '#/design/components/Button';
import { Loader } from '#/design/components/Loader';
import { ScreenStatusBar } from '#/design/components/ScreenStatusBar';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { CloseVideoButton } from './CloseVideoButton';
import { getOpenRequest, VIDEO_PLAY_SOURCE } from './openVideoScreen';
import { useVideoStage, type VideoStage } from './useVideoStage';
import { VideoPlayerContent } from './VideoPlayerContent';

/** One video on the whole screen. */
export function VideoPlayerScreen() {
  const { videoId, id } = useLocalSearchParams();
  const wantedId = getRouteParam(videoId) ?? getRouteParam(id) ?? '';
  return (
    <>
      <ScreenStatusBar hidden />
      <RequestedVideo key={wantedId} videoId={wantedId} />
    </>
  );
}

function RequestedVideo({ videoId }: { videoId: string }) {
  const { user } = useSession();
  // A link or a reload knows only the id.
  const [request] = useState(
    () =>
      getOpenRequest(videoId) ?? {
        source: VIDEO_PLAY_SOURCE.FEED,
        profileId: user?.profileId ?? '',
        videoId,
      },
  );
  const stage = useVideoStage(request);
  return stage && <Stage stage={stage} />;
}

function Stage({ stage }: { stage: VideoStage }) {
  const t = useTranslation('Feed');
  const { status, current } = useStore(stage.queue.videos);

  if (status === 'missing') return <Message text={t('videoPlayer.notFound')} />;
  if (status === 'failed') return <Message text={t('videoPlayer.loadError')} retry={stage.queue.retry} />;
  if (current)
    return (
      <VideoPlayerContent video={current} isSkipping={status === 'skipping'} controls={stage.controls} />
    );
  return (
    <Message>
      <Loader />
    </Message>
  );
}

interface MessageProps {
  text?: string;
  retry?: () => void;
  children?: React.ReactNode;
}

/** In place of a video. There is always a way out. */
function Message({ text, retry, children }: MessageProps) {
  const t = useTranslation('Feed');
  const router = useRouter();
  const { top } = useSafeAreaInsets();
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.message, { backgroundColor: colors.background }]}>
      {text && <Announcement align="center">{text}</Announcement>}
      {retry && <Button title={t('loadError.retry')} variant="outline" onPress={retry} />}
      {children}
      <CloseVideoButton
        onPress={() => navigateBackOrReplace(router, ROUTES.FEED)}
        style={[styles.close, { top: Math.max(top, spacing.s6) }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.s4, padding: spacing.s6 },
  close: { position: 'absolute', left: spacing.s4 },
});
