import { useRouter } from 'expo-router';
import type { ImageSource } from '#/core/images/imageSource';
import { ROUTES } from '#/core/navigation/routes';
import { setSelectedArtist } from '#/features/profiles/selectedArtist';

interface KnownArtist {
  /** The artist's profile id. Without it the screen can't subscribe; with it, no name is needed. */
  id: string | undefined;
  avatar?: ImageSource;
}

/** Opens the screen on which a fan subscribes to this artist. */
export function useSubscribeToArtist() {
  const router = useRouter();

  return (artistName: string, { id, avatar }: KnownArtist) => {
    const name = artistName.trim();
    if (!name && !id) return;
    const known = { ...(name && { name }), ...(id && { id }) };
    setSelectedArtist({ ...known, avatar });
    router.push({ pathname: ROUTES.ARTIST_SUBSCRIPTION, params: known });
  };
}
