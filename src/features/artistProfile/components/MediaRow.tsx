/*
 * Lays out one row of a grid of pictures, each of which can be pressed and carries small badges in
 * its corners. The row always creates the full number of columns and fills them from its cells by
 * position. What a cell shows follows from its data: being locked adds the star, hides the likes
 * and extends the spoken label. A press hands the cell's id back to the caller, for locked cells
 * too.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { ImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { CopyIcon } from '#/design/icons/CopyIcon';
import { PlayOutlineIcon } from '#/design/icons/PlayOutlineIcon';
import { StarIcon } from '#/design/icons/StarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, spacing } from '#/design/tokens';
import { MEDIA_COLUMNS } from '../tabRows';
import { LockedPicture } from './LockedPicture';
import { PictureBadge } from './PictureBadge';
import { ProfileLikes } from './ProfileLikes';

/** A post or a video. */
export interface MediaCell {
  id: string;
  label: string;
  image: ImageSource;
  /** The sign in its corner. */
  mark?: 'severalPictures' | 'video';
  /**
   * Text that is ready to show; an empty one leaves the badge out.
   */
  likes: string;
  isLiked?: boolean;
  hasStar: boolean;
  isLocked: boolean;
}

interface MediaRowProps {
  /**
   * At most MEDIA_COLUMNS cells are drawn; further ones are ignored, so the caller has to split
   * its list into rows first.
   */
  cells: readonly MediaCell[];
  onPress: (id: string) => void;
}

/** Cells share the width of the screen; a short row keeps their size. */
export function MediaRow({ cells, onPress }: MediaRowProps) {
  return (
    <View style={styles.row}>
      {Array.from({ length: MEDIA_COLUMNS }, (_, column) => {
        // Undefined beyond the end of a short row. Its column is still rendered, empty, and takes
        // its share: with three columns and two cells, each picture keeps a third of the width.
        const cell = cells[column];
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: lists hand a row on, and its pictures are kept for the next ones.
          <View key={column} style={styles.column}>
            {cell && <Cell {...cell} onPress={onPress} />}
          </View>
        );
      })}
    </View>
  );
}

function Cell({
  id,
  label,
  image,
  mark,
  likes,
  isLiked,
  hasStar,
  isLocked,
  onPress,
}: MediaCell & Pick<MediaRowProps, 'onPress'>) {
  // The locked label needs a text from the premium branch, so the scope is 'Feed' and not one of
  // the profile's own.
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isLocked ? `${label}. ${t('premium.subscribeToUnlock')}` : label}
      onPress={() => onPress(id)}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
    >
      <LockedPicture source={image} lockSize={24} isLocked={isLocked} />
      {mark && (
        <PictureBadge corner="topRight">
          {mark === 'video' ? (
            <PlayOutlineIcon width={16} height={16} color={palette.white100} />
          ) : (
            <CopyIcon width={16} height={16} color={palette.white100} />
          )}
        </PictureBadge>
      )}
      {(hasStar || isLocked) && (
        <PictureBadge corner="topLeft">
          <StarIcon width={16} height={16} color={colors.primary} fill={colors.primary} />
        </PictureBadge>
      )}
      {likes !== '' && !isLocked && (
        <PictureBadge corner="bottomLeft">
          <ProfileLikes likes={likes} isLiked={isLiked} size={16} color={palette.white100} />
        </PictureBadge>
      )}
    </Pressable>
  );
}

/**
 * Used between the columns and below each row, so the spaces in the grid are equal in both
 * directions.
 */
const GAP = spacing.s0;

/**
 * The aspect ratio is width divided by height: a cell 100 wide becomes about 140 high. The height
 * thus follows from the column's width, with no need to measure the screen.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, paddingHorizontal: spacing.s1, paddingBottom: GAP },
  column: { flex: 1 },
  cell: { aspectRatio: 0.714, overflow: 'hidden' },
  pressed: { opacity: 0.8 },
});
