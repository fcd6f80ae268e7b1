import { Pressable, StyleSheet, View } from 'react-native';
import type { ImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { CopyIcon } from '#/design/icons/CopyIcon';
import { PlayOutlineIcon } from '#/design/icons/PlayOutlineIcon';
import { StarIcon } from '#/design/icons/StarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, palette, spacing } from '#/design/tokens';
import { ContentLikes } from './ContentLikes';
import { MEDIA_COLUMNS } from './gridRows';
import { LockedPicture } from './LockedPicture';
import { PictureBadge } from './PictureBadge';

/** A post or a video. */
interface MediaCell {
  id: string;
  label: string;
  image: ImageSource | undefined;
  /** In place of a picture. */
  text?: string;
  /** The sign in its corner. */
  mark?: 'severalPictures' | 'video';
  likes?: number;
  isLiked?: boolean;
  hasStar: boolean;
  isLocked: boolean;
}

interface MediaRowProps<Cell extends MediaCell> {
  cells: readonly Cell[];
  onPress: (cell: Cell) => void;
}

/** Cells share the width of the screen; a short row keeps their size. */
export function MediaRow<Cell extends MediaCell>({ cells, onPress }: MediaRowProps<Cell>) {
  return (
    <View style={styles.row}>
      {Array.from({ length: MEDIA_COLUMNS }, (_, column) => {
        const cell = cells[column];
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: lists hand a row on, and its pictures are kept for the next ones.
          <View key={column} style={styles.column}>
            {cell && <Card {...cell} onPress={() => onPress(cell)} />}
          </View>
        );
      })}
    </View>
  );
}

function Card({
  label,
  image,
  text,
  mark,
  likes,
  isLiked,
  hasStar,
  isLocked,
  onPress,
}: MediaCell & { onPress: () => void }) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isLocked ? `${label}. ${t('premium.subscribeToUnlock')}` : label}
      onPress={onPress}
      style={({ pressed }) => [styles.cell, pressed && { opacity: PRESSED_OPACITY }]}
    >
      {image ? (
        <LockedPicture source={image} lockSize={24} isLocked={isLocked} />
      ) : (
        <View style={[styles.text, { backgroundColor: colors.surfaceDisabled }]}>
          <Text variant="p2" numberOfLines={6}>
            {text}
          </Text>
        </View>
      )}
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
      {likes !== undefined && !isLocked && (
        <PictureBadge corner="bottomLeft">
          <ContentLikes likes={likes} isLiked={isLiked} size={16} color={palette.white100} />
        </PictureBadge>
      )}
    </Pressable>
  );
}

const GAP = spacing.s0;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, paddingHorizontal: spacing.s1, paddingBottom: GAP },
  column: { flex: 1 },
  cell: { aspectRatio: 0.714, overflow: 'hidden' },
  // Between the signs in the corners.
  text: { flex: 1, justifyContent: 'center', paddingHorizontal: spacing.s2, paddingVertical: spacing.s7 },
});
