import { useLocalSearchParams, useRouter } from 'expo-router';
import { FALLBACK_ARTIST_AVATAR } from '#/core/images/artistPicture';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { CompetitionDetailsModal } from './CompetitionDetailsModal';

/** For who can only name a competition. */
export function CompetitionDetailScreen() {
  const router = useRouter();
  const params = useLocalSearchParams();
  const id = getRouteParam(params.competitionId) ?? '';
  return (
    <CompetitionDetailsModal
      isScreen
      competition={{ id, title: getRouteParam(params.competitionTitle), image: FALLBACK_ARTIST_AVATAR }}
      artistName={getRouteParam(params.artistName) ?? ''}
      onClose={() => navigateBackOrReplace(router, ROUTES.FEED)}
    />
  );
}
