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
