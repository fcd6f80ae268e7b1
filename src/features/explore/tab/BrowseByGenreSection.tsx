/*
 * Shows the first genres in a grid and leads to the whole list through "See all". While there are
 * none, loading included, nothing is rendered.
 */
import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { ROUTES } from '#/core/navigation/routes';
import { spacing } from '#/design/tokens';
import { useGenres } from '#/features/accounts/genres/queries';
import { GenreGrid } from '../genres/GenreGrid';
import { Section } from './Section';

/**
 * At most this many: with four genres, slice gives a grid of four.
 */
const FIRST_GENRES = 6;

export function BrowseByGenreSection() {
  const router = useRouter();
  const { data: genres = [] } = useGenres();
  if (genres.length === 0) return null;
  return (
    <Section name="browseByGenre" onSeeAll={() => router.push(ROUTES.BROWSE_BY_GENRE)}>
      <View style={styles.grid}>
        <GenreGrid genres={genres.slice(0, FIRST_GENRES)} />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({ grid: { paddingHorizontal: spacing.s4 } });
