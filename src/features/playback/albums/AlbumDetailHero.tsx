import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { formatCount } from '#/core/texts/formatCount';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericBottomSheet } from '#/design/components/GenericBottomSheet';
import { IconButton } from '#/design/components/IconButton';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { AlbumPlayIcon } from '#/design/icons/AlbumPlayIcon';
import { BookmarkIcon } from '#/design/icons/BookmarkIcon';
import { Heart } from '#/design/icons/Heart';
import { ShuffleIcon } from '#/design/icons/ShuffleIcon';
import { StarIcon } from '#/design/icons/StarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import type { AlbumDetailUI } from '#/features/catalogue/albums/records';
import { usePostLikes } from '#/features/reactions/likes/queries';
import { useLibraryAlbums } from '#/features/reactions/saves/queries';
import { useSave } from '#/features/reactions/saves/useSaves';
import { ClampedText } from './ClampedText';

interface AlbumDetailHeroProps {
  album: AlbumDetailUI;
  hasStar: boolean;
  /** There is nothing to play. */
  isEmpty: boolean;
  onPlay: () => void;
  onShuffle: () => void;
}

/** What the album is, and what one does with all of it. */
export function AlbumDetailHero({ album, hasStar, isEmpty, onPlay, onShuffle }: AlbumDetailHeroProps) {
  const t = useTranslation('Feed.albumDetail');
  const { colors } = useTheme().theme;
  const [isWholeShown, setIsWholeShown] = useState(false);
  const { likes, isLiked, toggle } = usePostLikes({ contentId: album.id, type: 'ALBUM' });
  const library = useLibraryAlbums();
  const { isSaved, toggleSave } = useSave({
    contentId: album.id,
    contentType: 'ALBUM',
    isKnownSaved: library.data?.some(({ id }) => id === album.id) ?? false,
    knownAt: library.dataUpdatedAt,
  });
  const { title, artist, cover, year, description } = album;

  return (
    <View style={styles.hero}>
      <View style={styles.top}>
        <Picture source={cover} style={styles.cover} />
        <View style={styles.facts}>
          <View style={styles.line}>
            <Text variant="h5" role="heading" numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            {hasStar && <StarIcon width={17} height={17} color={colors.primary} fill={colors.primary} />}
          </View>
          <Text variant="p2" color={colors.textSecondary}>
            {[year, t('title')].filter(Boolean).join(' · ')}
          </Text>
          <Text numberOfLines={1}>{artist}</Text>
          {likes !== undefined && (
            <View style={styles.line}>
              <Heart isLiked={false} size={16} color={colors.textSecondary} />
              <Text variant="p2" color={colors.textSecondary}>
                {formatCount(likes)}
              </Text>
            </View>
          )}
          <View style={styles.buttons}>
            <IconButton
              label={t('playAlbum')}
              look="round"
              circle={39}
              disabled={isEmpty}
              takesQuickPresses
              onPress={onPlay}
            >
              <AlbumPlayIcon width={13} height={15} color={colors.textPrimary} />
            </IconButton>
            <IconButton
              Icon={ShuffleIcon}
              label={t('shuffleAlbum')}
              size={21}
              look="round"
              circle={39}
              disabled={isEmpty}
              takesQuickPresses
              onPress={onShuffle}
            />
            <IconButton
              label={t(isLiked ? 'removeLoveAlbum' : 'loveAlbum')}
              look="round"
              circle={39}
              onPress={() => void toggle()}
            >
              <Heart isLiked={isLiked} size={20} color={colors.textPrimary} />
            </IconButton>
            <IconButton
              Icon={BookmarkIcon}
              label={t(isSaved ? 'unsaveAlbum' : 'saveAlbum')}
              look="round"
              circle={39}
              isOn={isSaved}
              onPress={() => void toggleSave()}
            />
          </View>
        </View>
      </View>
      {description !== '' && (
        <ClampedText
          text={description}
          maxLines={3}
          moreLabel={t('showMore')}
          onMore={() => setIsWholeShown(true)}
        />
      )}
      <GenericBottomSheet
        label={title}
        isOpen={isWholeShown}
        onClose={() => setIsWholeShown(false)}
        snapPoints={['35%']}
        // The text scrolls; the sheet is pulled by its handle.
        enableContentPanningGesture={false}
        backgroundColor={colors.backgroundSecondary}
        handleIndicatorColor={colors.inputBorder}
      >
        <ScrollView contentContainerStyle={styles.whole}>
          <Text>{description}</Text>
        </ScrollView>
      </GenericBottomSheet>
    </View>
  );
}

const COVER_SIZE = 139;

const styles = StyleSheet.create({
  hero: { gap: spacing.s4, padding: spacing.s4 },
  top: { flexDirection: 'row', gap: spacing.s4 },
  cover: { width: COVER_SIZE, height: COVER_SIZE, borderRadius: radius.r5 },
  facts: { flex: 1, gap: spacing.s0, minHeight: COVER_SIZE },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  title: { flexShrink: 1 },
  buttons: { flexGrow: 1, flexDirection: 'row', alignItems: 'flex-end', gap: spacing.s1 },
  whole: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s8 },
});
