import { QUERY_KEYS } from '#/core/constants/queryKeys';

/** A fan's subscription to an artist. It counts only while `hasAccess` is true. */
export interface ArtistSubscription {
  id: string;
  artistProfileId: string;
  artistName: string | null;
  artistUsername: string | null;
  artistPicture: string | null;
  isFree: boolean;
  isPaid: boolean;
  status: string | null;
  message: string | null;
  cancelAtPeriodEnd: boolean;
  periodStart: string | null;
  periodEnd: string | null;
  paidThrough: string | null;
  hasAccess: boolean;
  /** Where the fan pays what is outstanding. */
  invoiceUrl: string | null;
  /** When the server said so in answer to a change. Absent from what it lists. */
  toldAt?: number;
}

/** What a month costs a fan, in whole kroner and not in cents. */
export interface SubscriptionPrice {
  id: string;
  profileId: string;
  amount: number;
  currency: string | null;
  /** Whether fans can subscribe at this price. */
  isActive: boolean;
}

export interface ArtistSubscriber {
  userName: string;
  fullName: string;
  avatar: string | null;
}

/** Where the page of an invoice returns to. */
export const SUBSCRIPTION_RETURN_URL = 'rudurivudivi://feed';

export const MY_SUBSCRIPTIONS_QUERY_KEY = ['myArtistSubscriptions'] as const;

export const ARTIST_SUBSCRIBERS_QUERY_KEY = [QUERY_KEYS.ARTISTS, 'subscribers'] as const;

const PRICES = [QUERY_KEYS.SETTINGS, QUERY_KEYS.ARTIST_SUBSCRIPTION_PRICE] as const;

export const SUBSCRIPTION_PRICE_QUERY_KEYS = {
  all: PRICES,
  byProfile: (profileId?: string | null) => (profileId ? ([...PRICES, profileId] as const) : PRICES),
};
