import { profileId } from '../backend/seed/accounts';
import { seedId } from '../backend/seed/seedId';
import type { Visit } from '../e2e/app';
import { ROUTES } from '../src/core/navigation/routes';

export interface Screen extends Visit {
  /** For a screen that shows something else first. */
  waitMs?: number;
}

/** Follows and subscribes to some artists, and has two cards. */
const FAN = 'brandon@fan.test';
/** Follows nobody yet. */
const NEW_FAN = 'oskar@fan.test';
/** Is let in, and has published nothing yet. */
const SILENT_ARTIST = 'sonja@artist.test';
/** Has published pitches. */
const BRAND = 'kystlinje@brand.test';
/** Has yet to set up its profile. */
const NEW_BRAND = 'lydhavn@brand.test';

/** Has a profile that isn't set up, beside two that are. */
const NEW_ARTIST = 'rasmus@artist.test';
/** Has yet to send the application. */
const APPLICANT = 'emil@artist.test';
/** Is let in, and adds another profile. */
const ARTIST = 'maren@artist.test';

/** Kystlinje Kaffe's. */
const PITCH = seedId('pitch Songs for slow mornings');

/** Freja Lund's. */
const PLEDGE = seedId('pledge Tidevand Trio on the beach at dawn');
/** Runs until tonight. */
const COMPETITION = seedId('koboltkor competition Be the twentieth voice 0');
/** Has a winner. */
const ENDED_COMPETITION = seedId('marenskov competition Draw the ferry 0');

/** Brandon's. */
const ENDED_PLEDGE = seedId('pledge Kobolt Kor in a swimming pool');

/** Maren Skov's. */
const EXCLUSIVE_EVENT = seedId('marenskov event Fyrtårn: en aften for de få 0');

