/** A fan's call for something from an artist, such as a concert in their town. */
export interface Pledge {
  id: string;
  /** Whose it is. */
  profileId: string;
  title: string;
  description: string;
  /** In kroner. */
  targetAmount: number;
  /** It has ended from this moment on. */
  endDate: string;
  /** As the fan wrote it. */
  location: string | null;
  artistProfileId: string | null;
  cover: string | null;
  createdAt: string;
  updatedAt: string;
}

/** What somebody would pay. There is one of a profile to a pledge. */
export interface PledgeContribution {
  id: string;
  pledgeId: string;
  profileId: string;
  /** In kroner. */
  amount: number;
}
