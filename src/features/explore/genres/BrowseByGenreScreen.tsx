/*
 * Shows the genres as a scrolling grid under a header with a back button. The screen supplies the
 * tab bar and the page inside it loads the genres, then passes them to GenreGrid or leaves the
 * space to QueryState.
 */
import { useRouter } from 'expo-router';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { QueryState } from '#/design/components/QueryState';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { useGenres } from '#/features/accounts/genres/queries';
import { ScreenWithTabBar } from '#/features/tabs/ScreenWithTabBar';
import { GenreGrid } from './GenreGrid';

export function BrowseByGenreScreen() {
  return (
    <ScreenWithTabBar activeTab={BOTTOM_TABS.EXPLORE}>
      <BrowseByGenrePage />
    </ScreenWithTabBar>
  );
}

/**
 * Kept apart from the screen so that its hooks, useRoomAtFoot among them, run below
 * ScreenWithTabBar in the tree.
 */
function BrowseByGenrePage() {
  const t = useTranslation('BrowseByGenre');
  const router = useRouter();
  const { colors } = useTheme().theme;
  // Extra space at the end of the scrolled content, so the last row of genres can be moved clear
  // of the tab bar.
  const paddingBottom = useRoomAtFoot('tabBar') + spacing.s6;
  const query = useGenres();
  const genres = query.data;

  // Genres already loaded are shown whatever the query is doing now. An empty list counts as
  // nothing to show and goes to QueryState with its own text.
  return (
    <View style={[styles.page, { backgroundColor: colors.background }]}>
      <ScreenHeader title={t('title')} onBack={() => navigateBackOrReplace(router, ROUTES.FEED)} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom }]}
      >
        {genres && genres.length > 0 ? (
          <GenreGrid genres={genres} />
        ) : (
          <QueryState query={query} errorText={t('error')} emptyText={t('empty')} />
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: spacing.s4 },
});
