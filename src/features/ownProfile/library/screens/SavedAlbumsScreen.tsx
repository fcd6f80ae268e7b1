import { useRouter } from 'expo-router';
import { useState } from 'react';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { artistPicture } from '#/core/images/artistPicture';
import { ROUTES } from '#/core/navigation/routes';
import { useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { findByText } from '#/core/search/findByText';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AlbumRow } from '#/features/catalogue/components/AlbumRow';
import { ALBUM_COLUMNS, toGridRows } from '#/features/catalogue/components/gridRows';
import { useLibraryAlbums } from '#/features/reactions/saves/queries';
import type { LibraryAlbum } from '#/features/reactions/saves/records';
import { ListScreen } from '#/features/tabs/ListScreen';
import { useLibraryCells } from '../useLibraryCells';

export function SavedAlbumsScreen() {
  const t = useTranslation('SavedAlbums');
  const albums = useReloadOnFocus(useLibraryAlbums());
  const [text, setText] = useState('');
  const found = findByText(albums.data ?? [], text, ({ title, mainArtists }) => [title, mainArtists]);

  return (
    <ListScreen
      title={t('title')}
      items={toGridRows(found, ALBUM_COLUMNS)}
      renderItem={(row) => <SavedAlbumRow albums={row.items} />}
      query={albums}
      errorText={t('error')}
      emptyText={albums.data?.length === 0 ? t('empty') : undefined}
      search={{ placeholder: t('search.placeholder'), text, onChange: setText }}
      activeTab={BOTTOM_TABS.PROFILE}
    />
  );
}

function SavedAlbumRow({ albums }: { albums: readonly LibraryAlbum[] }) {
  const router = useRouter();
  const cells = useLibraryCells(
    albums.map(({ id, title, mainArtists, artWorkUrl, isExclusive }) => ({
      id,
      title,
      artist: mainArtists?.trim() ?? '',
      image: artistPicture(artWorkUrl),
      hasStar: isExclusive,
      isLocked: false,
    })),
    'ALBUM',
  );

  return (
    <AlbumRow
      albums={cells}
      onPress={({ id, title, artist }) =>
        router.push({ pathname: ROUTES.ALBUM_DETAIL, params: { id, title, artist } })
      }
    />
  );
}
