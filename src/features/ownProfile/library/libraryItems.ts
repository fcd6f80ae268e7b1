import { ROUTES } from '#/core/navigation/routes';
import type { TranslationKey } from '#/core/texts/keys';
import { AlbumIcon } from '#/design/icons/AlbumIcon';
import type { IconComponent } from '#/design/icons/iconProps';
import { MarketplaceIcon } from '#/design/icons/MarketplaceIcon';
import { PledgeIcon } from '#/design/icons/PledgeIcon';
import { PostIcon } from '#/design/icons/PostIcon';
import { ProfileLineIcon } from '#/design/icons/ProfileLineIcon';
import { SongIcon } from '#/design/icons/SongIcon';
import { StarIcon } from '#/design/icons/StarIcon';
import { VideoIcon } from '#/design/icons/VideoIcon';
import type { LibraryCounts } from '#/features/reactions/saves/records';

/** What a row's number counts: saved things of a kind, or something of the person's own. */
type Counted = Exclude<keyof LibraryCounts, 'total' | 'PLEDGE'> | 'following' | 'subscriptions' | 'pledges';

export interface ProfileLibraryItem {
  Icon: IconComponent;
  labelKey: TranslationKey<'Profile'>;
  counts: Counted;
  route: string;
  /** "1.5k" in place of "1500 items". */
  isCompact?: boolean;
}

const savedItems: ProfileLibraryItem[] = [
  { Icon: SongIcon, labelKey: 'library.savedSongs', counts: 'SONG', route: ROUTES.SAVED_SONGS },
  { Icon: AlbumIcon, labelKey: 'library.savedAlbums', counts: 'ALBUM', route: ROUTES.SAVED_ALBUMS },
  { Icon: VideoIcon, labelKey: 'library.savedVideos', counts: 'VIDEO', route: ROUTES.SAVED_VIDEOS },
  { Icon: PostIcon, labelKey: 'library.savedPosts', counts: 'POST', route: ROUTES.SAVED_POSTS },
];

/** The rows of a fan. */
export const profileLibraryItems: ProfileLibraryItem[] = [
  ...savedItems,
  { Icon: PledgeIcon, labelKey: 'library.myPledges', counts: 'pledges', route: ROUTES.MY_PLEDGES },
];

export const brandProfileLibraryItems = savedItems;

export const artistProfileLibraryItems: ProfileLibraryItem[] = [
  {
    Icon: ProfileLineIcon,
    labelKey: 'stats.following',
    counts: 'following',
    route: ROUTES.FOLLOWING,
    isCompact: true,
  },
  {
    Icon: StarIcon,
    labelKey: 'stats.subscriptions',
    counts: 'subscriptions',
    route: ROUTES.SUBSCRIPTIONS,
    isCompact: true,
  },
  ...savedItems,
  {
    Icon: MarketplaceIcon,
    labelKey: 'library.savedPitches',
    counts: 'PITCH',
    route: ROUTES.SAVED_PITCHES,
  },
];
