/*
 * Lists a pitch's invited artists as cards, in the choice and order that chooseInvitedArtists
 * returns. Among several, a card carries what its artist's status calls for: a countdown to the
 * end of the invitation, or a chat button that hands the artist to onStartChat.
 */
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { CommentIcon } from '#/design/icons/CommentIcon';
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
  // Counts the artists handed in, not the chosen ones: if three come in and one is chosen, that
  // card still gets its countdown or chat button.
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
  return (
    <IconButton Icon={CommentIcon} label={t('startConversation')} size={18} look="round" onPress={onPress} />
  );
}
