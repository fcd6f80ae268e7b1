import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { CardButton } from '#/design/components/CardButton';
import { Text } from '#/design/components/Text';
import { palette } from '#/design/tokens';
import type { FeedAlbumPost } from '#/features/catalogue/feedPosts/records';
import type { FeedCardActions } from '../cardActions';
import { CoverArt, LARGEST_NAME_SCALE } from './CoverArt';
import { MediaCard } from './MediaCard';

export function AlbumPostCard({ post, actions }: { post: FeedAlbumPost; actions: FeedCardActions }) {
  const t = useTranslation('Feed');
  const { title, artist, cover } = post.album;

  return (
    <MediaCard post={post} background={cover} blurRadius={BACKGROUND_BLUR} actions={actions}>
      <CoverArt source={cover}>
        <View style={styles.names}>
          <Text
            variant="pSemiBold"
            color={palette.white100}
            numberOfLines={1}
            maxFontSizeMultiplier={LARGEST_NAME_SCALE}
          >
            {title}
          </Text>
          <Text color={palette.white100} numberOfLines={1} maxFontSizeMultiplier={LARGEST_NAME_SCALE}>
            {artist}
          </Text>
        </View>
        <CardButton
          title={t('actions.seeAlbum')}
          label={t('accessibility.seeAlbum', { title })}
          onPress={() => actions.openAlbum(post)}
        />
      </CoverArt>
    </MediaCard>
  );
}

const BACKGROUND_BLUR = 4;

const styles = StyleSheet.create({ names: { flex: 1 } });
