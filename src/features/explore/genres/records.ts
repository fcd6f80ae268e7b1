import type { ApiGetArtistsByGenreQuery } from '#/core/api/operations.generated';

export type GenreArtist = ApiGetArtistsByGenreQuery['getArtistsByGenre'][number];

export const artistsByGenreQueryKeys = {
  all: ['artistsByGenre'] as const,
  list: (genreId: string | null) => ['artistsByGenre', genreId] as const,
};
