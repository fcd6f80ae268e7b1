export interface Genre {
  id: string;
  /** Profiles keep their genres by name. Not translated. */
  name: string;
  imageUrl: string | null;
}

export const GET_GENRES_QUERY_KEY = ['genres', 'list'] as const;
