import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { palette } from '#/design/tokens';
import { createVideoPlayer, type VideoPlayer, VideoSurface } from '#/platform/videoPlayer';
import { playCardVideo } from './cardVideo';

interface VideoInCardProps {
  videoId: string;
  url: string;
  contentFit?: 'cover' | 'contain';
}

/**
 * A video that plays by itself, over the cover that lies behind it. Only the active card of a list holds one: it has a
 * player of its own, and starts anew each time.
 */
export function VideoInCard({ videoId, url, contentFit = 'cover' }: VideoInCardProps) {
  const [player, setPlayer] = useState<VideoPlayer | null>(null);
  const [isWaiting, setIsWaiting] = useState(false);

  useEffect(() => {
    const made = createVideoPlayer();
    setPlayer(made);
    const stop = playCardVideo(made, { id: videoId, url, onWaiting: setIsWaiting });
    return () => {
      stop();
      made.release();
    };
  }, [videoId, url]);

  return (
    player && (
      <>
        <VideoSurface player={player} contentFit={contentFit} />
        {isWaiting && <ActivityIndicator size="large" color={palette.white100} style={styles.waiting} />}
      </>
    )
  );
}

const styles = StyleSheet.create({ waiting: { position: 'absolute', inset: 0, pointerEvents: 'none' } });
