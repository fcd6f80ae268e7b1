import type { ImageSource } from '#/core/images/imageSource';

/** Whom a donation is for. */
export interface DonationArtist {
  name: string;
  image?: ImageSource | null;
  artistProfileId?: string;
  artistUserId?: string;
}

let handedOver: DonationArtist | null = null;

export function setDonationArtist(artist: DonationArtist): void {
  handedOver = artist;
}

/** Once, when the donation screen first renders. */
export function consumeDonationArtist(): DonationArtist | null {
  const artist = handedOver;
  handedOver = null;
  return artist;
}
