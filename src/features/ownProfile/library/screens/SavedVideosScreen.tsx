import { useRouter } from 'expo-router';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { getImageSource } from '#/core/images/imageSource';
import { ROUTES } from '#/core/navigation/routes';
import { useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { useTranslation } from '#/core/texts/I18nProvider';
import { MEDIA_COLUMNS, toGridRows } from '#/features/catalogue/components/gridRows';
import { MediaRow } from '#/features/catalogue/components/MediaRow';
import { useLibraryVideos } from '#/features/reactions/saves/queries';
import type { LibraryVideo } from '#/features/reactions/saves/records';
import { ListScreen } from '#/features/tabs/ListScreen';
import { useLibraryCells } from '../useLibraryCells';

export function SavedVideosScreen() {
  const t = useTranslation('SavedVideos');
  const videos = useReloadOnFocus(useLibraryVideos());

  return (
    <ListScreen
      title={t('title')}
      items={toGridRows(videos.data ?? [], MEDIA_COLUMNS)}
      renderItem={(row) => <SavedVideoRow videos={row.items} />}
      query={videos}
      errorText={t('error')}
      emptyText={t('empty')}
      activeTab={BOTTOM_TABS.PROFILE}
    />
  );
}

function SavedVideoRow({ videos }: { videos: readonly LibraryVideo[] }) {
  const t = useTranslation('SavedVideos.accessibility');
  const router = useRouter();
  const cells = useLibraryCells(
    videos.map(({ title, coverImageUrl, isExclusive, ...video }) => ({
      ...video,
      label: t('play', { title }),
      image: getImageSource(coverImageUrl),
      text: title,
      mark: 'video' as const,
      hasStar: isExclusive,
      isLocked: false,
    })),
    'VIDEO',
  );

  return (
    <MediaRow
      cells={cells}
      onPress={({ id: videoId, profileId, userId }) =>
        router.push({ pathname: ROUTES.ARTIST_VIDEOS, params: { videoId, profileId, userId } })
      }
    />
  );
}
