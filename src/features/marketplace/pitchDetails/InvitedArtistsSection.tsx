import { Pressable, StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { CommentIcon } from '#/design/icons/CommentIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { ArtistCard } from '../applications/ArtistCard';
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
  return chooseInvitedArtists(artists).map((artist) => {
    const { id, status, invitationDeadline } = artist;
    return (
      <ArtistCard key={id} artist={artist}>
        {!isSingle && status === 'invited' && invitationDeadline && (
          <CountdownBadge end={invitationDeadline} />
        )}
        {!isSingle && status === 'confirmed' && <ChatButton onPress={() => onStartChat(artist)} />}
      </ArtistCard>
    );
  });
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
  chat: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  pressed: { opacity: 0.7 },
});
