import { StyleSheet, View } from 'react-native';
import { Button } from '#/design/components/Button';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { useGenres } from '#/features/accounts/genres/queries';
import { useTrendingArtists, useUnfollowedArtists } from '#/features/people/artists/queries';
import { useTopPledges } from '#/features/pledges/queries';
import {
  useCurrentCompetitions,
  useRecentReleasedAlbums,
  useRecommendedVideos,
  useTrendingTracks,
} from '../queries';
import { EXPLORE_COPY } from './copy';
import { refreshExplore } from './refreshExplore';
import type { EventsAround } from './useEventsAround';

/** A single section that can't be had is just not there. When all are missing, somebody must say so. */
export function ExploreFailure({ eventsAround }: { eventsAround: EventsAround }) {
  const { colors } = useTheme().theme;
  const queries = [
    useTrendingTracks(),
    useTrendingArtists(),
    useUnfollowedArtists(),
    useRecentReleasedAlbums(),
    useTopPledges(),
    eventsAround.query,
    useRecommendedVideos(),
    useCurrentCompetitions(),
    useGenres(),
  ];
  // Counted, because a query that is asked again forgets its error.
  if (!queries.every(({ data, errorUpdateCount }) => data === undefined && errorUpdateCount > 0)) return null;

  return (
    <View style={styles.failure}>
      <Text align="center" color={colors.textSecondary} accessibilityRole="alert">
        {EXPLORE_COPY.loadError}
      </Text>
      <Button
        title={EXPLORE_COPY.tryAgain}
        variant="outline"
        size="sm"
        onPress={() => void refreshExplore()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: spacing.s4, padding: spacing.s10 },
});
