import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { palette } from '#/design/tokens';
import { createVideoPlayer, type VideoPlayer, VideoSurface } from '#/platform/videoPlayer';
import { type Hitch, playCardVideo } from './cardVideo';
import { PlaySign } from './PlaySign';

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
  const [hitch, setHitch] = useState<Hitch | null>(null);

  useEffect(() => {
    const made = createVideoPlayer();
    setPlayer(made);
    const stop = playCardVideo(made, { id: videoId, url, onHitch: setHitch });
    return () => {
      stop();
      made.release();
    };
  }, [videoId, url]);

  return (
    player && (
      <>
        <VideoSurface player={player} contentFit={contentFit} />
        {hitch && (
          <View style={styles.hitch}>
            {hitch === 'failed' ? <PlaySign /> : <ActivityIndicator size="large" color={palette.white100} />}
          </View>
        )}
      </>
    )
  );
}

const styles = StyleSheet.create({
  hitch: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