/** Who opens which screen, in what state. A route that isn't named here is opened by a fan. */
export const SCREENS: Record<string, Screen> = {
  ...Object.fromEntries(
    Object.values(ROUTES).map((path) => [path.slice(1).replaceAll('/', '-') || 'start', { path, as: FAN }]),
  ),
  start: { path: '/', waitMs: 2500 },
  'sign-up': { path: '/sign-up' },
  'sign-up-brand': { path: '/sign-up?userType=brand' },
  'verify-email': { path: '/verify-email?email=nora@example.com' },
  'finish-sign-up': { path: '/finish-sign-up' },

  'artist-sign-up': { path: '/artist-sign-up' },
  'artist-verify-email': { path: '/artist-verify-email?email=nora@example.com' },
  'artist-finish-sign-up': { path: '/artist-finish-sign-up' },
  'artist-finish-sign-up-another': { as: ARTIST, path: '/artist-finish-sign-up?source=add-artist' },
  'artist-sign-up-success': { as: APPLICANT, step: 'artistSignUpSuccess' },
  'artist-add-phone': { as: APPLICANT, step: 'artistSignUpSuccess', path: '/artist-add-phone' },
  'artist-verification-links': {
    as: APPLICANT,
    step: 'artistSignUpSuccess',
    path: '/artist-verification-links?phoneNumber=%2B4512345678',
  },
  'artist-application-received': { as: APPLICANT, step: 'artistApplicationReceived' },
  'artist-application-received-another': {
    as: ARTIST,
    path: '/artist-application-received?source=add-artist',
  },

  notifications: { as: NEW_FAN, step: 'notifications' },
  'notifications-brand': { as: NEW_BRAND, step: 'notifications' },
  personalize: { as: NEW_FAN, step: 'personalize' },
  'personalize-brand': { as: NEW_BRAND, step: 'personalize' },
  genres: { as: NEW_FAN, step: 'genres' },
  'genres-brand': { as: NEW_BRAND, step: 'genres' },
  'artist-profile-setup': { as: NEW_ARTIST, step: 'artistProfileSetup' },
  'artist-profile-setup-brand': { as: NEW_BRAND, step: 'artistProfileSetup' },
  'subscription-setup': { as: NEW_ARTIST, step: 'artistSubscriptionSetup' },
  'subscription-setup-settings': { as: ARTIST, path: '/subscription-setup?mode=settings' },
  'messages-setup': { as: NEW_ARTIST, step: 'artistMessagesSetup' },
  'messages-setup-settings': { as: ARTIST, path: '/messages-setup?mode=settings' },
  'payouts-setup': { as: NEW_ARTIST, step: 'artistPayoutsSetup' },
  'payout-account-setup': { as: NEW_ARTIST, step: 'artistPayoutAccountSetup' },
  'payout-method-details': {
    as: NEW_ARTIST,
    step: 'artistPayoutAccountSetup',
    path: '/payout-method-details?method=bank&fullName=Lille%20Elg&country=Denmark',
  },
  'follow-artist': { as: NEW_FAN, step: 'followArtist' },
  welcome: { as: NEW_FAN, step: 'welcome' },
  'feed-tour': { as: NEW_FAN, step: 'tutorial' },

  'video-player': { as: FAN, path: `/video-player?id=${seedId('stormelg video Takkernes tid 0')}` },

  'event-detail': {
    as: FAN,
    path: `/event-detail?id=${seedId('tidevandtrio event Lavvande, the whole album 0')}`,
  },
  'event-detail-locked': { as: NEW_FAN, path: `/event-detail?id=${EXCLUSIVE_EVENT}` },
  'event-edit': { as: ARTIST, path: `/feed?activeTab=profile&editEventId=${EXCLUSIVE_EVENT}` },
  'song-edit': {
    as: ARTIST,
    path: `/feed?activeTab=profile&editSongId=${seedId('marenskov song Sidste færge hjem 0')}`,
  },
  'album-edit': {
    as: ARTIST,
    path: `/feed?activeTab=profile&editAlbumId=${seedId('marenskov album Nattens sejlplan 0')}`,
  },

  'artist-subscription': { as: FAN, path: `/artist-subscription?id=${profileId('amaradelorme')}` },
  'artist-subscription-own': { as: FAN, path: `/artist-subscription?id=${profileId('junobrask')}` },

  donation: { as: FAN, path: `/donation?id=${profileId('marenskov')}` },
  'settings-artist': { as: ARTIST, path: '/settings' },
  'settings-earnings-payouts': { as: ARTIST, path: '/settings/earnings-payouts' },
  'settings-request-payout': { as: ARTIST, path: '/settings/request-payout' },
  'settings-payout-history': { as: ARTIST, path: '/settings/payout-history' },

  'artist-profile': { as: FAN, path: `/artist-profile?profileId=${profileId('juno.brask.jazz')}` },
  'artist-profile-own': { as: ARTIST, path: `/artist-profile?profileId=${profileId('marenskov')}` },

  'artist-posts': { as: FAN, path: `/artist-posts?profileId=${profileId('marenskov')}` },
  'artist-videos': { as: FAN, path: `/artist-videos?profileId=${profileId('marenskov')}` },

  'album-detail': { as: FAN, path: `/album-detail?id=${seedId('marenskov album Nattens sejlplan 0')}` },

  likes: {
    as: FAN,
    path: `/likes?type=ALBUM&contentId=${seedId('marenskov album Nattens sejlplan 0')}`,
  },
  'feed-new': { as: NEW_FAN, path: '/feed' },
  'following-none': { as: NEW_FAN, path: '/following' },
  'my-pledges-none': { as: NEW_FAN, path: '/my-pledges' },
  'saved-songs-none': { as: NEW_FAN, path: '/saved-songs' },
  'payment-methods-none': { as: NEW_FAN, path: '/settings/payment-methods' },
  'payment-history-none': { as: NEW_FAN, path: '/settings/payment-history' },

  followers: { as: FAN, path: `/followers?profileId=${profileId('marenskov')}` },
  'artist-subscribers': { as: FAN, path: `/artist-subscribers?profileId=${profileId('marenskov')}` },
  'own-profile': { as: FAN, path: '/feed?activeTab=profile' },
  'own-profile-artist': { as: ARTIST, path: '/feed?activeTab=profile' },
  'own-profile-artist-new': { as: SILENT_ARTIST, path: '/feed?activeTab=profile' },
  'edit-profile-artist': { as: ARTIST, path: '/edit-profile' },
  'user-profile': { as: FAN, path: `/user-profile?profileId=${profileId('frejalund')}` },

  'my-pledges': { as: 'mikkel@fan.test', path: '/my-pledges' },
  'create-pledge-edit': { as: FAN, path: `/create-pledge?editMode=true&id=${ENDED_PLEDGE}` },
  'pledge-detail': { as: FAN, path: `/pledge-detail?id=${PLEDGE}&sourceTab=explore` },
  'pledge-detail-own': { as: FAN, path: `/pledge-detail?id=${ENDED_PLEDGE}` },
  'pledge-contribution': { as: FAN, path: `/pledge-contribution?id=${PLEDGE}` },
  'pledge-contributors': { as: FAN, path: `/pledge-contributors?id=${PLEDGE}` },

  'competition-detail': { as: FAN, path: `/competition-detail?competitionId=${COMPETITION}` },
  'competition-entries': { as: FAN, path: `/competition-entries?competitionId=${COMPETITION}` },
  'competition-winner': { as: FAN, path: `/competition-entries?competitionId=${ENDED_COMPETITION}&ended=1` },
  'competition-entry': {
    as: FAN,
    path: `/competition-entry?competitionId=${COMPETITION}&entryId=${seedId(`entry ${COMPETITION} ${profileId('noah.lindgreen')}`)}`,
  },

  explore: { as: FAN, path: '/feed?activeTab=explore' },
  'genre-artists': { as: FAN, path: '/genre-artists?genre=soul' },

  marketplace: { as: ARTIST, path: '/feed?activeTab=marketplace' },
  'marketplace-brand': { as: BRAND, path: '/feed?activeTab=marketplace' },
  'saved-pitches': { as: ARTIST, path: '/saved-pitches' },
  'pitch-details': { as: ARTIST, path: `/pitch-details?pitchId=${PITCH}` },
  'pitch-details-own': { as: BRAND, path: `/pitch-details?pitchId=${PITCH}` },
  'pitch-applications': { as: BRAND, path: `/pitch-applications?pitchId=${PITCH}` },
  'application-details': {
    as: BRAND,
    path: `/application-details?applicationId=${seedId(`application tidevandtrio ${PITCH}`)}`,
  },
  'submit-pitch': { as: NEW_ARTIST, path: `/submit-pitch?pitchId=${PITCH}` },
  'brand-profile': { as: ARTIST, path: `/brand-profile?profileId=${profileId('kystlinjekaffe')}` },
  'brand-profile-own': { as: BRAND, path: '/feed?activeTab=profile' },

  activity: { as: ARTIST, path: '/feed?activeTab=activity' },
  chats: { as: ARTIST, path: '/feed?activeTab=chats' },
  'dm-access': { as: FAN, path: `/dm-access?id=${profileId('junobrask')}` },
  'dm-access-bundles': { as: FAN, path: `/dm-access?id=${profileId('junobrask')}&bundles=1` },
  'direct-message': {
    as: FAN,
    path: `/direct-message?id=${[profileId('brandon'), profileId('marenskov')].sort().join('_')}`,
  },
};
