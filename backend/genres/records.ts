/**
 * A genre as it is stored; `picture` is null without one.
 */
export interface Genre {
  id: string;
  name: string;
  picture: string | null;
}
