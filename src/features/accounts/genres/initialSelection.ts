import type { EditGenresSelection } from './editGenres';
import type { Genre } from './records';

interface Known {
  /** Empty until the list has come. */
  genres: readonly Genre[];
  draft?: EditGenresSelection;
  /** Names of the profile's genres; absent until the profile has been loaded. */
  profileGenres?: readonly string[];
}

const plain = (name: string) => name.trim().toLowerCase();

/** The ids with which the edit mode begins, or null while that isn't known: to guess would empty the profile. */
export function getInitialSelection({ genres, draft, profileGenres }: Known): readonly string[] | null {
  if (genres.length === 0) return null;
  if (draft && draft.ids.length > 0) return draft.ids;
  const names = (draft?.names ?? profileGenres)?.map(plain);
  return names ? genres.filter(({ name }) => names.includes(plain(name))).map(({ id }) => id) : null;
}
