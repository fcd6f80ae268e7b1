import { DEFAULT_ARTIST_NAME } from '#/core/constants/names';
import { artistPicture } from '#/core/images/artistPicture';
import { getImageSource, type ImageSource } from '#/core/images/imageSource';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { shortenUrl, webPageOf } from '#/core/links/urls';
import type { ArtistAlbum } from '#/features/catalogue/albums/records';
import type { ArtistGridPost } from '#/features/catalogue/posts/records';
import type { ArtistSong } from '#/features/catalogue/songs/records';
import type { ArtistVideo } from '#/features/catalogue/videos/records';
import { UNKNOWN_COUNT } from '#/features/profiles/components/ProfileCount';
import { buildHandle, stripAt } from '#/features/profiles/handles';
import type { UserProfile } from '#/features/profiles/records';

/** All that the artist profile's screen draws, whoever's profile it is. Events and competitions load by themselves. */
export interface ArtistProfileView {
  profileId?: string;
  userId?: string;
  name: string;
  /** Also the background of the header. */
  avatar: ImageSource;
  /** With its "@", or empty. */
  handle: string;
  location: string;
  isVerified: boolean;
  bio: string;
  /** Without scheme. Empty, as `websiteUrl` is, when the artist gives none. */
  websiteDisplay: string;
  websiteUrl: string;
  followersCount: string;
  subscribersCount: string;
  uploadsCount: string;
  posts: ArtistGridPost[];
  songs: ArtistSong[];
  albums: ArtistAlbum[];
  videos: ArtistVideo[];
}

/** Until they are known: nobody shall read that nobody follows them. */
export const UNKNOWN_ARTIST_STATS = {
  followersCount: UNKNOWN_COUNT,
  subscribersCount: UNKNOWN_COUNT,
  uploadsCount: UNKNOWN_COUNT,
} as const;

export const EMPTY_ARTIST_PROFILE_CONTENT: Pick<ArtistProfileView, 'posts' | 'songs' | 'albums' | 'videos'> =
  {
    posts: [],
    songs: [],
    albums: [],
    videos: [],
  };

export function getProfileWebsiteInfo(link?: string | null) {
  const websiteUrl = webPageOf(link ?? '')?.url ?? '';
  // As it was typed, where "ø" is an "ø"; but what stands before an "@" isn't where it leads.
  const shown = websiteUrl && link && !link.includes('@') ? link : websiteUrl;
  return { websiteUrl, websiteDisplay: shortenUrl(shown) };
}

type Uploads = Partial<
  Record<'posts' | 'videos' | 'songs' | 'albums' | 'events' | 'competitions', readonly unknown[]>
>;

export function countArtistUploads({ posts, videos, songs, albums, events, competitions }: Uploads): number {
  const lists = [posts, videos, songs, albums, events, competitions];
  return lists.reduce((count, list) => count + (list?.length ?? 0), 0);
}

interface KnownOfArtist {
  name: string;
  avatar: ImageSource;
  bio?: string | null;
  /** Where the profile doesn't say it. */
  isVerified?: boolean;
}

/** What the profile tells, and until it does, what is known otherwise. Namesakes have other handles: none is made up. */
export function toArtistView(
  profile: Partial<UserProfile> | null | undefined,
  known: KnownOfArtist,
): ArtistProfileView {
  return {
    ...UNKNOWN_ARTIST_STATS,
    ...EMPTY_ARTIST_PROFILE_CONTENT,
    ...getProfileWebsiteInfo(profile?.link),
    profileId: profile?.profileId || profile?.id || undefined,
    userId: profile?.userId || undefined,
    name: profile?.fullName?.trim() || known.name.trim(),
    avatar: getImageSource(profile?.profilePicture) ?? known.avatar,
    handle: buildHandle(profile?.username),
    location: profile?.locationName?.trim() ?? '',
    isVerified: profile ? (profile.isVerified ?? known.isVerified ?? false) : false,
    bio: profile?.bio?.trim() || known.bio?.trim() || '',
  };
}

/** `saved` is what the artist gave at set-up, for as long as the profile doesn't tell it. */
export function buildOwnerArtistProfile(
  profile?: Partial<UserProfile> | null,
  saved: { avatarUrl?: string | null; bio?: string | null } = {},
): ArtistProfileView {
  return toArtistView(profile, {
    name: stripAt(profile?.username) || DEFAULT_ARTIST_NAME,
    avatar: artistPicture(saved.avatarUrl),
    bio: saved.bio,
  });
}

/** An artist of whom only name and picture are known yet. */
export function getMockArtistProfile(artist: {
  name: string;
  avatar?: ImageSource | null;
}): ArtistProfileView {
  return toArtistView(null, { ...artist, avatar: artist.avatar ?? SHIPPED_PICTURES.noProfilePicture });
}
