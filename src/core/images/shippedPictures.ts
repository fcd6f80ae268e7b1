import type { ImageSource } from './imageSource';

/**
 * The pictures that ship with the app. What is stored keeps a picture's name: its handle is the bundler's and
 * stands for another picture in the next build. So a name, once given, stays.
 */
export const SHIPPED_PICTURES = {
  /** The wordmark in white, 340 by 40 points. */
  logo: require('#/assets/pictures/logo.png') as ImageSource,
  /** Behind the choice of fan, artist or brand. */
  accountKinds: require('#/assets/pictures/accountKinds.jpg') as ImageSource,
  /** Behind the sign-up, code and name screens of everybody. */
  signUp: require('#/assets/pictures/signUp.jpg') as ImageSource,
  notifications: require('#/assets/pictures/notifications.jpg') as ImageSource,
  artistCollage: require('#/assets/pictures/artistCollage.jpg') as ImageSource,
  applicationReceived: require('#/assets/pictures/applicationReceived.jpg') as ImageSource,
  /** On the card that offers the tour. */
  welcome: require('#/assets/pictures/welcome.jpg') as ImageSource,

  emptyFeedLeft: require('#/assets/pictures/emptyFeedLeft.jpg') as ImageSource,
  emptyFeedRight: require('#/assets/pictures/emptyFeedRight.jpg') as ImageSource,
  emptyFeedFront: require('#/assets/pictures/emptyFeedFront.jpg') as ImageSource,

  /** Five made-up artists. */
  artist1: require('#/assets/pictures/artist1.jpg') as ImageSource,
  artist2: require('#/assets/pictures/artist2.jpg') as ImageSource,
  artist3: require('#/assets/pictures/artist3.jpg') as ImageSource,
  artist4: require('#/assets/pictures/artist4.jpg') as ImageSource,
  artist5: require('#/assets/pictures/artist5.jpg') as ImageSource,
  /** The same head as `noProfilePicture`, large enough for a missing cover or artwork. */
  fallbackArtist: require('#/assets/pictures/fallbackArtist.jpg') as ImageSource,
  noProfilePicture: require('#/assets/pictures/noProfilePicture.jpg') as ImageSource,
  /** In place of an event's or a pitch's missing cover. */
  event: require('#/assets/pictures/event.jpg') as ImageSource,

  /** What the sample artist of the tour has published. */
  tourPhoto: require('#/assets/pictures/tourPhoto.jpg') as ImageSource,
  tourSong: require('#/assets/pictures/tourSong.jpg') as ImageSource,
  tourAlbum: require('#/assets/pictures/tourAlbum.jpg') as ImageSource,
  tourVideo: require('#/assets/pictures/tourVideo.jpg') as ImageSource,
};

/** The name of a shipped picture; nothing for any other picture. */
export function pictureName(picture: unknown): string | undefined {
  return Object.entries(SHIPPED_PICTURES).find(([, shipped]) => shipped === picture)?.[0];
}

/** Nothing for a name that this build doesn't have. */
export function pictureByName(name: string): ImageSource | undefined {
  return Object.hasOwn(SHIPPED_PICTURES, name)
    ? SHIPPED_PICTURES[name as keyof typeof SHIPPED_PICTURES]
    : undefined;
}
