import { useRouter } from 'expo-router';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { getImageSource } from '#/core/images/imageSource';
import { ROUTES } from '#/core/navigation/routes';
import { useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { useTranslation } from '#/core/texts/I18nProvider';
import { MEDIA_COLUMNS, toGridRows } from '#/features/catalogue/components/gridRows';
import { MediaRow } from '#/features/catalogue/components/MediaRow';
import { useLibraryPosts } from '#/features/reactions/saves/queries';
import type { LibraryPost } from '#/features/reactions/saves/records';
import { ListScreen } from '#/features/tabs/ListScreen';
import { useLibraryCells } from '../useLibraryCells';

export function SavedPostsScreen() {
  const t = useTranslation('SavedPosts');
  const posts = useReloadOnFocus(useLibraryPosts());

  return (
    <ListScreen
      title={t('title')}
      items={toGridRows(posts.data ?? [], MEDIA_COLUMNS)}
      renderItem={(row) => <SavedPostRow posts={row.items} />}
      query={posts}
      errorText={t('error')}
      emptyText={t('empty')}
      activeTab={BOTTOM_TABS.PROFILE}
    />
  );
}

function SavedPostRow({ posts }: { posts: readonly LibraryPost[] }) {
  const t = useTranslation('SavedPosts.accessibility');
  const router = useRouter();
  const cells = useLibraryCells(
    posts.map(({ text, images, isExclusive, ...post }) => ({
      ...post,
      label: t('open', { title: text ?? '' }),
      image: getImageSource(images[0]),
      text: text ?? '',
      mark: images.length > 1 ? ('severalPictures' as const) : undefined,
      hasStar: isExclusive,
      isLocked: false,
    })),
    'POST',
  );

  return (
    <MediaRow
      cells={cells}
      onPress={({ id: postId, profileId, userId }) =>
        router.push({ pathname: ROUTES.ARTIST_POSTS, params: { postId, profileId, userId } })
      }
    />
  );
}
