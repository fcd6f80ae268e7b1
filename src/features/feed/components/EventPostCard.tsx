import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { CardButton } from '#/design/components/CardButton';
import { Text } from '#/design/components/Text';
import { palette, spacing } from '#/design/tokens';
import { formatEventMoment } from '#/features/catalogue/events/eventMoment';
import type { FeedEventPost } from '#/features/catalogue/feedPosts/records';
import type { FeedCardActions } from '../cardActions';
import { MediaCard } from './MediaCard';

export function EventPostCard({ post, actions }: { post: FeedEventPost; actions: FeedCardActions }) {
  const t = useTranslation('Events');
  const tFeed = useTranslation('Feed');
  const { title, location, imageUrl } = post.event;

  return (
    <MediaCard post={post} background={imageUrl} actions={actions}>
      <View style={styles.row}>
        <View style={styles.text}>
          <Text variant="h5" color={palette.white100} numberOfLines={2}>
            {title}
          </Text>
          <Text color={palette.white100}>{formatEventMoment(post.event, t)}</Text>
          <Text color={palette.white100} numberOfLines={1}>
            {location}
          </Text>
        </View>
        <CardButton
          title={t('seeDetails')}
          label={tFeed('accessibility.seeEventDetails', { title })}
          onPress={() => actions.openEvent(post)}
        />
      </View>
    </MediaCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.s3 },
  text: { flex: 1 },
});
