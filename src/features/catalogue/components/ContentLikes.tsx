import { StyleSheet, View } from 'react-native';
import { Text } from '#/design/components/Text';
import { HeartIcon } from '#/design/icons/HeartIcon';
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
      <HeartIcon width={size} height={size} color={color} fill={isLiked ? color : 'none'} />
      <Text variant="link" color={color}>
        {likes}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  likes: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
});
