import { SAVED_CONTENT_TYPE } from '#/core/constants/postTypes';
import { useSaves } from './useSaves';

interface SongBookmark {
  songId: string;
  /** What the list that shows the song says, and when it came. */
  initialBookmarked?: boolean;
  knownAt?: number;
}

/** Whether a song is in the viewer's library. Every place that shows the song sees the same. */
export function useSongBookmark({ songId, initialBookmarked = false, knownAt = 0 }: SongBookmark) {
  const { isSaved, toggleSave } = useSaves({
    contentType: SAVED_CONTENT_TYPE.SONG,
    isKnownSaved: () => initialBookmarked,
    knownAt,
  });
  return { isBookmarked: isSaved(songId), toggleBookmark: () => toggleSave(songId) };
}
