// Answers that one step of the onboarding leaves for a later one, also across a restart.
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { secureStoreStorage } from '#/core/storage/secureStoreStorage';
import type { NotificationPermission } from '#/platform/notificationPermission';
import type { ArtistSetup } from '../records';
import { getProfileToSetUp } from './profileInSetup';

const { ARTIST_GENRE_IDS, ARTIST_SETUP_DRAFT, PUSH_NOTIFICATION_PERMISSION } = SECURE_STORE_KEYS;

/** What an artist's or a brand's genre step leaves for the profile set-up. A fan's leaves it for itself. */
export const saveArtistGenreIds = (ids: string[]): Promise<void> =>
  secureStoreStorage.setItem(ARTIST_GENRE_IDS, JSON.stringify(ids));

/** Those that the profile set-up has sent, when there is nothing new since. */
export async function getSavedArtistGenreIds(): Promise<string[]> {
  const ids = parse(await secureStoreStorage.getItem(ARTIST_GENRE_IDS));
  if (Array.isArray(ids)) return ids.filter((id) => typeof id === 'string');
  return (await getSavedArtistSetupDraft())?.genreIds ?? [];
}

export const clearSavedArtistGenreIds = (): Promise<void> => secureStoreStorage.removeItem(ARTIST_GENRE_IDS);

/**
 * What the profile set-up has sent. The steps for prices and messages send it again with their additions. Those are kept,
 * too: whoever comes back to a step finds what they gave.
 */
export interface ArtistSetupDraft extends Pick<ArtistSetup, 'subscriptionAmount' | 'bundles'> {
  /** Never empty. */
  bio: string;
  link?: string;
  profileUrl?: string;
  genreIds?: string[];
  messagesEnabled: boolean;
}

/** One person sets up several profiles: the draft is kept for the one that is being set up. */
export async function saveArtistSetupDraft(draft: ArtistSetupDraft): Promise<void> {
  const profileId = await getProfileToSetUp();
  await secureStoreStorage.setItem(
    ARTIST_SETUP_DRAFT,
    JSON.stringify({ ...draft, ...(profileId && { profileId }) }),
  );
}

/**
 * Of a profile, by default of the one that is being set up. Null also when the draft is another one's. One that names no
 * profile belongs to whichever is being set up.
 */
export async function getSavedArtistSetupDraft(profileId?: string): Promise<ArtistSetupDraft | null> {
  const owner = profileId ?? (await getProfileToSetUp());
  const stored = parse(await secureStoreStorage.getItem(ARTIST_SETUP_DRAFT));
  if (!isDraft(stored) || (stored.profileId && stored.profileId !== owner)) return null;
  const { profileId: _, ...draft } = stored;
  return draft;
}

export const clearSavedArtistSetupDraft = (): Promise<void> =>
  secureStoreStorage.removeItem(ARTIST_SETUP_DRAFT);

/** The phone's answer, so it stays when the person leaves. */
export const saveNotificationPermissionStatus = (status: NotificationPermission['status']): Promise<void> =>
  secureStoreStorage.setItem(PUSH_NOTIFICATION_PERMISSION, status);

/** Whether the person wants notifications, as the set-ups send it. */
export async function getSavedNotificationPreference(): Promise<boolean> {
  return (await secureStoreStorage.getItem(PUSH_NOTIFICATION_PERMISSION)) === 'granted';
}

function parse(text: string | null): unknown {
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    return null;
  }
}

function isDraft(value: unknown): value is ArtistSetupDraft & { profileId?: unknown } {
  return typeof value === 'object' && value !== null && 'bio' in value && typeof value.bio === 'string';
}
