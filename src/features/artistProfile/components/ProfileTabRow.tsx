/*
 * Draws one row of an artist's content tab and decides what a press on it does. `ProfileTabRow`
 * picks a component by the row's `kind`, and that component fits the records to the shared row or
 * list item. An item counts as locked just when the viewer is being locked out and the item itself
 * is restricted; a press then calls `onLockedPress` instead of opening anything. Posts, videos,
 * albums and songs also need a `profileId` to open, so on the made-up artist's page pressing them
 * does nothing.
 */
import { useRouter } from 'expo-router';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import type { ArtistAlbum } from '#/features/catalogue/albums/records';
import { AlbumRow } from '#/features/catalogue/components/AlbumRow';
import { MediaRow } from '#/features/catalogue/components/MediaRow';
import type { CompetitionSummary } from '#/features/competitions/records';
import { SongRow } from '#/features/playback/components/SongRow';
import { useSongRows } from '#/features/playback/useMiniPlayer';
import { setSelectedArtist } from '#/features/profiles/selectedArtist';
import { useLikedCells } from '#/features/reactions/likes/queries';
import type { ArtistProfileView } from '../artistProfileView';
import type { TabRow } from '../tabRows';
import { CompetitionListItem } from './CompetitionListItem';
import { EventListItem } from './EventListItem';

/**
 * `Row` is a parameter so that `RowProps` can narrow it to one kind while the other props stay the
 * same.
 */
interface ProfileTabRowProps<Row = TabRow> {
  row: Row;
  profile: ArtistProfileView;
  /** Whether the viewer would have to subscribe for what is exclusive. */
  isLocking: boolean;
  onLockedPress: () => void;
  onCompetitionPress: (competition: CompetitionSummary) => void;
}

/**
 * `RowProps<'song'>` is these props with `row` narrowed to the member of `TabRow` whose `kind` is
 * 'song', so `row.song` can be read without a check.
 */
type RowProps<Kind extends TabRow['kind']> = ProfileTabRowProps<Extract<TabRow, { kind: Kind }>>;

/** What an artist has published, a row at a time. A press opens it, or asks to subscribe. */
export function ProfileTabRow({ row, ...rest }: ProfileTabRowProps) {
  // Each kind has a component of its own because they call different hooks. Calling those inside
  // this switch would change the order of hooks whenever `row.kind` changed.
  switch (row.kind) {
    case 'posts':
      return <PostsRow row={row} {...rest} />;
    case 'videos':
      return <VideosRow row={row} {...rest} />;
    case 'albums':
      return <AlbumsRow row={row} {...rest} />;
    case 'song':
      return <ArtistSongRow row={row} {...rest} />;
    case 'event':
      return <EventRow row={row} {...rest} />;
    case 'competition':
      return <CompetitionRow row={row} {...rest} />;
  }
}

/** The artist of the tour: the server knows nothing of what that page shows. */
const isMadeUp = ({ profileId }: ArtistProfileView) => !profileId;

/**
 * An id that is missing is left out altogether, since spreading a falsy value adds no key to the
 * params.
 */
const artistParams = ({ name, profileId, userId }: ArtistProfileView) => ({
  name,
  ...(profileId && { profileId }),
  ...(userId && { userId }),
});

function PostsRow({ row, profile, isLocking, onLockedPress }: RowProps<'posts'>) {
  const t = useTranslation('Feed.artistProfile.tabs');
  const router = useRouter();
  // The fields after the spread replace the post's own. `isLocked` turns from "is restricted" into
  // "is closed to this viewer": a restricted post with `isLocking` false ends up unlocked. A
  // caption of nothing but spaces gives way to the general label.
  const cells = useLikedCells(row.posts, 'POST', isMadeUp(profile)).map((post) => ({
    ...post,
    label: post.caption.trim() || t('postImageAlt'),
    image: post.images[0],
    text: post.caption,
    mark: post.images.length > 1 ? ('severalPictures' as const) : undefined,
    isLocked: isLocking && post.isLocked,
  }));
  const open = ({ id: postId, isLocked }: { id: string; isLocked: boolean }) => {
    if (isLocked) onLockedPress();
    else if (profile.profileId) {
      router.push({ pathname: ROUTES.ARTIST_POSTS, params: { postId, ...artistParams(profile) } });
    }
  };
  return <MediaRow cells={cells} onPress={open} />;
}

