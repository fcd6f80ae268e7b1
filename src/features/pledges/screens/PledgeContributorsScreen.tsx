import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { personPicture } from '#/core/images/personPicture';
import { getRouteParam } from '#/core/navigation/parameters';
import { useTranslation } from '#/core/texts/I18nProvider';
import { UserListScreen } from '#/features/people/lists/UserListScreen';
import type { ProfileSheetUser } from '#/features/people/openPerson';
import { UserProfileSheets } from '#/features/reactions/personSheets/UserProfileSheets';
import { usePledgeContributors } from '../queries';

export function PledgeContributorsScreen() {
  const t = useTranslation('PledgeContributors');
  const pledgeId = getRouteParam(useLocalSearchParams().id);
  const [search, setSearch] = useState('');
  const contributors = usePledgeContributors(pledgeId, search);
  const [person, setPerson] = useState<ProfileSheetUser | null>(null);

  return (
    <>
      <UserListScreen
        title={t('title')}
        searchPlaceholder={t('search.placeholder')}
        onSearchChange={setSearch}
        users={(contributors.data ?? []).map(({ profileId, username, name, avatar }, index) => ({
          id: profileId || username || String(index),
          profileId,
          username,
          displayName: name || username,
          avatar: personPicture(avatar),
        }))}
        query={pledgeId ? contributors : null}
        errorText={t(pledgeId ? 'loadError' : 'invalid')}
        emptyText={t(search.trim() ? 'noResults' : 'empty')}
        onUserPress={setPerson}
      />
      <UserProfileSheets user={person} onClose={() => setPerson(null)} />
    </>
  );
}
