/*
 * Lays out cards in a horizontal list for the sections of the page. Items are keyed by id, so an
 * id may occur only once in a rail.
 */
import type { ReactElement } from 'react';
import { FlatList, type FlatListProps, StyleSheet } from 'react-native';
import { spacing } from '#/design/tokens';

/**
 * Of the list's own props, just these three can be handed through.
 */
interface RailProps<Item>
  extends Pick<FlatListProps<Item>, 'extraData' | 'onViewableItemsChanged' | 'viewabilityConfig'> {
  items: readonly Item[];
  renderItem: (item: Item) => ReactElement;
}

/** Cards side by side. The first one stands in line with the page. */
export function Rail<Item extends { id: string }>({ items, renderItem, ...list }: RailProps<Item>) {
  // The spread stands first, so the settings after it win.
  return (
    <FlatList
      {...list}
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      initialNumToRender={4}
      data={items}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => renderItem(item)}
      contentContainerStyle={styles.cards}
    />
  );
}

const styles = StyleSheet.create({ cards: { gap: spacing.s3, paddingHorizontal: spacing.s4 } });
