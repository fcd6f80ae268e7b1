/*
 * Gives an activity its badge: an icon with a size, and a pair of colours for the light and the
 * dark theme. Both lookups start from one of twelve activity types, and both tables are records
 * over that union, so a type that is added without an icon or a theme fails to compile. Colour
 * pairs that several types share have a name; the rest are written straight into the table.
 */
import { AlbumIcon } from '#/design/icons/AlbumIcon';
import { CommentIcon } from '#/design/icons/CommentIcon';
import { CompetitionIcon } from '#/design/icons/CompetitionIcon';
import { Event } from '#/design/icons/Event';
import { FollowIcon } from '#/design/icons/FollowIcon';
import { HeartIcon } from '#/design/icons/HeartIcon';
import type { IconComponent } from '#/design/icons/iconProps';
import { MarketplaceIcon } from '#/design/icons/MarketplaceIcon';
import { PledgeIcon } from '#/design/icons/PledgeIcon';
import { PostIcon } from '#/design/icons/PostIcon';
import { SongIcon } from '#/design/icons/SongIcon';
import { StarIcon } from '#/design/icons/StarIcon';
import { VideoIcon } from '#/design/icons/VideoIcon';
import { palette } from '#/design/tokens';

/**
 * Without `as const` the values would widen to string, ActivityType with them, and the records
 * below would no longer demand an entry for each type.
 */
export const ACTIVITY_TYPES = {
  POST: 'post',
  SONG: 'song',
  ALBUM: 'album',
  VIDEO: 'video',
  EVENT: 'event',
  COMPETITION: 'competition',
  REPLY: 'reply',
  LIKE: 'like',
  FOLLOW: 'follow',
  PLEDGE: 'pledge',
  EXCLUSIVE: 'exclusive',
  PITCH: 'pitch',
} as const;

export type ActivityType = (typeof ACTIVITY_TYPES)[keyof typeof ACTIVITY_TYPES];

const ACTIVITY_BADGE_ICON_SIZE = 14;

const icons: Record<ActivityType, IconComponent> = {
  post: PostIcon,
  song: SongIcon,
  album: AlbumIcon,
  video: VideoIcon,
  event: Event,
  competition: CompetitionIcon,
  reply: CommentIcon,
  like: HeartIcon,
  follow: FollowIcon,
  pledge: PledgeIcon,
  exclusive: StarIcon,
  pitch: MarketplaceIcon,
};

export function getActivityIconConfig(type: ActivityType) {
  // The heart and hand of a pledge fill more of their square than the others.
  const iconSize = type === ACTIVITY_TYPES.PLEDGE ? 13 : ACTIVITY_BADGE_ICON_SIZE;
  // The component itself, not an element: whoever asks has to render it, with the size that comes
  // along.
  return { Icon: icons[type], iconSize };
}

interface BadgeTheme {
  background: string;
  icon: string;
}

/** In the light theme, in the dark one. */
type Pair = [BadgeTheme, BadgeTheme];

const {
  badgeBlueDark,
  badgeBlueLight,
  badgeOrangeDark,
  badgeOrangeLight,
  badgeRedDark,
  badgeRedLight,
  badgeYellowDark,
  badgeYellowLight,
} = palette;

/**
 * As with red and yellow below, the icon keeps its colour in both themes and only the ground
 * changes.
 */
const orange: Pair = [
  { background: badgeOrangeLight, icon: palette.orange500 },
  { background: badgeOrangeDark, icon: palette.orange500 },
];
const red: Pair = [
  { background: badgeRedLight, icon: palette.red100 },
  { background: badgeRedDark, icon: palette.red100 },
];
const yellow: Pair = [
  { background: badgeYellowLight, icon: palette.yellow100 },
  { background: badgeYellowDark, icon: palette.yellow100 },
];
// The blue of the light theme can't be seen on a dark ground.
const blue: Pair = [
  { background: badgeBlueLight, icon: palette.blue100 },
  { background: badgeBlueDark, icon: palette.blue400 },
];

/**
 * A reply has the grounds of `blue` but blue400 in both themes, so it differs from a song or a
 * follow in the light theme and looks the same in the dark one.
 */
const activityBadgeThemes: Record<ActivityType, Pair> = {
  post: orange,
  song: blue,
  album: [
    { background: palette.badgeGreenLight, icon: palette.green100 },
    { background: palette.badgeGreenDark, icon: palette.green100 },
  ],
  video: red,
  event: yellow,
  competition: [
    { background: palette.badgePurpleLight, icon: palette.purple100 },
    { background: palette.badgePurpleDark, icon: palette.purple100 },
  ],
  reply: [
    { background: badgeBlueLight, icon: palette.blue400 },
    { background: badgeBlueDark, icon: palette.blue400 },
  ],
  like: red,
  follow: blue,
  pledge: yellow,
  exclusive: orange,
  pitch: yellow,
};

export function getActivityBadgeTheme(type: ActivityType, isDark: boolean): BadgeTheme {
  // The index follows the order of Pair. Both entries have the same type, so a swapped pair would
  // still compile. A like in the dark gives `red[1]`.
  return activityBadgeThemes[type][isDark ? 1 : 0];
}
