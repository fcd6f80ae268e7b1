import { useSegments } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useHasBottomNav } from '#/core/navigation/bottomNav';
import { shouldHideMiniPlayer } from '#/core/navigation/segments';
import { useIsPlayerCovered } from '#/design/playerCover';
import { AROUND_BAR, getMiniPlayerOffset, useShowMiniPlayerBar } from '#/design/roomAtFoot';
import { spacing } from '#/design/tokens';
import { SubscribePrompt } from '#/features/payments/subscriptions/components/SubscribePrompt';
import { outOfReach } from '#/platform/outOfReach';
import { onHeadphonesGone } from '#/platform/phoneSound';
import { notifyPlaybackStarted } from './audioFocus';
import { MiniPlayer } from './components/MiniPlayer';
import { MusicPlayerSheet } from './components/MusicPlayerSheet';
import { useMiniPlayer } from './useMiniPlayer';

/**
 * The bar with the current song, above whatever screen is open, and the full player that it opens. Whatever list a song
 * was pressed in may not know yet that it is for subscribers only: so the question lies here, too.
 */
export function GlobalMiniPlayer() {
  const currentSong = useMiniPlayer((player) => player.currentSong);
  const lockedArtist = useMiniPlayer((player) => player.lockedArtist);
  const closeLock = useMiniPlayer((player) => player.closeLock);
  const isHidden = shouldHideMiniPlayer(useSegments());
  const isCovered = useIsPlayerCovered();
  const hasBottomNav = useHasBottomNav();
  const { bottom } = useSafeAreaInsets();
  useEffect(() => onHeadphonesGone(() => notifyPlaybackStarted('unplugged')), []);
  useShowMiniPlayerBar(currentSong !== null && !isHidden);
  const prompt = <SubscribePrompt artist={lockedArtist} onClose={closeLock} />;
  if (!currentSong || isHidden) return prompt;

  return (
    <>
      {prompt}
      <View
        collapsable={false}
        style={[
          styles.around,
          { bottom: getMiniPlayerOffset(bottom, hasBottomNav) },
          isCovered && styles.covered,
        ]}
      >
        <MiniPlayer song={currentSong} />
      </View>
      <MusicPlayerSheet song={currentSong} />
    </>
  );
}

const styles = StyleSheet.create({
  // Who just misses the bar presses nothing: not what lies below it.
  around: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 19,
    paddingHorizontal: spacing.s4,
    paddingVertical: AROUND_BAR,
  },
  // It stays mounted, in the middle of whatever it is doing.
  covered: { opacity: 0, ...outOfReach },
});