function VideosRow({ row, profile, isLocking, onLockedPress }: RowProps<'videos'>) {
  const router = useRouter();
  const cells = useLikedCells(row.videos, 'VIDEO', isMadeUp(profile)).map((video) => ({
    ...video,
    label: video.title,
    mark: 'video' as const,
    isLocked: isLocking && video.isLocked,
  }));
  const open = ({ id: videoId, isLocked }: { id: string; isLocked: boolean }) => {
    const { profileId: id, userId, name, avatar } = profile;
    if (isLocked) onLockedPress();
    else if (id) {
      // Set before the push, so that the selection is in place when the next screen renders. It
      // carries the avatar, which the route params lack.
      setSelectedArtist({ id, userId, name, avatar });
      router.push({ pathname: ROUTES.ARTIST_VIDEOS, params: { videoId, ...artistParams(profile) } });
    }
  };
  return <MediaRow cells={cells} onPress={open} />;
}

function AlbumsRow({ row, profile, isLocking, onLockedPress }: RowProps<'albums'>) {
  const router = useRouter();
  const albums = useLikedCells(row.albums, 'ALBUM', isMadeUp(profile)).map((album) => ({
    ...album,
    artist: profile.name,
    hasStar: album.favorite,
    isLocked: isLocking && album.isLocked,
  }));
  const open = ({ id, title, isLocked }: ArtistAlbum) => {
    const { profileId, userId, name } = profile;
    if (isLocked) onLockedPress();
    else if (profileId) {
      // Unlike posts and videos, an album gets the artist's name as `artist` and no `profileId`.
      const params = { id, title, artist: name, ...(userId && { userId }) };
      router.push({ pathname: ROUTES.ALBUM_DETAIL, params });
    }
  };
  return <AlbumRow albums={albums} onPress={open} />;
}

function ArtistSongRow({ row, profile, isLocking, onLockedPress }: RowProps<'song'>) {
  const { pressSong } = useSongRows();
  // The hook works on lists, so the single song is wrapped in one and taken out again; should no
  // element come back, the row's own song is shown.
  const [liked] = useLikedCells([row.song], 'SONG', isMadeUp(profile));
  const song = liked ?? row.song;
  const isLocked = isLocking && song.locked;
  const press = () => {
    if (isLocked) onLockedPress();
    else if (profile.profileId) pressSong(song.id, profile.profileId);
  };
  // `row.index` counts from 0, so the song at index 0 is numbered 1. A locked song can't be saved
  // either.
  return (
    <SongRow
      song={song}
      number={row.index + 1}
      picture={song.image}
      detail={song.duration}
      likes={song.likes}
      isLiked={song.isLiked}
      isExclusive={song.isExclusive}
      isLocked={isLocked}
      canSave={!isLocked}
      onPress={press}
    />
  );
}

function EventRow({ row: { event }, isLocking, onLockedPress }: RowProps<'event'>) {
  const router = useRouter();
  // Exclusiveness alone marks an event as restricted. It opens by its own id, so no `profileId` is
  // asked for.
  const isLocked = isLocking && event.isExclusive;
  const open = () => router.push({ pathname: ROUTES.EVENT_DETAIL, params: { id: event.id } });
  return <EventListItem event={event} isLocked={isLocked} onPress={isLocked ? onLockedPress : open} />;
}

function CompetitionRow({
  row: { competition },
  isLocking,
  onLockedPress,
  onCompetitionPress,
}: RowProps<'competition'>) {
  // The whole competition is handed to the caller, which decides how to open it; this row doesn't
  // navigate.
  const isLocked = isLocking && competition.isExclusive;
  return (
    <CompetitionListItem
      competition={competition}
      isLocked={isLocked}
      onPress={isLocked ? onLockedPress : () => onCompetitionPress(competition)}
    />
  );
}
