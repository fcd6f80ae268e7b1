import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { POST_TYPE } from '#/core/constants/postTypes';
import { useIsInFront } from '#/core/navigation/inFront';
import { spacing } from '#/design/tokens';
import type { FeedPost } from '#/features/catalogue/feedPosts/records';
import { ActiveCardContext, useActiveCard } from '../activeCard';
import type { FeedCardActions } from '../cardActions';
import { FeedPostItem } from './FeedPostItem';

interface CardListProps
  extends Omit<FlashListProps<FeedPost>, 'data' | 'renderItem' | 'getItemType' | 'contentContainerStyle'> {
  list: RefObject<FlashListRef<FeedPost> | null>;
  posts: readonly FeedPost[];
  actions: FeedCardActions;
  /** Covered by the tab bar and the player. */
  bottomInset: number;
}

/** Posts as cards, one below the other. One of those in view plays. */
export function CardList({ list, posts, actions, bottomInset, ...rest }: CardListProps) {
  const { activeCard, viewability } = useActiveCard(useIsInFront());

  // The list tells when other rows come into view, not when the same rows hold other posts. It is asked once it has
  // taken in the new posts: before, it looks for rows that a shorter list no longer has, and throws.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it asks the list for what it now shows
  useEffect(() => {
    const timer = setTimeout(() => list.current?.recomputeViewableItems());
    return () => clearTimeout(timer);
  }, [posts]);

  return (
    <ActiveCardContext value={activeCard}>
      <FlashList
        {...viewability}
        ref={list}
        data={posts}
        getItemType={kindOfCard}
        renderItem={({ item }) => <FeedPostItem post={item} actions={actions} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={
          posts.length === 0 ? styles.empty : [styles.cards, { paddingBottom: bottomInset }]
        }
        {...rest}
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

const styles = StyleSheet.create({
  cards: { paddingHorizontal: spacing.s4, paddingTop: spacing.s4 },
  empty: { flexGrow: 1 },
});
