import { StyleSheet, View } from 'react-native';
import { formatCount } from '#/core/texts/formatCount';
import { Text } from '#/design/components/Text';
import { Heart } from '#/design/icons/Heart';
import { spacing } from '#/design/tokens';

interface ContentLikesProps {
  /** There is nothing to see while they aren't known. */
  likes: number | undefined;
  isLiked?: boolean;
  size: number;
  color: string;
}

/** How many like a thing, with a full heart when the viewer does. */
export function ContentLikes({ likes, isLiked = false, size, color }: ContentLikesProps) {
  if (likes === undefined) return null;
  return (
    <View style={styles.likes}>
      <Heart isLiked={isLiked} size={size} color={color} likedColor={color} />
      <Text variant="link" color={color}>
        {formatCount(likes)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  likes: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
});
