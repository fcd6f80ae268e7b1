import type { Database } from '../database';

export function isFollowing(database: Database, follower: string, artist: string): boolean {
  return database.follows.find((row) => row.followerId === follower && row.artistId === artist) !== null;
}
