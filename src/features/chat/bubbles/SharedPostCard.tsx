import { StyleSheet, View } from 'react-native';
import { artistPicture } from '#/core/images/artistPicture';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { radius, spacing } from '#/design/tokens';
import type { SharedPost } from '../records';

interface SharedPostCardProps {
  post: SharedPost;
  color: string;
}

export function SharedPostCard({ post, color }: SharedPostCardProps) {
  const { userAvatar, username, imageUrl, caption } = post;
  return (
    <View style={styles.card}>
      <View style={styles.author}>
        {userAvatar ? <Picture source={artistPicture(userAvatar)} style={styles.avatar} /> : null}
        <Text variant="p2SemiBold" color={color} numberOfLines={1} style={styles.name}>
          {username}
        </Text>
      </View>
      {imageUrl ? <Picture source={artistPicture(imageUrl)} style={styles.picture} /> : null}
      {caption ? (
        <Text variant="p2" color={color} numberOfLines={3}>
          {caption}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: 240, maxWidth: '100%', gap: spacing.s2 },
  author: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  avatar: { width: 22, height: 22, borderRadius: radius.full },
  name: { flex: 1 },
  picture: { width: '100%', height: 200, borderRadius: radius.r4 },
});
