import { artistPicture } from '#/core/images/artistPicture';
import type { ImageSource } from '#/core/images/imageSource';
import { useArtistList } from '#/features/people/artists/queries';
import type { ArtistSummary } from '#/features/people/artists/records';
import { useParticipantId } from '../participants';

/** An artist whom the viewer can write to. */
export interface SuggestedArtistItem {
  /** The artist's profile id. */
  id: string;
  username: string;
  displayName: string;
  /** The picture's address, if there is one. */
  avatarUri?: string;
  avatar: ImageSource;
}

/** All artists but the viewer, with the query that they come from. */
export function useSuggestedList() {
  const ownId = useParticipantId();
  const query = useArtistList();
  return { query, artists: toSuggestedArtists(query.data ?? [], ownId) };
}

export function toSuggestedArtists(artists: ArtistSummary[], ownId: string | null): SuggestedArtistItem[] {
  return artists.flatMap(({ id, email, ...artist }) => {
    const username = artist.username.trim();
    const displayName = artist.fullName.trim() || username;
    // The address is told of all the viewer's profiles, and nobody writes to themselves.
    if (!displayName || id === ownId || email !== null) return [];
    const avatarUri = artist.profilePicture?.trim() || undefined;
    return {
      id,
      username: username || displayName,
      displayName,
      avatarUri,
      avatar: artistPicture(avatarUri),
    };
  });
}
