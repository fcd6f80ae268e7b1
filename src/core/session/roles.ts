import { getRouteParam } from '../navigation/parameters';

/** The server calls some brand accounts "b2b". */
export const AUTH_ROLES = {
  FAN: 'fan',
  ARTIST: 'artist',
  BRAND: 'brand',
  B2B: 'b2b',
} as const;

export type AuthRole = (typeof AUTH_ROLES)[keyof typeof AUTH_ROLES];

/** The kind of account that a sign-in asks for. */
export const AUTH_USER_TYPES = AUTH_ROLES;

/** As the app tells accounts apart: what the server calls "b2b" is a brand. */
export type AccountKind = Exclude<AuthRole, 'b2b'>;

type Role = string | null | undefined;

const isOneOf = (role: Role, roles: readonly string[]) => roles.includes(role?.toLowerCase() ?? '');

export function isBrandUser(role: Role): boolean {
  return isOneOf(role, [AUTH_ROLES.BRAND, AUTH_ROLES.B2B]);
}

export function isFanRole(role: Role): boolean {
  return isOneOf(role, [AUTH_ROLES.FAN]);
}

export function isArtistRole(role: Role): boolean {
  return isOneOf(role, [AUTH_ROLES.ARTIST]);
}

export function isArtistOrBrandRole(role: Role): boolean {
  return isArtistRole(role) || isBrandUser(role);
}

/** Anybody who is neither artist nor brand counts as a fan. */
export function getAccountKind(role: Role): AccountKind {
  if (isArtistRole(role)) return AUTH_ROLES.ARTIST;
  return isBrandUser(role) ? AUTH_ROLES.BRAND : AUTH_ROLES.FAN;
}

/** Artists and brands see what fans pay for. */
export const canAccessExclusiveContent = isArtistOrBrandRole;

export function isBrandUserType(userType: string | string[] | undefined): boolean {
  return isBrandUser(getRouteParam(userType));
}
