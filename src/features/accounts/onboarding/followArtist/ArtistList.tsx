import { FlatList, StyleSheet } from 'react-native';
import { spacing } from '#/design/tokens';
import type { ArtistSummary } from '#/features/people/artists/records';
import { ArtistRow } from './ArtistRow';

interface ArtistListProps {
  artists: ArtistSummary[];
  isFollowing: (artistId: string) => boolean;
  onToggleFollow: (artistId: string) => void;
}

export function ArtistList({ artists, isFollowing, onToggleFollow }: ArtistListProps) {
  return (
    <FlatList
      data={artists}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <ArtistRow artist={item} isFollowing={isFollowing(item.id)} onToggleFollow={onToggleFollow} />
      )}
      extraData={isFollowing}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  // The last rows can scroll clear of the footer that floats over them.
  content: { gap: spacing.s4, paddingTop: spacing.s2, paddingHorizontal: spacing.s5, paddingBottom: 240 },
});
