import { StyleSheet, View } from 'react-native';
import { resolveProfilePictureUrl } from '#/core/images/imageSource';
import { personPicture } from '#/core/images/personPicture';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { VerifiedBadge } from '#/design/icons/VerifiedBadge';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import type { ArtistSummary } from '#/features/people/artists/records';

interface ArtistRowProps {
  artist: ArtistSummary;
  isFollowing: boolean;
  onToggleFollow: (artistId: string) => void;
}

export function ArtistRow({ artist, isFollowing, onToggleFollow }: ArtistRowProps) {
  const t = useTranslation('FollowArtist');
  const { colors } = useTheme().theme;
  const { username } = artist;
  const displayName = artist.fullName || username;

  return (
    <View style={styles.row}>
      <Picture
        source={personPicture(resolveProfilePictureUrl(artist.profilePicture))}
        accessibilityLabel={t('accessibility.avatar', { displayName })}
        style={styles.avatar}
      />
      <View style={styles.names}>
        <View style={styles.username}>
          <Text variant="pSemiBold" maxFontSizeMultiplier={1.5} numberOfLines={1} style={styles.shrinking}>
            {username}
          </Text>
          <VerifiedBadge />
        </View>
        <Text color={colors.textSecondary} numberOfLines={2}>
          {displayName}
        </Text>
      </View>
      <Button
        size="sm"
        title={t(isFollowing ? 'actions.following' : 'actions.follow')}
        accessibilityLabel={t(isFollowing ? 'accessibility.following' : 'accessibility.follow', { username })}
        variant={isFollowing ? 'secondary' : 'primary'}
        onPress={() => onToggleFollow(artist.id)}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, minHeight: 60 },
  avatar: { width: 56, height: 56, flexShrink: 0, borderRadius: radius.full },
  names: { flex: 1, minWidth: 150 },
  username: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  shrinking: { flexShrink: 1 },
  // On a narrow phone the names take from its room, in all rows as much.
  button: { flexBasis: 120, flexShrink: 1, minWidth: 88, minHeight: 32, paddingHorizontal: spacing.s2 },
});
