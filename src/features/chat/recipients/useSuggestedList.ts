import { artistPicture } from '#/core/images/artistPicture';
import type { ImageSource } from '#/core/images/imageSource';
import { useSession } from '#/core/session/sessionStore';
import { withoutOwnProfiles } from '#/features/people/artists/ownProfiles';
import { useArtistList } from '#/features/people/artists/queries';
import type { ArtistSummary } from '#/features/people/artists/records';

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
  const { user } = useSession();
  const query = useArtistList();
  return { query, artists: toSuggestedArtists(withoutOwnProfiles(query.data ?? [], user)) };
}

export function toSuggestedArtists(artists: ArtistSummary[]): SuggestedArtistItem[] {
  return artists.flatMap(({ id, ...artist }) => {
    const username = artist.username.trim();
    const displayName = artist.fullName.trim() || username;
    if (!displayName) return [];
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
