import { Pressable } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { BookmarkIcon } from '#/design/icons/BookmarkIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { chosen } from '#/platform/readAloud';
import { useSongBookmark } from './useSongBookmark';

/** Keeps a song of a list in the viewer's library. */
export function SongBookmarkButton({ songId, title }: { songId: string; title: string }) {
  const t = useTranslation('SavedSongs.accessibility');
  const { textPrimary } = useTheme().theme.colors;
  const { isBookmarked, toggleBookmark } = useSongBookmark({ songId });
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t(isBookmarked ? 'unsave' : 'save', { title })}
      {...chosen(isBookmarked)}
      hitSlop={spacing.s2}
      onPress={() => void toggleBookmark()}
      style={({ pressed }) => pressed && { opacity: 0.7 }}
    >
      <BookmarkIcon width={20} height={20} color={textPrimary} fill={isBookmarked ? textPrimary : 'none'} />
    </Pressable>
  );
}
