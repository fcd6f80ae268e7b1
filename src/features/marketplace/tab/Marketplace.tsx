import { useRouter } from 'expo-router';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsOutdated } from '#/core/search/useIsOutdated';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AppRefreshControl } from '#/design/components/AppRefreshControl';
import { PillRow } from '#/design/components/PillRow';
import { SearchInput } from '#/design/components/SearchInput';
import { TabStrip } from '#/design/components/TabStrip';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { ProfileHeader } from '#/features/ownProfile/components/ProfileHeader';
import { APPLICATION_SECTION_ORDER } from '../applications/records';
import { ListStatus } from '../components/ListStatus';
import { MarketplaceCard } from '../components/MarketplaceCard';
import { PitchFilterRow } from '../components/PitchFilterRow';
import { MARKETPLACE_CATEGORY_ORDER } from '../pitches/categories';
import { openPitchDetails } from '../pitches/openPitchDetails';
import type { MarketplaceApplication, MarketplacePitch } from '../pitches/records';
import { NewPitchBottomSheet } from '../pitchForm/PitchSheets';
import { useMarketplaceList } from './useMarketplaceList';

/** The tab in which artists find paid work, and brands what they have published. */
export function Marketplace() {
  const t = useTranslation('Marketplace');
  const router = useRouter();
  const { page } = useTheme().theme.colors;
  const { top } = useSafeAreaInsets();
  const paddingBottom = useRoomAtFoot('tabBar') + spacing.s4;
  const list = useMarketplaceList();
  const { saved, segment } = list;
  const isOutdated = useIsOutdated(list.query);
  const [isCreating, setIsCreating] = useState(false);

  return (
    <View style={[styles.screen, { backgroundColor: page, paddingTop: top + spacing.s4 }]}>
      <View style={styles.header}>
        <ProfileHeader
          title={t('title')}
          createLabel={t('create')}
          onCreate={list.isBrand ? () => setIsCreating(true) : undefined}
        />
      </View>
      <PillRow
        isFilled
        options={list.segments}
        selected={segment}
        labelOf={(name) => t(`segments.${name}`)}
        onSelect={list.setSegment}
      />
      <View style={styles.search}>
        <SearchInput
          placeholder={t('searchPlaceholder')}
          value={list.searchText}
          onChangeText={list.setSearchText}
          autoCapitalize="none"
          returnKeyType="search"
          containerStyle={styles.searchField}
        />
      </View>
      {segment === 'openPitches' && (
        <TabStrip
          tabs={MARKETPLACE_CATEGORY_ORDER}
          activeTab={list.category}
          labelOf={(category) => t(`categories.${category}`)}
          onTabChange={list.setCategory}
        />
      )}
      {segment === 'myApplications' && (
        <TabStrip
          isFilled
          tabs={APPLICATION_SECTION_ORDER}
          activeTab={list.section}
          labelOf={(section) => t(`applicationSections.${section}`)}
          onTabChange={list.setSection}
        />
      )}
      {segment === 'myPitches' && (
        <PitchFilterRow selected={list.brandFilter} onSelect={list.setBrandFilter} />
      )}
      <FlatList<MarketplacePitch | MarketplaceApplication>
        data={list.pitches}
        extraData={saved}
        keyExtractor={({ id }) => id}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={isOutdated && styles.outdated}
        refreshControl={<AppRefreshControl progressViewOffset={0} onRefresh={() => list.query.refetch()} />}
        contentContainerStyle={[styles.list, { paddingBottom }]}
        ListEmptyComponent={<ListStatus query={list.query} emptyText={t('empty')} />}
        renderItem={({ item }) => (
          <MarketplaceCard
            pitch={item}
            isBookmarked={saved?.isSaved(item.id)}
            onToggleBookmark={saved?.toggleSavedPitch}
            onPress={() =>
              openPitchDetails(router, item, {
                isOwn: segment === 'myPitches',
                hasEnded: segment === 'myPitches' && list.brandFilter === 'PAST',
                isBookmarked: saved?.isSaved(item.id),
              })
            }
          />
        )}
      />
      {list.isBrand && <NewPitchBottomSheet isOpen={isCreating} onClose={() => setIsCreating(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { paddingHorizontal: spacing.s4 },
  search: { paddingHorizontal: spacing.s4, paddingVertical: spacing.s3 },
  searchField: { minHeight: 44 },
  outdated: { opacity: 0.5 },
  list: { gap: spacing.s3, paddingHorizontal: spacing.s4, paddingTop: spacing.s4 },
});
