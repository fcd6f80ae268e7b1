/*
 * Draws a whole screen around one list: a header with a way back, an optional search row, then the
 * items. The outer component only chooses whether a tab bar goes around the inner one, which does
 * the drawing. While getQueryState answers 'coming', a loader stands in for the list; in the other
 * cases the list is mounted, and its empty slot tells of a failure or of nothing found. Items,
 * search text and query are all held by the caller.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { useRouter } from 'expo-router';
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { BottomTab } from '#/core/constants/tabs';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
import { AppRefreshControl } from '#/design/components/AppRefreshControl';
import { EarlyPressShield } from '#/design/components/EarlyPressShield';
import { Loader } from '#/design/components/Loader';
import { getQueryState, QueryState } from '#/design/components/QueryState';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { SearchInput } from '#/design/components/SearchInput';
import { Text } from '#/design/components/Text';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { ScreenWithTabBar } from './ScreenWithTabBar';

/**
 * The result's default type leaves data unknown, so a query for any kind of item fits. What is
 * drawn comes from items, which the caller may have filtered or joined from that data.
 */
type ListQuery = Pick<UseQueryResult, 'data' | 'isError' | 'isFetching' | 'refetch'>;

export interface ListScreenProps<Item> {
  title: string;
  items: readonly Item[];
  renderItem: (item: Item) => ReactElement;
  /** Where the items come from. Null when there is nothing to ask for, which counts as a failure. */
  query: ListQuery | null;
  /**
   * Sits in the list's empty slot, so it can appear only while items is empty. Items that are
   * already there stay in view when a later fetch fails.
   */
  errorText: string;
  /** In place of items, when there are none. */
  emptyText?: string;
  /**
   * Takes effect only together with a query, because pulling down calls that query's refetch.
   */
  canRefresh?: boolean;
  /** Without it there is no field for searching. */
  search?: { placeholder: string; text: string; onChange: (text: string) => void };
  /** In front of that field. */
  searchLabel?: string;
  /** Above the items. */
  heading?: string;
  /** Behind the items: cards need another ground than rows. */
  backgroundColor?: string;
  /** To which tab the screen belongs. Without one there is no tab bar. */
  activeTab?: BottomTab;
}

/** A screen that is one list: on its way, failed, empty or there. */
export function ListScreen<Item extends { id: string }>({ activeTab, ...list }: ListScreenProps<Item>) {
  // Going from no tab to a tab, or back, changes the element at the root, so React mounts the list
  // anew and its scroll position is lost.
  if (!activeTab) return <List {...list} />;
  // The list is a component of its own so that its hooks run beneath the FootContext that
  // ScreenWithTabBar provides. Called one level up, useRoomAtFoot would run outside it.
  return (
    <ScreenWithTabBar activeTab={activeTab}>
      <List {...list} />
    </ScreenWithTabBar>
  );
}

function List<Item extends { id: string }>({
  title,
  items,
  renderItem,
  query,
  errorText,
  emptyText,
  canRefresh = false,
  search,
  searchLabel,
  heading,
  backgroundColor,
}: Omit<ListScreenProps<Item>, 'activeTab'>) {
  const router = useRouter();
  const { colors } = useTheme().theme;
  // Goes into the padding of the content, not of the screen: items still scroll behind the
  // floating bar, and the last one can be pulled clear of it.
  const paddingBottom = useRoomAtFoot() + spacing.s6;

  // The search row stands outside the switch between loader and list, so the field stays mounted,
  // with its focus, when typing starts a new query. A null query skips the loader and shows
  // errorText if there are no items.
  return (
    <AboveKeyboard style={[styles.screen, { backgroundColor: backgroundColor ?? colors.background }]}>
      <ScreenHeader title={title} onBack={() => navigateBackOrReplace(router, ROUTES.FEED)} />
      {search && (
        <View style={styles.search}>
          {searchLabel && <Text color={colors.textSecondary}>{searchLabel}</Text>}
          <SearchInput
            placeholder={search.placeholder}
            value={search.text}
            onChangeText={search.onChange}
            containerStyle={styles.searchField}
          />
        </View>
      )}
      {query && getQueryState(query) === 'coming' ? (
        <Loader fullScreen />
      ) : (
        <FlatList
          data={items}
          keyExtractor={({ id }) => id}
          keyboardShouldPersistTaps="handled"
          refreshControl={canRefresh && query ? <AppRefreshControl onRefresh={query.refetch} /> : undefined}
          contentContainerStyle={[styles.list, { paddingBottom }]}
          ListHeaderComponent={
            heading && items.length > 0 ? (
              <Text variant="p2" role="heading" color={colors.textTertiary} style={styles.heading}>
                {heading}
              </Text>
            ) : null
          }
          ListEmptyComponent={
            query ? (
              <QueryState
                query={query}
                errorText={errorText}
                emptyText={emptyText ?? ''}
                style={styles.status}
              />
            ) : (
              <Text align="center" color={colors.textSecondary} style={styles.status}>
                {errorText}
              </Text>
            )
          }
          renderItem={({ item, index }) => (
            <View>
              {renderItem(item)}
              {/* When another one has gone, this one takes its place under the finger. */}
              <EarlyPressShield key={index} />
            </View>
          )}
        />
      )}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s2,
  },
  searchField: { flex: 1 },
  heading: { paddingHorizontal: spacing.s4, paddingVertical: spacing.s2 },
  list: { paddingTop: spacing.s2 },
  status: { paddingVertical: spacing.s10, paddingHorizontal: spacing.s6 },
});
