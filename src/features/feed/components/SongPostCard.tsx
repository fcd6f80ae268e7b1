import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { palette } from '#/design/tokens';
import type { FeedSongPost } from '#/features/catalogue/feedPosts/records';
import { UntilSongComes } from '#/features/playback/components/UntilSongComes';
import type { FeedCardActions } from '../cardActions';
import { CoverArt, LARGEST_NAME_SCALE } from './CoverArt';
import { MediaCard } from './MediaCard';

export function SongPostCard({ post, actions }: { post: FeedSongPost; actions: FeedCardActions }) {
  const t = useTranslation('Feed');
  const { title, artist, cover } = post.song;

  return (
    <MediaCard post={post} background={cover} blurRadius={BACKGROUND_BLUR} actions={actions}>
      <CoverArt source={cover}>
        <View style={styles.names}>
          <Text
            variant="pSemiBold"
            color={palette.white100}
            numberOfLines={2}
            maxFontSizeMultiplier={LARGEST_NAME_SCALE}
          >
            {title}
          </Text>
          <Text
            role="button"
            color={palette.white100}
            numberOfLines={1}
            maxFontSizeMultiplier={LARGEST_NAME_SCALE}
            onPress={() => actions.openAuthor(post.author)}
          >
            {artist}
          </Text>
        </View>
        <IconButton
          label={t('accessibility.playSong', { title, artist })}
          circle={32}
          takesQuickPresses
          style={styles.play}
          onPress={() => actions.playSong(post)}
        >
          <UntilSongComes songId={post.song.id} color={palette.white100}>
            <PlayIcon width={10} height={10} color={palette.white100} />
          </UntilSongComes>
        </IconButton>
      </CoverArt>
    </MediaCard>
  );
}

const BACKGROUND_BLUR = 8;

const styles = StyleSheet.create({
  names: { flex: 1 },
  play: { backgroundColor: palette.whiteAlpha50 },
});
