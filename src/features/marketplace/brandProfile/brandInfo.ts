import { formatUserHandle } from '#/features/profiles/handles';
import type { UserProfile } from '#/features/profiles/records';

export interface BrandInfo {
  name: string;
  /** With "@"; empty when nothing is known. */
  handle: string;
  /** An address; empty for none. */
  avatar: string;
  bio: string;
  link: string;
}

/** What whoever opens the page knows of the brand already. */
export interface BrandPreview {
  name?: string;
  username?: string;
  avatar?: string;
}

export function brandInfoOf(profile: UserProfile | undefined, preview: BrandPreview = {}): BrandInfo {
  const name = preview.name?.trim() || profile?.fullName.trim() || profile?.username.trim() || '';
  const username = preview.username || profile?.username || preview.name?.trim().replace(/\s+/g, '-');
  return {
    name,
    handle: formatUserHandle(username),
    avatar: profile?.profilePicture.trim() || preview.avatar?.trim() || '',
    bio: profile?.bio.trim() ?? '',
    link: profile?.link.trim() ?? '',
  };
}
