import { SAVED_CONTENT_TYPE } from '#/core/constants/postTypes';
import { useLibrarySongs } from './queries';
import { useSave } from './useSaves';

interface SongBookmark {
  songId: string;
  /** What the list that shows the song says. Without it the library is asked. */
  initialBookmarked?: boolean;
  /** When that list came. */
  knownAt?: number;
}

/** Whether a song is in the viewer's library. Every place that shows the song sees the same. */
export function useSongBookmark({ songId, initialBookmarked, ...list }: SongBookmark) {
  const knownAt = (initialBookmarked !== undefined && list.knownAt) || 0;
  const library = useLibrarySongs({ enabled: initialBookmarked === undefined });
  const isInLibrary = library.data?.some(({ id }) => id === songId) ?? false;
  const isLibraryNewer = library.dataUpdatedAt > knownAt;
  const { isSaved, toggleSave } = useSave({
    contentId: songId,
    contentType: SAVED_CONTENT_TYPE.SONG,
    isKnownSaved: isLibraryNewer ? isInLibrary : (initialBookmarked ?? false),
    knownAt: Math.max(library.dataUpdatedAt, knownAt),
  });
  return { isBookmarked: isSaved, toggleBookmark: toggleSave };
}
