import type {
  ApiApplyToPitchMutationVariables,
  ApiGetArtistApplicationsQuery,
  ApiGetArtistApplicationsQueryVariables,
  ApiGetPitchApplicationDetailsQuery,
  ApiGetPitchApplicationsQuery,
  ApiRespondToInvitationMutationVariables,
  ApiSendInvitationMutationVariables,
  ApiShortlistApplicationMutationVariables,
} from '#/core/api/operations.generated';

/** A row of the brand's lists. */
export type PitchApplicationSummary = ApiGetPitchApplicationsQuery['getPitchApplications'][number];

export type PitchApplicationDetails = NonNullable<
  ApiGetPitchApplicationDetailsQuery['getPitchApplicationDetails']
>;

/** One of the artist's own. */
export type ArtistApplication = ApiGetArtistApplicationsQuery['getArtistApplications'][number];

export type ApplyToPitchInput = ApiApplyToPitchMutationVariables['input'];

export type ApplicationActionInput = ApiShortlistApplicationMutationVariables['input'];

export type SendInvitationInput = ApiSendInvitationMutationVariables['input'];

export type RespondToInvitationInput = ApiRespondToInvitationMutationVariables['input'];

/** Where artists find their applications. The server decides what is where. */
export type ApplicationSection = NonNullable<ApiGetArtistApplicationsQueryVariables['filter']>;

export const APPLICATION_SECTION_ORDER = [
  'active',
  'opportunities',
  'history',
] as const satisfies ApplicationSection[];

/** By which a brand chooses among its applications. Each but "all" is a status. */
export const BRAND_APPLICATION_FILTER_ORDER = [
  'all',
  'submitted',
  'shortlisted',
  'invited',
  'confirmed',
  'completed',
  'rejected',
  'declined',
] as const;

export type BrandApplicationFilter = (typeof BRAND_APPLICATION_FILTER_ORDER)[number];

/** An application as the brand's lists show it. */
export interface BrandApplication {
  id: string;
  artistName: string;
  /** Empty for none. */
  artistAvatar: string;
  pitchTitle: string;
  status: string;
  /** Empty for none. */
  appliedDate: string;
}
