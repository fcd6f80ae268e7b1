import type {
  ApiCreatePitchMutationVariables,
  ApiGetBrandPitchesByProfileIdQuery,
  ApiGetBrandPitchesByProfileIdQueryVariables,
  ApiGetBrandPitchStatsQuery,
  ApiGetOpenPitchesQuery,
  ApiGetPitchByIdQuery,
  ApiGetPitchQuestionsQuery,
  ApiUpdatePitchMutationVariables,
} from '#/core/api/operations.generated';
import { QUERY_KEYS } from '#/core/constants/queryKeys';

/** A row of a list. The honorarium is in kroner. */
export type PitchSummary = ApiGetBrandPitchesByProfileIdQuery['getBrandPitchesByProfileId'][number];

/** The same, and whether the viewer has saved it. */
export type OpenPitch = ApiGetOpenPitchesQuery['getOpenPitches'][number] & {
  /** When the server was asked for all this, as a time stamp. */
  knownAt: number;
};

export type PitchDetail = NonNullable<ApiGetPitchByIdQuery['getPitchById']>;

export type PitchQuestion = ApiGetPitchQuestionsQuery['getPitchQuestions'][number];

export type BrandPitchStats = NonNullable<ApiGetBrandPitchStatsQuery['getBrandPitchStats']>;

export type CreatePitchInput = ApiCreatePitchMutationVariables['input'];

export type UpdatePitchInput = ApiUpdatePitchMutationVariables['input'];

/** A pitch counts as active until its deadline. */
export type BrandPitchFilter = NonNullable<ApiGetBrandPitchesByProfileIdQueryVariables['filter']>;

/** A pitch as cards and its own page show it. */
export interface MarketplacePitch {
  id: string;
  brand: string;
  brandUsername?: string;
  title: string;
  /** Missing where nobody has told; without an amount the pitch is unpaid. */
  honorarium?: { amount: number | null; currency: string | null };
  endAt: string | null;
  category: string;
  tag: string;
  imageUrl: string;
  brandImageUrl?: string;
  description: string;
  brandProfileId?: string;
  applicationCount?: number;
  shortlistedApplicationCount?: number;
}

/** One of the artist's applications, on the same cards. */
export interface MarketplaceApplication
  extends Pick<MarketplacePitch, 'id' | 'brand' | 'title' | 'endAt' | 'imageUrl'> {
  pitchId: string;
  status: string;
  /** When the status changed. */
  updatedAt: string | null;
}

export const isApplicationPitch = (
  shown: MarketplacePitch | MarketplaceApplication,
): shown is MarketplaceApplication => 'pitchId' in shown;

type Id = string | null;

/** `all` is the beginning of each. */
export const PITCH_QUERY_KEYS = {
  all: [QUERY_KEYS.PITCHES] as const,
  byProfile: (b2bProfileId: Id, filter: BrandPitchFilter) =>
    [QUERY_KEYS.PITCHES, QUERY_KEYS.PROFILE, b2bProfileId, filter] as const,
  /** For each viewer. */
  detail: (pitchId: Id, profileId: Id) => [QUERY_KEYS.PITCHES, 'detail', pitchId, profileId] as const,
  stats: (b2bProfileId: Id) => [QUERY_KEYS.PITCHES, 'stats', b2bProfileId] as const,
  questions: (pitchId: Id) => [QUERY_KEYS.PITCHES, 'questions', pitchId] as const,
  applications: (pitchId: Id, status: string) =>
    [QUERY_KEYS.PITCHES, 'applications', pitchId, status] as const,
  invitedArtists: (pitchId: Id) => [QUERY_KEYS.PITCHES, 'applications', pitchId, 'all', 'invited'] as const,
  applicationDetails: (applicationId: Id) =>
    [QUERY_KEYS.PITCHES, 'applicationDetails', applicationId] as const,
};

/** What an artist sees of the marketplace. */
export const MARKETPLACE_QUERY_KEYS = {
  all: [QUERY_KEYS.MARKETPLACE] as const,
  openPitches: (profileId: Id, category: Id, searchTitle: Id) =>
    [QUERY_KEYS.MARKETPLACE, 'openPitches', profileId, category, searchTitle] as const,
  artistApplications: (profileId: Id, section: string) =>
    [QUERY_KEYS.MARKETPLACE, 'artistApplications', profileId, section] as const,
};
