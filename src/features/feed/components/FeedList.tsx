import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useIsFocused } from 'expo-router';
import { useEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { POST_TYPE } from '#/core/constants/postTypes';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { useBottomNav } from '#/core/navigation/bottomNav';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AppRefreshControl } from '#/design/components/AppRefreshControl';
import { Button } from '#/design/components/Button';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import type { FeedPost, FeedTab } from '#/features/catalogue/feedPosts/records';
import { ActiveCardContext, useActiveCard } from '../activeCard';
import type { FeedCardActions } from '../cardActions';
import type { Feed } from '../queries';
import { useScrollRestoration } from '../scrollOffsets';
import { FeedEmptyState } from './FeedEmptyState';
import { FeedPostItem } from './FeedPostItem';

interface FeedListProps {
  tab: FeedTab;
  feed: Feed;
  actions: FeedCardActions;
  /** Covered by the tab bar and the player. */
  bottomInset: number;
  onExplorePress: () => void;
}

export function FeedList({ tab, feed, actions, bottomInset, onExplorePress }: FeedListProps) {
  const { savedOffset, isAtTop, handleScroll } = useScrollRestoration('feed-tab');
  const { posts, refreshing, handleRefresh } = feed;
  const isEmpty = posts.length === 0;
  const list = useRef<FlashListRef<FeedPost>>(null);
  const isTabShown = useBottomNav().activeTab === BOTTOM_TABS.FEED;
  const { activeCard, viewability } = useActiveCard(useIsFocused() && isTabShown);

  // The list tells when other rows come into view, not when the same rows hold other posts.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it asks the list for what it now shows
  useEffect(() => list.current?.recomputeViewableItems(), [posts]);

  return (
    <ActiveCardContext value={activeCard}>
      <FlashList
        {...viewability}
        ref={list}
        data={posts}
        // The two lists share posts. The place is kept when the other one is chosen, not the post.
        keyExtractor={(post) => `${tab} ${post.id}`}
        // New posts push nobody away from what they read, and are seen at once by those who wait at the top.
        maintainVisibleContentPosition={{ disabled: isAtTop }}
        onLoad={() => {
          if (savedOffset > 0) list.current?.scrollToOffset({ offset: savedOffset, animated: false });
        }}
        getItemType={kindOfCard}
        renderItem={({ item }) => <FeedPostItem post={item} actions={actions} />}
        ListEmptyComponent={
          <FeedEmptyState
            isError={feed.isError}
            bottomInset={bottomInset}
            onExplorePress={onExplorePress}
            onRetry={handleRefresh}
          />
        }
        ListFooterComponent={isEmpty ? null : <Footer feed={feed} />}
        contentContainerStyle={isEmpty ? styles.empty : [styles.cards, { paddingBottom: bottomInset }]}
        showsVerticalScrollIndicator={false}
        refreshControl={<AppRefreshControl refreshing={refreshing} onRefresh={handleRefresh} />}
        onEndReached={feed.fetchNextPage}
        // In screens: the next page is there before anybody reaches the end.
        onEndReachedThreshold={2}
        onScroll={handleScroll}
      />
    </ActiveCardContext>
  );
}

/** Cards that are built alike take over each other's views. */
function kindOfCard(post: FeedPost): string {
  // A post has none, one or several.
  const pictures = post.postType === POST_TYPE.POST ? Math.min(post.images?.length ?? 0, 2) : 1;
  return [post.postType, pictures, post.isExclusive || post.isPremiumLocked].join();
}

function Footer({ feed }: { feed: Feed }) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  return (
    <View style={styles.footer}>
      {feed.isFetchingNextPage ? (
        <ActivityIndicator size="small" color={colors.textPrimary} />
      ) : (
        feed.isNextPageError && (
          <Button title={t('loadError.retry')} variant="outline" size="sm" onPress={feed.fetchNextPage} />
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { paddingHorizontal: spacing.s4, paddingTop: spacing.s4 },
  empty: { flexGrow: 1 },
  footer: { minHeight: 56, alignItems: 'center' },
});
