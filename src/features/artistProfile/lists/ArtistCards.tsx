/*
 * Lays out a screen of feed cards under a title and a back button, for callers that bring the
 * posts and their load state. One `sheets` object links the cards to the bottom sheets: the card
 * actions receive it, and `FeedSheets` shows what it holds. Pulling down runs the caller's
 * `onRefresh`.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useRouter } from 'expo-router';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { AppRefreshControl } from '#/design/components/AppRefreshControl';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import type { FeedPost } from '#/features/catalogue/feedPosts/records';
import { ContentSheets } from '#/features/creation/ContentSheets';
import { useFeedCardActions } from '#/features/feed/cardActions';
import { CardList } from '#/features/feed/components/CardList';
import { FeedSheets } from '#/features/reactions/postMenu/FeedSheets';
import { useFeedBottomSheet } from '#/features/reactions/postMenu/useFeedBottomSheet';
import { ScreenWithTabBar } from '#/features/tabs/ScreenWithTabBar';
import { ListPending } from '../components/ListPending';
import type { LoadState } from '../loadState';

interface ArtistCardsProps {
  title: string;
  /**
   * While this is empty, `state` decides what stands in the list's place; once there are cards,
   * `state` no longer shows.
   */
  posts: readonly FeedPost[];
  /** Of the list, for as long as it has no cards. */
  state: LoadState;
  onRefresh: () => Promise<unknown>;
  /**
   * Passed on to `FeedSheets`; a caller can use it to leave a screen that has run out of cards.
   */
  onDeleted?: () => void;
  isOwnProfile: boolean;
}

/** A screen of one artist's things as feed cards. Their artist changes them here. */
export function ArtistCards({ title, posts, state, onRefresh, onDeleted, isOwnProfile }: ArtistCardsProps) {
  const router = useRouter();
  const { colors } = useTheme().theme;
  // Keeps the last card clear of the tab bar, with some space to spare.
  const bottomInset = useRoomAtFoot('tabBar') + spacing.s6;
  // Must be the same object for the actions and for `FeedSheets` below; with two, what a card
  // opens would not be what is drawn.
  const sheets = useFeedBottomSheet();
  const actions = useFeedCardActions('feed', sheets);
  const list = useRef<FlashListRef<FeedPost>>(null);

  return (
    <ScreenWithTabBar>
      <View style={[styles.screen, { backgroundColor: colors.background }]}>
        <ScreenHeader title={title} onBack={() => navigateBackOrReplace(router, ROUTES.FEED)} />
        <CardList
          list={list}
          posts={posts}
          actions={actions}
          bottomInset={bottomInset}
          keyExtractor={({ id }) => id}
          ListEmptyComponent={<ListPending state={state} />}
          refreshControl={<AppRefreshControl onRefresh={onRefresh} />}
        />
        <FeedSheets sheets={sheets} onDeleted={onDeleted} />
        {isOwnProfile && <ContentSheets creating={null} onClose={() => {}} />}
      </View>
    </ScreenWithTabBar>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
