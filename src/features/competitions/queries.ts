import { skipToken, useQuery } from '@tanstack/react-query';
import { competitionKeys } from './records';
import { getCompetitionList } from './service';

export function useCompetitionsByProfileId(profileId: string | null) {
  return useQuery({
    queryKey: competitionKeys.byProfile(profileId),
    queryFn: profileId ? () => getCompetitionList(profileId) : skipToken,
  });
}
