import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import type { ArtistProfileView } from './artistProfileView';

const { artist3, tourPhoto, tourSong, tourAlbum, tourVideo } = SHIPPED_PICTURES;

/** The made-up artist whose profile the tour shows. Nothing on it can be pressed. */
export const getTutorialArtistProfile = (): ArtistProfileView => ({
  name: 'Mira Solberg',
  handle: '@mirasolberg',
  avatar: artist3,
  location: 'Copenhagen, Denmark',
  isVerified: true,
  bio: 'Official profile of Mira Solberg on Tolvenrik. Singer, songwriter and music producer.',
  websiteDisplay: 'mirasolberg.example',
  websiteUrl: 'https://mirasolberg.example',
  followersCount: '24.6k',
  subscribersCount: '3.2k',
  uploadsCount: '4',
  posts: [
    {
      id: 'tutorial-post-1',
      images: [tourPhoto],
      caption: 'Last night in Aarhus. Thank you!',
      createdAt: '2026-01-01T12:00:00.000Z',
      likes: 1240,
      comments: 84,
      hasStar: false,
      isLocked: false,
      isLiked: false,
    },
  ],
  songs: [
    {
      id: 'tutorial-song-1',
      title: 'Harbour Lights',
      image: tourSong,
      likes: 3400,
      duration: '3:58',
      favorite: true,
      locked: false,
      isExclusive: false,
    },
  ],
  albums: [
    {
      id: 'tutorial-album-1',
      title: 'Half Past Summer',
      image: tourAlbum,
      likes: 4800,
      favorite: true,
      isLocked: false,
    },
  ],
  videos: [
    {
      id: 'tutorial-video-1',
      title: 'Live at the Old Gasworks',
      createdAt: '2026-01-01T12:00:00.000Z',
      image: tourVideo,
      videoUrl: '',
      likes: 2100,
      comments: 142,
      hasStar: false,
      isExclusive: false,
      isLocked: false,
    },
  ],
});
