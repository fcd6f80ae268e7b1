import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { palette } from '#/design/tokens';
import type { FeedSongPost } from '#/features/catalogue/feedPosts/records';
import { UntilSongComes } from '#/features/playback/components/UntilSongComes';
import type { FeedCardActions } from '../cardActions';
import { CoverArt } from './CoverArt';
import { MediaCard } from './MediaCard';

export function SongPostCard({ post, actions }: { post: FeedSongPost; actions: FeedCardActions }) {
  const t = useTranslation('Feed');
  const { title, artist, cover } = post.song;

  return (
    <MediaCard post={post} background={cover} blurRadius={BACKGROUND_BLUR} actions={actions}>
      <CoverArt
        source={cover}
        title={title}
        titleLines={2}
        artist={artist}
        onArtistPress={() => actions.openAuthor(post.author)}
      >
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
  play: { backgroundColor: palette.whiteAlpha50 },
});
