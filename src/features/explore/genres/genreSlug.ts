import { decodeOrKeep } from '#/core/links/urls';
import type { Genre } from '#/features/accounts/genres/records';

/** How a genre is named in a route: "Hip Hop" is "hip-hop". */
export function toGenreSlug(name: string): string {
  return name.trim().toLowerCase().replace(/\s+/g, '-');
}

/** Links may hold an encoded slug. */
export function findGenreBySlug(genres: readonly Genre[], slug: string | undefined): Genre | undefined {
  if (!slug) return undefined;
  const sought = toGenreSlug(decodeOrKeep(slug));
  return genres.find(({ name }) => toGenreSlug(name) === sought);
}
