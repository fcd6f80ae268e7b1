/*
 * Joins the suggested artists to the general screen for lists of users, and decides by the
 * viewer's role where a press leads. Fans go to the access screen, everybody else straight to the
 * conversation.
 */
import { useRouter } from 'expo-router';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { ROUTES } from '#/core/navigation/routes';
import { isFanRole } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { UserListScreen } from '#/features/people/lists/UserListScreen';
import { type SuggestedArtistItem, useSuggestedList } from './useSuggestedList';

/** Whom to write to. Fans are first shown what that costs. */
export function SuggestedList() {
  const t = useTranslation('Chats');
  const router = useRouter();
  const isFan = isFanRole(useSession().user?.role);
  const { artists, query } = useSuggestedList();

  const open = ({ id, displayName, avatarUri }: SuggestedArtistItem) => {
    // Without a picture the key `avatar` is absent, rather than present with an undefined value.
    const params = { id, name: displayName, ...(avatarUri && { avatar: avatarUri }) };
    // Here `id` is the artist's profile id, not a conversation's. Only the conversation's route
    // gets it a second time, as `profileId`.
    if (isFan) router.push({ pathname: ROUTES.DM_ACCESS, params });
    else router.push({ pathname: ROUTES.DIRECT_MESSAGE, params: { ...params, profileId: id } });
  };

  return (
    <UserListScreen
      title={t('title')}
      searchLabel={t('to')}
      searchPlaceholder={t('search')}
      heading={t('suggested')}
      users={artists}
      query={query}
      errorText={t('error')}
      emptyText={t('noResults')}
      notFoundText={t('noResults')}
      onUserPress={open}
      activeTab={BOTTOM_TABS.CHATS}
    />
  );
}
