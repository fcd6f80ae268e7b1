import type {
  ApiGetPledgeByIdQuery,
  ApiGetPledgeContributorsQuery,
  ApiGetPledgesByFanProfileIdQuery,
  ApiGetTopPledgesQuery,
  ApiUpdatePledgeMutationVariables,
} from '#/core/api/operations.generated';
import { QUERY_KEYS } from '#/core/constants/queryKeys';

/** All amounts are plain kroner with decimals, never cents. It ends at the exact moment of `endDate`. */
export type Pledge = NonNullable<ApiGetPledgeByIdQuery['getPledgeById']>;

export type FansPledge = ApiGetPledgesByFanProfileIdQuery['getPledgesByFanProfileId'][number];

export type TopPledge = ApiGetTopPledgesQuery['getTopPledges'][number];

export type PledgeContributor = ApiGetPledgeContributorsQuery['getPledgeContributors'][number];

/** The whole pledge: a place or an artist that is left out is taken away. Without a new cover, the old one stays. */
export type PledgeInput = ApiUpdatePledgeMutationVariables['input'];

export const PLEDGE_QUERY_KEYS = {
  all: [QUERY_KEYS.PLEDGES] as const,
  list: [QUERY_KEYS.PLEDGES, 'list'] as const,
  top: [QUERY_KEYS.PLEDGES, 'top'] as const,
  detail: (pledgeId: string | null) => [QUERY_KEYS.PLEDGES, 'detail', pledgeId] as const,
  contributors: (pledgeId: string | null) => [QUERY_KEYS.PLEDGES, 'contributors', pledgeId] as const,
};
