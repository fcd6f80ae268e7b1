// From the list of artists back to the form that has opened it.
import type { SelectedArtist } from '#/features/profiles/selectedArtist';

let choice: SelectedArtist | null = null;

export function chooseArtist(artist: SelectedArtist): void {
  choice = artist;
}

/** Gives the choice once. */
export function takeArtistChoice(): SelectedArtist | null {
  const artist = choice;
  choice = null;
  return artist;
}
