import { getImageSource, type ImageSource } from './imageSource';
import { SHIPPED_PICTURES } from './shippedPictures';

export const FALLBACK_ARTIST_AVATAR = SHIPPED_PICTURES.fallbackArtist;

/** An artist's avatar, cover or artwork. There is always one to show. */
export function artistPicture(url: string | null | undefined): ImageSource {
  return getImageSource(url) ?? FALLBACK_ARTIST_AVATAR;
}
