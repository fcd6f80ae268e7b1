import { Pressable, StyleSheet, View } from 'react-native';
import { getImageSource } from '#/core/images/imageSource';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { CommentIcon } from '#/design/icons/CommentIcon';
import { VerifiedBadge } from '#/design/icons/VerifiedBadge';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, radius, spacing } from '#/design/tokens';
import { StatusBadge } from '../applications/ApplicationCard';
import type { InvitedArtist } from '../applications/invitedArtists';
import { CountdownBadge } from '../components/CountdownBadge';
import { chooseInvitedArtists } from './pitchPage';

interface InvitedArtistsSectionProps {
  artists: readonly InvitedArtist[];
  onStartChat: (artist: InvitedArtist) => void;
}

/** With whom the brand works, or would like to. What concerns a single artist stands in the page's bar. */
export function InvitedArtistsSection({ artists, onStartChat }: InvitedArtistsSectionProps) {
  const isSingle = artists.length === 1;
  return chooseInvitedArtists(artists).map((artist) => (
    <ArtistCard
      key={artist.id}
      artist={artist}
      onStartChat={isSingle ? undefined : () => onStartChat(artist)}
    />
  ));
}

interface ArtistCardProps {
  artist: InvitedArtist;
  onStartChat?: () => void;
}

function ArtistCard({ artist, onStartChat }: ArtistCardProps) {
  const { colors } = useTheme().theme;
  const { artistName, artistUsername, artistAvatar, address, isVerified, status, invitationDeadline } =
    artist;
  return (
    <View style={[styles.card, { backgroundColor: colors.raised }]}>
      <Picture
        source={getImageSource(artistAvatar) ?? SHIPPED_PICTURES.noProfilePicture}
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
      {onStartChat && status === 'invited' && invitationDeadline && (
        <CountdownBadge key={invitationDeadline} end={invitationDeadline} />
      )}
      {onStartChat && status === 'confirmed' && <ChatButton onPress={onStartChat} />}
    </View>
  );
}

function ChatButton({ onPress }: { onPress: () => void }) {
  const t = useTranslation('Marketplace.details');
  const { colors } = useTheme().theme;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('startConversation')}
      hitSlop={spacing.s2}
      onPress={onPress}
      style={({ pressed }) => [styles.chat, { backgroundColor: colors.control }, pressed && styles.pressed]}
    >
      <CommentIcon width={18} height={18} color={colors.textPrimary} />
    </Pressable>
  );
}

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
  chat: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  pressed: { opacity: 0.7 },
});
