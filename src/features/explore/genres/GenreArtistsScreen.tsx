/*
 * Lists the artists of the genre named in the route. This takes two steps: the slug is looked up
 * among all genres, and the id found there starts the query for artists. The list itself is drawn
 * by FollowingScreen, which gets either the query to follow or just an error text.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { artistPicture } from '#/core/images/artistPicture';
import { resolveProfilePictureUrl } from '#/core/images/imageSource';
import { getRouteParam } from '#/core/navigation/parameters';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useGenres } from '#/features/accounts/genres/queries';
import { FollowingScreen } from '#/features/people/lists/FollowingScreen';
import { openArtist } from '#/features/people/openPerson';
import { findGenreBySlug } from './genreSlug';
import { useArtistsByGenre } from './queries';
import type { GenreArtist } from './records';

/** Who plays one genre. */
export function GenreArtistsScreen() {
  const t = useTranslation('BrowseByGenre');
  const router = useRouter();
  const slug = getRouteParam(useLocalSearchParams().genre);
  const genres = useGenres();
  // Undefined both while the genres load and when none matches; status() tells the two apart by
  // genres.data.
  const genre = findGenreBySlug(genres.data ?? [], slug);
  // The id is null until a genre is found, since the hook can't be called conditionally.
  const artists = useArtistsByGenre(genre?.id ?? null);
  const title = genre?.name ?? t('artistsTitle');

  // The order matters: without a slug nothing can be found, so that comes first. A found genre
  // hands over to the artists' query. Otherwise loaded genres mean an unknown slug, and missing
  // ones mean the genres' query is still what counts.
  const status = () => {
    if (!slug) return { query: null, errorText: t('missingGenre') };
    if (genre) return { query: artists, errorText: t('artistsError') };
    return genres.data
      ? { query: null, errorText: t('genreNotFound') }
      : { query: genres, errorText: t('error') };
  };

  return (
    <FollowingScreen
      translationNamespace="Following"
      title={title}
      users={(artists.data ?? []).map(toListUser)}
      {...status()}
      emptyText={t('artistsEmpty', { genre: title })}
      onUserPress={(artist) => openArtist(router, artist)}
      activeTab={BOTTOM_TABS.EXPLORE}
    />
  );
}

/**
 * Uses || for the name, so an empty full name also falls back to the username. The raw picture is
 * used only if no address could be resolved.
 */
const toListUser = ({ id, username, fullName, profilePictureUrl, profilePicture }: GenreArtist) => ({
  id,
  artistId: id,
  username,
  displayName: fullName || username,
  avatar: artistPicture(resolveProfilePictureUrl(profilePictureUrl) ?? profilePicture),
  verified: true,
});
