import { StyleSheet } from 'react-native';
import { TryAgain } from '#/design/components/TryAgain';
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

  return <TryAgain text={EXPLORE_COPY.loadError} retry={refreshExplore} style={styles.failure} />;
}

const styles = StyleSheet.create({
  failure: { padding: spacing.s10 },
});
