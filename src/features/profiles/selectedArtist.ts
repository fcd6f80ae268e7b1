import type { ImageSource } from '#/core/images/imageSource';

export interface SelectedArtist {
  /** The artist's profile id. */
  id?: string | null;
  userId?: string | null;
  name?: string;
  avatar?: ImageSource | null;
}

let selected: SelectedArtist | null = null;

/** Called right before moving to a screen about this artist, so that it can show name and picture at once. */
export function setSelectedArtist(artist: SelectedArtist): void {
  selected = artist;
}

/** Once, when a screen about an artist first renders. */
export function consumeSelectedArtist(): SelectedArtist | null {
  const artist = selected;
  selected = null;
  return artist;
}
