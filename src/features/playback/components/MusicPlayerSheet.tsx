import { useNavigationContainerRef } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { OnScreen } from '#/core/navigation/inFront';
import { useSession } from '#/core/session/sessionStore';
import { ScreenStatusBar } from '#/design/components/ScreenStatusBar';
import { Window } from '#/design/components/Window';
import { FixedAppearance } from '#/design/theme/ThemeProvider';
import { palette } from '#/design/tokens';
import { CommentsBottomSheet } from '#/features/reactions/comments/CommentsBottomSheet';
import type { CommentedContent } from '#/features/reactions/comments/records';
import type { OpenScreen } from '../player/fullPlayer';
import { currentPlaylistItem } from '../player/playWindow';
import type { PlayerSong, PlaylistItem } from '../player/records';
import { useMiniPlayer } from '../useMiniPlayer';
import { MusicPlayer } from './MusicPlayer';
import { OwnSongMenu } from './OwnSongMenu';
import { useMusicPlayerSheetSwipe } from './useMusicPlayerSheetSwipe';

/** The full player in a window of its own, over the whole app. Like all windows, it stays with its screen. */
export function MusicPlayerSheet({ song }: { song: PlayerSong }) {
  const { isFullPlayerOpen, fullPlayerWaitsOver, fullPlayerOpenings, closeFullPlayer } = useMiniPlayer();
  useStayWithScreen();
  return (
    <OnScreen when={fullPlayerWaitsOver === null}>
      <FixedAppearance isDark>
        <Window
          key={fullPlayerOpenings}
          transparent
          visible={isFullPlayerOpen || fullPlayerWaitsOver !== null}
          onRequestClose={closeFullPlayer}
          footHeight={ACTION_BAR_HEIGHT}
          accessibilityLabel="Music player"
        >
          <ScreenStatusBar />
          <Panel song={song} />
        </Window>
      </FixedAppearance>
    </OnScreen>
  );
}

/** A page that a comment or an alert opens would lie below the player: that waits until one is back. */
function useStayWithScreen(): void {
  const { isFullPlayerOpen, fullPlayerWaitsOver, closeFullPlayer, coverFullPlayer, uncoverFullPlayer } =
    useMiniPlayer();
  const navigation = useNavigationContainerRef();
  useEffect(() => {
    // Another page of the same kind is another screen.
    const getScreen = (): OpenScreen | undefined => navigation.getCurrentRoute();
    const openedOver = isFullPlayerOpen ? getScreen() : fullPlayerWaitsOver;
    return navigation.addListener('state', () => {
      const screen = getScreen();
      if (!openedOver || !screen) return;
      if (screen.key !== openedOver.key) {
        if (isFullPlayerOpen) coverFullPlayer(openedOver);
      } else if (screen.params !== openedOver.params) {
        // The screen itself shows something else now, such as another tab.
        closeFullPlayer();
      } else if (!isFullPlayerOpen) uncoverFullPlayer();
    });
  }, [
    navigation,
    isFullPlayerOpen,
    fullPlayerWaitsOver,
    closeFullPlayer,
    coverFullPlayer,
    uncoverFullPlayer,
  ]);
}

function Panel({ song }: { song: PlayerSong }) {
  const { playlist, closeFullPlayer } = useMiniPlayer();
  const { gesture, shifted } = useMusicPlayerSheetSwipe(closeFullPlayer);
  const item = currentPlaylistItem(playlist);
  const [commented, setCommented] = useState<CommentedContent | null>(null);
  const isWriting = useRef(false);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const isOwner = useIsOwnSong(item);

  // Another song has begun. Whoever is writing goes on doing so, under the song that it is about.
  const itemId = item?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it belongs to this very song
  useEffect(() => {
    if (!isWriting.current) setCommented(null);
    setIsMenuOpen(false);
  }, [itemId]);

  return (
    <View style={styles.backdrop}>
      <GestureDetector gesture={gesture}>
        <Animated.View style={[styles.panel, shifted]}>
          <MusicPlayer
            song={song}
            item={item}
            onClose={closeFullPlayer}
            onMenuPress={isOwner ? () => setIsMenuOpen(true) : undefined}
            onCommentsPress={setCommented}
          />
        </Animated.View>
      </GestureDetector>
      <CommentsBottomSheet
        content={commented}
        onClose={() => setCommented(null)}
        onWritingChange={(isNowWriting) => {
          isWriting.current = isNowWriting;
        }}
      />
      {/* Each song has a menu of its own: when the next one begins, nothing of this one can hit it. */}
      {item && isOwner && (
        <OwnSongMenu
          key={item.id}
          songId={item.id}
          isOpen={isMenuOpen}
          onClose={() => setIsMenuOpen(false)}
        />
      )}
    </View>
  );
}

/** While an album plays, its tracks are part of it: they are edited and deleted there. */
function useIsOwnSong(item: PlaylistItem | undefined): boolean {
  const profileId = useSession().user?.profileId;
  const isAlbum = useMiniPlayer(({ albumPlaybackId }) => albumPlaybackId !== null);
  return !isAlbum && Boolean(profileId) && item?.profileId === profileId;
}

/** With the room around it. */
const ACTION_BAR_HEIGHT = 84;

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: palette.black900, overflow: 'hidden' },
  panel: { flex: 1, backgroundColor: palette.black900 },
});
