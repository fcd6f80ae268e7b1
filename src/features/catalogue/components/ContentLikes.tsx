import { StyleSheet, View } from 'react-native';
import { Text } from '#/design/components/Text';
import { Heart } from '#/design/icons/Heart';
import { spacing } from '#/design/tokens';

interface ContentLikesProps {
  /** Empty while they aren't known. */
  likes: string;
  isLiked?: boolean;
  size: number;
  color: string;
}

/** How many like a thing, with a full heart when the viewer does. */
export function ContentLikes({ likes, isLiked = false, size, color }: ContentLikesProps) {
  if (likes === '') return null;
  return (
    <View style={styles.likes}>
      <Heart isLiked={isLiked} size={size} color={color} likedColor={color} />
      <Text variant="link" color={color}>
        {likes}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  likes: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
});
