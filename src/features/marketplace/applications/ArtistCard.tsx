/*
 * Draws an artist's picture, name, optional username and address, and the application's status,
 * with room at the right for whatever the caller passes in. Unlike `ApplicationCard` it reacts to
 * no press, so any action has to come in through `children`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { personPicture } from '#/core/images/personPicture';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { VerifiedBadge } from '#/design/icons/VerifiedBadge';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, radius, spacing } from '#/design/tokens';
import { StatusBadge } from '../components/StatusBadge';

interface ArtistCardProps {
  artist: {
    artistName: string;
    artistUsername?: string | null;
    artistAvatar?: string | null;
    address?: string | null;
    isVerified: boolean;
    /**
     * Any string is accepted here and handed to `StatusBadge` unchanged.
     */
    status: string;
  };
  /** On the right. */
  children?: ReactNode;
}

/** Who has applied, and how it stands. */
export function ArtistCard({ artist, children }: ArtistCardProps) {
  const { colors } = useTheme().theme;
  // Username and address go through one small list, so that both get the same look and either can
  // be missing without leaving a gap. Each line's text is also its key.
  const { artistName, artistUsername, artistAvatar, address, isVerified, status } = artist;
  return (
    <View style={[styles.card, { backgroundColor: colors.raised }]}>
      <Picture
        source={personPicture(artistAvatar)}
        style={[styles.avatar, { backgroundColor: colors.surfaceDisabled }]}
      />
      <View style={styles.texts}>
        <View style={styles.row}>
          <Text numberOfLines={1} style={styles.name}>
            {artistName}
          </Text>
          {isVerified && <VerifiedBadge />}
        </View>
        {[artistUsername && `@${artistUsername}`, address].map(
          (line) =>
            line && (
              <Text key={line} variant="p2" numberOfLines={1} color={colors.textSecondary}>
                {line}
              </Text>
            ),
        )}
        <StatusBadge status={status} />
      </View>
      {children}
    </View>
  );
}

/**
 * The name may shrink, so a long one is cut short and the verified badge beside it keeps its
 * place. `alignItems: 'flex-start'` keeps the status badge from stretching across the column.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.r6,
  },
  avatar: { width: 64, height: 64, borderRadius: radius.full },
  texts: { flex: 1, alignItems: 'flex-start', gap: spacing.s0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  name: { flexShrink: 1, fontFamily: fontFamily.semiBold },
});
