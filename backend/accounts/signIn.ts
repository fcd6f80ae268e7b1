import { randomUUID } from 'node:crypto';
import { checkText } from '../checks';
import type { Database } from '../database';
import { refusal } from '../graphql/refusals';
import { createProfile, profilesOf } from '../profiles/ownership';
import type { Profile } from '../profiles/records';
import { freeUsername } from '../profiles/usernames';
import type { Role, User } from './records';
import type { SessionTokens } from './sessionTokens';

const MAX_EMAIL = 254;
const ROLE_MISMATCH: Record<Role, string> = {
  fan: 'FAN_ROLE_MISMATCH',
  artist: 'ARTIST_ROLE_MISMATCH',
  brand: 'BRAND_ROLE_MISMATCH',
};

export function normalizeEmail(email: string): string {
  const normalized = checkText('an email address', email, MAX_EMAIL).toLowerCase();
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(normalized)) throw refusal('Please enter a valid email address.');
  return normalized;
}

/** The account of an address that has proved to be the caller's, made at the first sign-in. */
export function accountFor(database: Database, email: string, role: Role): User {
  const user =
    database.users.find((known) => known.email === email) ??
    database.users.add({ id: randomUUID(), email, role });
  if (user.role !== role) {
    const profiles = profilesOf(database, user);
    if (profiles.some((profile) => isRoleSettled(user, profile))) throw refusal(ROLE_MISMATCH[role]);
    // Who picked the wrong kind starts over.
    for (const { id } of profiles) database.profiles.delete(id);
    // A brand subscribes for nothing, a fan doesn't.
    const free = database.subscriptions.filter(({ isFree, userId }) => isFree && userId === user.id);
    for (const { id } of free) database.subscriptions.delete(id);
    user.role = role;
  }
  if (role === 'brand' && profilesOf(database, user).length === 0) {
    createProfile(database, user, { username: freeUsername(database, email) });
  }
  return user;
}

/** Whether something has been given that only this role has: a fan's sign-up, an artist's application, a brand's set-up. */
function isRoleSettled(
  { role }: User,
  { application, bio, genreIds, isApproved, picture }: Profile,
): boolean {
  if (role === 'brand') return Boolean(bio || picture || genreIds.length > 0);
  return role === 'fan' || isApproved || application !== null;
}

/** How far an account has come, for the profile that a sign-in enters with. */
export function standingOf(database: Database, user: User) {
  const profiles = profilesOf(database, user);
  const profile = profiles.find(({ isApproved }) => isApproved) ?? profiles[0] ?? null;
  return {
    profile,
    isNewUser: !profile,
    isSignUp: !profile,
    // Also for those who were let in before there were applications.
    isAccountValidation: Boolean(profile?.application || profile?.isApproved),
    isVerified: Boolean(profile?.isApproved),
    isSetup: profile !== null && isSetUp(user, profile),
  };
}

/** An artist needs a price, too: without one, nobody can subscribe. */
function isSetUp({ role }: User, { bio, subscriptionPrice }: Profile): boolean {
  return role === 'fan' || (bio !== '' && (role === 'brand' || subscriptionPrice !== null));
}

/** What a sign-in answers. */
export function openSession(database: Database, tokens: SessionTokens, user: User, lifetimeSeconds?: number) {
  const { profile, ...standing } = standingOf(database, user);
  return {
    user: { id: user.id, email: user.email, role: user.role, profileId: profile?.id ?? null },
    tokens: tokens.issue(user.id, lifetimeSeconds),
    ...standing,
  };
}
