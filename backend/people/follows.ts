import type { Database } from '../database';

/** Whom any of these profiles follows: for lists, where to ask for each person would take the square of the time. */
export function followedBy({ follows }: Database, ...followers: string[]): Set<string> {
  return new Set(follows.filter((row) => followers.includes(row.followerId)).map(({ artistId }) => artistId));
}

export function isFollowing(database: Database, follower: string, artist: string): boolean {
  return database.follows.find((row) => row.followerId === follower && row.artistId === artist) !== null;
}
