import { useTranslation } from '#/core/texts/I18nProvider';
import { CardButton } from '#/design/components/CardButton';
import type { FeedAlbumPost } from '#/features/catalogue/feedPosts/records';
import type { FeedCardActions } from '../cardActions';
import { CoverArt } from './CoverArt';
import { MediaCard } from './MediaCard';

export function AlbumPostCard({ post, actions }: { post: FeedAlbumPost; actions: FeedCardActions }) {
  const t = useTranslation('Feed');
  const { title, artist, cover } = post.album;

  return (
    <MediaCard post={post} background={cover} blurRadius={BACKGROUND_BLUR} actions={actions}>
      <CoverArt source={cover} title={title} titleLines={1} artist={artist}>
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
