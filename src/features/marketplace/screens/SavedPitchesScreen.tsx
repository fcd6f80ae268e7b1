import { useRouter } from 'expo-router';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getBottomTabBarHeight } from '#/core/navigation/bottomNav';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { useMiniPlayerContentInset } from '#/design/miniPlayerInset';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { useLibraryPitches } from '#/features/reactions/saves/queries';
import { ScreenWithTabBar } from '#/features/tabs/ScreenWithTabBar';
import { ListStatus } from '../components/ListStatus';
import { MarketplaceCard } from '../components/MarketplaceCard';
import { mapPitchSummaryToMarketplacePitch } from '../pitches/mappers';
import { openPitchDetails } from '../pitches/openPitchDetails';
import { useSavedPitches } from '../pitches/useSavedPitches';

export function SavedPitchesScreen() {
  const t = useTranslation('SavedPitches');
  const router = useRouter();
  const { page } = useTheme().theme.colors;
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = getBottomTabBarHeight(bottom) + useMiniPlayerContentInset() + spacing.s4;
  const library = useLibraryPitches();
  const { isSaved, toggleSavedPitch } = useSavedPitches(
    (id) => library.data?.some((pitch) => pitch.id === id) === true,
    library.dataUpdatedAt,
  );

  return (
    <ScreenWithTabBar activeTab={BOTTOM_TABS.MARKETPLACE}>
      <View style={[styles.screen, { backgroundColor: page }]}>
        <ScreenHeader title={t('title')} onBack={() => navigateBackOrReplace(router, ROUTES.FEED)} />
        <FlatList
          data={library.data?.map(mapPitchSummaryToMarketplacePitch)}
          extraData={isSaved}
          keyExtractor={({ id }) => id}
          contentContainerStyle={[styles.list, { paddingBottom }]}
          ListEmptyComponent={<ListStatus query={library} emptyText={t('empty')} />}
          renderItem={({ item }) => (
            <MarketplaceCard
              pitch={item}
              isBookmarked={isSaved(item.id)}
              onToggleBookmark={toggleSavedPitch}
              onPress={() => openPitchDetails(router, item)}
            />
          )}
        />
      </View>
    </ScreenWithTabBar>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { gap: spacing.s3, paddingHorizontal: spacing.s4, paddingTop: spacing.s2 },
});
