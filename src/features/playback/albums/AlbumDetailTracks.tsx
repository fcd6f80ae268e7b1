import { StyleSheet } from 'react-native';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import type { AlbumDetailTrack } from '#/features/catalogue/albums/records';
import { usePostLikes } from '#/features/reactions/likes/queries';
import { SongRow } from '../components/SongRow';

interface AlbumDetailTracksProps {
  tracks: readonly AlbumDetailTrack[];
  isLocked: (track: AlbumDetailTrack) => boolean;
  onPress: (track: AlbumDetailTrack) => void;
}

export function AlbumDetailTracks({ tracks, isLocked, onPress }: AlbumDetailTracksProps) {
  const { colors } = useTheme().theme;
  if (tracks.length === 0) {
    return (
      <Text color={colors.textSecondary} style={styles.empty}>
        No tracks in this album yet.
      </Text>
    );
  }
  return tracks.map((track, index) => (
    <Track
      key={track.id}
      track={track}
      number={index + 1}
      isLocked={isLocked(track)}
      onPress={() => onPress(track)}
    />
  ));
}

interface TrackProps {
  track: AlbumDetailTrack;
  number: number;
  isLocked: boolean;
  onPress: () => void;
}

function Track({ track, ...row }: TrackProps) {
  const { likes, isLiked } = usePostLikes({ contentId: track.id, type: 'SONG' });
  return (
    <SongRow
      {...row}
      song={track}
      detail={track.duration}
      likes={likes}
      isLiked={isLiked}
      isExclusive={track.isPremium}
    />
  );
}

const styles = StyleSheet.create({ empty: { padding: spacing.s4 } });
