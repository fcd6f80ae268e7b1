import { randomUUID } from 'node:crypto';
import type { User } from '../accounts/records';
import type { Database } from '../database';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type { Profile } from './records';

export function profilesOf(database: Database, user: User): Profile[] {
  return database.profiles.filter(({ userId }) => userId === user.id);
}

export function createProfile(
  database: Database,
  user: User,
  known: Partial<Profile> & { username: string },
): Profile {
  return database.profiles.add({
    id: randomUUID(),
    userId: user.id,
    fullName: '',
    bio: '',
    link: '',
    place: null,
    picture: null,
    genreIds: [],
    wantsNotifications: false,
    subscriptionPrice: null,
    messageBundles: [],
    application: null,
    isApproved: user.role !== 'artist',
    createdAt: new Date().toISOString(),
    ...known,
  });
}

/** An artist who has been let in. */
export function isArtist({ users }: Database, { isApproved, userId }: Profile): boolean {
  return isApproved && users.get(userId)?.role === 'artist';
}

export const NOT_LET_IN = 'Your artist account needs admin approval before you can do this.';

/** Artists and brands read, hear and write without paying, from the moment they are let in. */
export function paysNothing({ database, viewer }: RequestContext): boolean {
  return viewer.role !== 'fan' && profilesOf(database, viewer).some(({ isApproved }) => isApproved);
}

/** The caller's own profile of that id, in whatever state it is. */
export function requireOwnProfile(context: RequestContext, profileId: string): Profile {
  const { viewer } = context;
  const profile = context.database.profiles.get(profileId);
  if (profile?.userId !== viewer.id) throw refusal('This profile belongs to somebody else.');
  return profile;
}

/** The own profile in whose name the caller acts. Until an artist is let in, it can only finish its application. */
export function requireActingProfile(context: RequestContext, profileId: string): Profile {
  const profile = requireOwnProfile(context, profileId);
  if (!profile.isApproved) throw refusal(NOT_LET_IN);
  return profile;
}

/** The own profile, for what only artists do: publish, and ask money for it. */
export function requireActingArtist(context: RequestContext, profileId: string): Profile {
  const profile = requireActingProfile(context, profileId);
  if (!isArtist(context.database, profile)) throw refusal('Only artists can do this.');
  return profile;
}

/** In whose name the caller acts when the request itself names no profile: the one that the app is used as. */
export function requireSessionProfile(context: RequestContext): Profile {
  const [first] = profilesOf(context.database, context.viewer);
  return requireActingProfile(context, context.sessionProfileId ?? first?.id ?? '');
}

/** An artist whom people can pay. */
export function requireArtist(database: Database, profileId: string): Profile {
  const profile = database.profiles.get(profileId);
  if (!profile || !isArtist(database, profile)) throw refusal("This artist doesn't exist.");
  return profile;
}
