import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AppRefreshControl } from '#/design/components/AppRefreshControl';
import { Button } from '#/design/components/Button';
import { useTheme } from '#/design/theme/ThemeProvider';
import type { FeedPost, FeedTab } from '#/features/catalogue/feedPosts/records';
import type { FeedCardActions } from '../cardActions';
import type { Feed } from '../queries';
import type { useScrollRestoration } from '../scrollOffsets';
import { CardList } from './CardList';
import { FeedEmptyState } from './FeedEmptyState';

interface FeedListProps {
  tab: FeedTab;
  feed: Feed;
  scroll: ReturnType<typeof useScrollRestoration>;
  actions: FeedCardActions;
  /** Covered by the tab bar and the player. */
  bottomInset: number;
  onExplorePress: () => void;
}

export function FeedList({ tab, feed, scroll, actions, bottomInset, onExplorePress }: FeedListProps) {
  const { savedOffset, isAtTop, handleScroll } = scroll;
  const { posts, refreshing, handleRefresh } = feed;
  const isEmpty = posts.length === 0;
  const list = useRef<FlashListRef<FeedPost>>(null);

  const pull = async () => {
    const error = await handleRefresh();
    // An empty list says it itself.
    if (error && !isEmpty) showFailure(error);
  };

  return (
    <CardList
      list={list}
      posts={posts}
      actions={actions}
      // The two lists share posts. The place is kept when the other one is chosen, not the post.
      keyExtractor={(post) => `${tab} ${post.id}`}
      // New posts push nobody away from what they read, and are seen at once by those who wait at the top.
      maintainVisibleContentPosition={{ disabled: isAtTop }}
      onLoad={() => {
        if (savedOffset > 0) list.current?.scrollToOffset({ offset: savedOffset, animated: false });
      }}
      ListEmptyComponent={
        <FeedEmptyState
          isError={feed.isError}
          bottomInset={bottomInset}
          onExplorePress={onExplorePress}
          onRetry={handleRefresh}
        />
      }
      ListFooterComponent={isEmpty ? null : <Footer feed={feed} />}
      bottomInset={bottomInset}
      refreshControl={<AppRefreshControl refreshing={refreshing} onRefresh={pull} />}
      onEndReached={feed.fetchNextPage}
      // In screens: the next page is there before anybody reaches the end.
      onEndReachedThreshold={2}
      onScroll={handleScroll}
    />
  );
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
  footer: { minHeight: 56, alignItems: 'center' },
});
