/** One profile follows another. */
export interface Follow {
  id: string;
  followerId: string;
  artistId: string;
  since: string;
}
