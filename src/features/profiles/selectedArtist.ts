import type { ImageSource } from '#/core/images/imageSource';

export interface SelectedArtist {
  /** The artist's profile id. */
  id?: string | null;
  userId?: string | null;
  name?: string;
  avatar?: ImageSource | null;
}

const artists = new Map<string, SelectedArtist>();

/** Called right before moving to a screen about this artist, so that it can show name and picture at once. */
export function setSelectedArtist(artist: SelectedArtist): void {
  if (artist.id) artists.set(artist.id, { ...artists.get(artist.id), ...artist });
}

/** What the screens before knew of the artist whom this one is about. */
export function getSelectedArtist(profileId: string | null | undefined): SelectedArtist | undefined {
  return profileId ? artists.get(profileId) : undefined;
}
