import { BOTTOM_TABS } from '#/core/constants/tabs';
import { personPicture } from '#/core/images/personPicture';
import { useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { isArtistRole } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { RowButton } from '#/features/people/lists/RowButton';
import { type ListUser, UserListScreen } from '#/features/people/lists/UserListScreen';
import { useMySubscriptions } from '../queries';
import type { ArtistSubscription } from '../records';
import { useFreeSubscription } from '../useFreeSubscription';
import { useSubscribeToArtist } from '../useSubscribeToArtist';

/** To whom the viewer subscribes. Artists pay nothing, and end a subscription right here. */
export function SubscriptionsScreen() {
  const t = useTranslation('Subscriptions');
  const isArtist = isArtistRole(useSession().user?.role);
  const { data: subscriptions, refetch, errorUpdateCount } = useReloadOnFocus(useMySubscriptions());
  const hasFailed = errorUpdateCount > 0;

  return (
    <UserListScreen
      title={t('title')}
      searchPlaceholder={t('search.placeholder')}
      users={(subscriptions ?? []).filter(({ hasAccess }) => hasAccess).map(toListUser)}
      // They are asked for until they come. Meanwhile the failure stays, rather than coming and going.
      query={{ data: subscriptions, refetch, isError: hasFailed, isFetching: !hasFailed }}
      errorText={t('error')}
      emptyText={t('empty')}
      renderControl={(artist) => (isArtist ? <ToggleButton {...artist} /> : <ManageButton {...artist} />)}
      activeTab={BOTTOM_TABS.PROFILE}
    />
  );
}

function ManageButton({ id, username, displayName, avatar }: ListUser) {
  const t = useTranslation('Subscriptions');
  const openSubscription = useSubscribeToArtist();
  return (
    <RowButton
      title={t('actions.manage')}
      accessibilityLabel={t('accessibility.manage', { username })}
      look="quiet"
      onPress={() => openSubscription(displayName, { id, avatar })}
    />
  );
}

function ToggleButton({ id, username, displayName: name }: ListUser) {
  const t = useTranslation('Subscriptions');
  const { isSubscribed, toggleSubscription } = useFreeSubscription({ id, name });
  return (
    <RowButton
      title={t(isSubscribed ? 'actions.subscribed' : 'actions.subscribe')}
      accessibilityLabel={t('accessibility.manage', { username })}
      look={isSubscribed ? 'done' : 'offer'}
      onPress={toggleSubscription}
    />
  );
}

function toListUser({
  artistProfileId: id,
  artistName,
  artistUsername,
  artistPicture,
}: ArtistSubscription): ListUser {
  return {
    id,
    artistId: id,
    username: artistUsername ?? '',
    displayName: artistName || artistUsername || '',
    avatar: personPicture(artistPicture),
    verified: true,
  };
}
