import { artistPicture } from '#/core/images/artistPicture';
import { usePremiumLock } from '#/features/payments/subscriptions/premiumLock';
import { SongRow } from '#/features/playback/components/SongRow';
import { useSongRows } from '#/features/playback/useMiniPlayer';
import type { LibrarySong } from '#/features/reactions/saves/records';
import { useLibraryCells } from '../useLibraryCells';

interface SavedSongRowProps {
  song: LibrarySong;
  onLockedPress: () => void;
}

/** A subscription may have ended since the song was saved, or the song has become exclusive. */
export function SavedSongRow({ song, onLockedPress }: SavedSongRowProps) {
  const { id, artWorkUrl, isExclusive, profileId, userId } = song;
  const artist = song.mainArtist ?? '';
  const isLocked = usePremiumLock({ author: { name: artist, profileId, userId }, isExclusive });
  const { pressSong } = useSongRows();
  const [cell] = useLibraryCells([{ id }], 'SONG');
  return (
    <SongRow
      song={song}
      picture={artistPicture(artWorkUrl)}
      detail={artist}
      likes={cell?.likes}
      isLiked={cell?.isLiked}
      isExclusive={isExclusive}
      isLocked={isLocked}
      onPress={isLocked ? onLockedPress : () => pressSong(id, profileId)}
    />
  );
}
