/*
 * Builds the explore page as one vertical list whose rows are the sections, with the title and
 * search bar as its header and the failure notice as its footer. Most sections fetch for
 * themselves. What more than one part needs is held here and passed down: the events around go to
 * their section and to the footer, and whether the videos can be seen is worked out from the
 * list's viewable rows and the screen's own state.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View, type ViewToken } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsInFront, useOnLook } from '#/core/navigation/inFront';
import { ROUTES } from '#/core/navigation/routes';
import { AppRefreshControl } from '#/design/components/AppRefreshControl';
import { SearchInput } from '#/design/components/SearchInput';
import { Text } from '#/design/components/Text';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { BrowseByGenreSection } from './BrowseByGenreSection';
import { CurrentCompetitionsSection } from './CurrentCompetitionsSection';
import { EXPLORE_COPY, EXPLORE_SECTIONS, type ExploreSection } from './copy';
import { ExploreFailure } from './ExploreFailure';
import { NearbyEventsSection } from './NearbyEventsSection';
import { RecentReleasesSection } from './RecentReleasesSection';
import { RecommendedVideosSection } from './RecommendedVideosSection';
import { refreshExplore, refreshStaleExplore } from './refreshExplore';
import { TopPledgesSection } from './TopPledgesSection';
import { TrendingArtistsSection } from './TrendingArtistsSection';
import { TrendingTracksSection } from './TrendingTracksSection';
import { useEventsAround } from './useEventsAround';

/**
 * The order of the keys in EXPLORE_SECTIONS is the order of the page. The cast is needed because
 * Object.keys is typed as string[].
 */
const SECTIONS = Object.keys(EXPLORE_SECTIONS) as ExploreSection[];

/** Part of a section is enough: the cards of a rail are watched by the rail itself. */
const VIEWABILITY = { itemVisiblePercentThreshold: 25 };

/** Where people come to what they don't follow yet. */
export function Explore() {
  const { colors } = useTheme().theme;
  const { top } = useSafeAreaInsets();
  const paddingBottom = useRoomAtFoot('tabBar') + spacing.s8;
  const isInFront = useIsInFront();
  // Asked for once and shared, so that the events section and the failure notice judge by the same
  // state.
  const eventsAround = useEventsAround();
  // Setting the same value again causes no new render of the page, so scrolling costs one only
  // when the videos come or go. The handler below is made once, which works because it uses
  // nothing from a render but this setter.
  const [areVideosInView, setAreVideosInView] = useState(false);
  // A list takes only one such function in its life.
  const [followView] = useState(() => ({ viewableItems }: { viewableItems: ViewToken<ExploreSection>[] }) => {
    setAreVideosInView(viewableItems.some(({ item }) => item === 'recommendedVideos'));
  });

  // Nobody waits for this refresh, hence the void.
  useOnLook(() => void refreshStaleExplore());

  // The Record type makes the compiler complain when a section has no entry here. The object is
  // new in each render and also serves as extraData, so the rows are drawn again when the events,
  // isInFront or areVideosInView change.
  const sections: Record<ExploreSection, () => React.ReactElement> = {
    trendingTracks: () => <TrendingTracksSection />,
    trendingArtists: () => <TrendingArtistsSection />,
    recentReleases: () => <RecentReleasesSection />,
    topPledges: () => <TopPledgesSection />,
    nearbyEvents: () => <NearbyEventsSection around={eventsAround} />,
    // Both are needed: the list knows which rows are scrolled into view, but not whether another
    // screen lies over the page.
    recommendedVideos: () => <RecommendedVideosSection isInView={isInFront && areVideosInView} />,
    currentCompetitions: () => <CurrentCompetitionsSection />,
    browseByGenre: () => <BrowseByGenreSection />,
  };

  // The top inset is padding of the content, not of the list. The first row starts below the
  // status bar, yet rows can scroll under it.
  return (
    <FlatList
      data={SECTIONS}
      extraData={sections}
      keyExtractor={(section) => section}
      renderItem={({ item }) => sections[item]()}
      initialNumToRender={3}
      viewabilityConfig={VIEWABILITY}
      onViewableItemsChanged={followView}
      showsVerticalScrollIndicator={false}
      refreshControl={<AppRefreshControl onRefresh={refreshExplore} />}
      ListHeaderComponent={<ExploreHeader />}
      ListFooterComponent={<ExploreFailure eventsAround={eventsAround} />}
      style={{ backgroundColor: colors.background }}
      contentContainerStyle={{ paddingTop: top + spacing.s4, paddingBottom }}
    />
  );
}

function ExploreHeader() {
  return (
    <View style={styles.header}>
      <Text variant="h1" role="heading">
        {EXPLORE_COPY.title}
      </Text>
      <SearchBar />
    </View>
  );
}

/** Looks like a field, and opens the screen that has one. */
function SearchBar() {
  const router = useRouter();
  const { colors } = useTheme().theme;
  // The input inside can't be edited or focused and takes no touches, so a press lands on the
  // Pressable around it. It is hidden from screen readers too, which leaves them one button
  // instead of a button and a field.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={EXPLORE_COPY.searchLabel}
      onPress={() => router.push(ROUTES.SEARCH)}
    >
      <View aria-hidden style={styles.field}>
        <SearchInput
          editable={false}
          tabIndex={-1}
          placeholder={EXPLORE_COPY.searchPlaceholder}
          iconSize={17}
          containerStyle={[styles.fieldBox, { backgroundColor: colors.surfaceDisabled }]}
        />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: { gap: spacing.s3, paddingHorizontal: spacing.s4 },
  field: { pointerEvents: 'none' },
  fieldBox: { minHeight: 44 },
});
