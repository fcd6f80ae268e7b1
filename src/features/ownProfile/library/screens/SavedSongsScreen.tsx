import { useState } from 'react';
import { DEFAULT_ARTIST_NAME } from '#/core/constants/names';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { findByText } from '#/core/search/findByText';
import { useTranslation } from '#/core/texts/I18nProvider';
import {
  type LockedArtist,
  SubscribePrompt,
} from '#/features/payments/subscriptions/components/SubscribePrompt';
import { useLibrarySongs } from '#/features/reactions/saves/queries';
import { ListScreen } from '#/features/tabs/ListScreen';
import { SavedSongRow } from '../components/SavedSongRow';

export function SavedSongsScreen() {
  const t = useTranslation('SavedSongs');
  const songs = useReloadOnFocus(useLibrarySongs());
  const [text, setText] = useState('');
  const [lockedArtist, setLockedArtist] = useState<LockedArtist | null>(null);

  return (
    <>
      <ListScreen
        title={t('title')}
        items={findByText(songs.data ?? [], text, ({ title, mainArtist }) => [title, mainArtist])}
        renderItem={(song) => (
          <SavedSongRow
            song={song}
            onLockedPress={() =>
              setLockedArtist({ id: song.profileId, name: song.mainArtist || DEFAULT_ARTIST_NAME })
            }
          />
        )}
        query={songs}
        errorText={t('error')}
        emptyText={songs.data?.length === 0 ? t('empty') : undefined}
        search={{ placeholder: t('search.placeholder'), text, onChange: setText }}
        activeTab={BOTTOM_TABS.PROFILE}
      />
      <SubscribePrompt artist={lockedArtist} onClose={() => setLockedArtist(null)} />
    </>
  );
}
