/** "@mira" and "mira" are the same username: servers and people write both. */
export function stripAt(handle: string | null | undefined): string {
  return handle?.replace(/^@/, '') ?? '';
}

/** Empty without a username. */
export function buildHandle(username: string | null | undefined): string {
  const name = stripAt(username);
  return name && `@${name}`;
}

/** For comparing usernames, however they were typed. */
export function normalizeUsername(username: string | null | undefined): string {
  return username?.trim().replace(/^@+/, '').toLowerCase() ?? '';
}

export function formatUserHandle(username: string | null | undefined): string {
  return buildHandle(normalizeUsername(username));
}
