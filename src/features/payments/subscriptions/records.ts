import type { ImageSource } from '#/core/images/imageSource';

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
}

/** An artist in the registry of those that the signed-in person subscribes to. */
export interface SubscribedArtist {
  /** The artist's profile id. Undefined when whoever reported the subscription didn't know it. */
  id?: string;
  /** Without "@". */
  username: string;
  displayName: string;
  avatar: ImageSource;
  verified: boolean;
}

export const MY_SUBSCRIPTIONS_QUERY_KEY = 'myArtistSubscriptions';
