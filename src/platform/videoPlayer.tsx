import {
  createVideoPlayer as createNativePlayer,
  type VideoPlayer as NativePlayer,
  VideoView,
} from 'expo-video';
import { StyleSheet } from 'react-native';

/** What the app uses of the phone's player. `replaceAsync` with null unloads it. Who makes one releases it. */
export type VideoPlayer = Pick<
  NativePlayer,
  | 'addListener'
  | 'bufferedPosition'
  | 'bufferOptions'
  | 'currentTime'
  | 'duration'
  | 'loop'
  | 'muted'
  | 'pause'
  | 'play'
  | 'playing'
  | 'release'
  | 'replaceAsync'
  | 'status'
  | 'timeUpdateEventInterval'
>;

export function createVideoPlayer(): VideoPlayer {
  const player = createNativePlayer(null);
  // By itself it would hold the screen awake from now on, also before it plays, and each clip that loops for ever.
  player.keepScreenOnWhilePlaying = false;
  player.addListener('playingChange', ({ isPlaying }) => {
    player.keepScreenOnWhilePlaying = isPlaying && !player.loop;
  });
  return player;
}

export interface VideoSurfaceProps {
  player: VideoPlayer;
  contentFit: 'contain' | 'cover';
  /** The platform's own. Left out, it takes no touches. */
  hasControls?: boolean;
}

/** A player's moving picture. It fills its parent, and shows what lies behind it until there is one. */
export function VideoSurface({ player, contentFit, hasControls = false }: VideoSurfaceProps) {
  return (
    <VideoView
      player={player as NativePlayer}
      contentFit={contentFit}
      nativeControls={hasControls}
      fullscreenOptions={{ enable: false }}
      surfaceType="textureView"
      style={[styles.surface, !hasControls && styles.untouched]}
    />
  );
}

const styles = StyleSheet.create({
  surface: { position: 'absolute', inset: 0 },
  untouched: { pointerEvents: 'none' },
});
