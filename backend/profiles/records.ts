import type { Application } from '../accounts/records';

export interface Place {
  name: string;
  /** Null when unknown. */
  coordinates: { latitude: number; longitude: number } | null;
}

export interface MessageBundle {
  id: string;
  name: string;
  messageCount: number;
  /** In Danish kroner. */
  price: number;
  /** Whether fans can buy it. */
  isActive: boolean;
  /** The artist has taken it off the list for good. */
  isRetired: boolean;
}

/** What others see of somebody. A user has one; an artist's address may own several. */
export interface Profile {
  id: string;
  userId: string;
  username: string;
  fullName: string;
  bio: string;
  link: string;
  place: Place | null;
  /** A key in our store, or an address. */
  picture: string | null;
  genreIds: string[];
  wantsNotifications: boolean;
  /** In which fans buy messages to the artist. Without an active one they can't write. */
  messageBundles: MessageBundle[];
  /** What a month costs a subscriber, in Danish kroner. */
  subscriptionPrice: number | null;
  /** Only artists apply, and only they can wait for approval. */
  application: Application | null;
  isApproved: boolean;
  createdAt: string;
}
