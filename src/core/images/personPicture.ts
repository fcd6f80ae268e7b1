import { getImageSource, type ImageSource } from './imageSource';
import { SHIPPED_PICTURES } from './shippedPictures';

/** Somebody's face, or the picture of nobody in particular. */
export function personPicture(url: string | null | undefined): ImageSource {
  return getImageSource(url) ?? SHIPPED_PICTURES.noProfilePicture;
}
