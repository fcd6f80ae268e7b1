import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { BookmarkIcon } from '#/design/icons/BookmarkIcon';
import { useSongBookmark } from './useSongBookmark';

/** Keeps a song of a list in the viewer's library. */
export function SongBookmarkButton({ songId, title }: { songId: string; title: string }) {
  const t = useTranslation('SavedSongs.accessibility');
  const { isBookmarked, toggleBookmark } = useSongBookmark({ songId });
  return (
    <IconButton
      Icon={BookmarkIcon}
      label={t(isBookmarked ? 'unsave' : 'save', { title })}
      isOn={isBookmarked}
      onPress={() => void toggleBookmark()}
    />
  );
}
