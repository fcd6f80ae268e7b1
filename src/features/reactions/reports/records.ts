import type { ApiReportInput } from '#/core/api/operations.generated';
import { POST_TYPE } from '#/core/constants/postTypes';

export const REPORT_REASONS = [
  'spam',
  'hateSpeech',
  'copyright',
  'inappropriateContent',
  'misleadingCompetition',
] as const;

export type ReportReason = (typeof REPORT_REASONS)[number];

/** Comments, replies and people are reported as "POST", with their own id. */
export type ReportContentType = ApiReportInput['contentType'];

const TYPES: ReadonlyMap<string, ReportContentType> = new Map([
  [POST_TYPE.VIDEO, 'VIDEO'],
  [POST_TYPE.EVENT, 'EVENT'],
  [POST_TYPE.SONG, 'SONG'],
  [POST_TYPE.ALBUM, 'ALBUM'],
  [POST_TYPE.COMPETITION, 'COMPETITION'],
]);

export function mapPostTypeToReportContentType(postType: string | undefined): ReportContentType {
  return TYPES.get(postType?.toLowerCase() ?? '') ?? 'POST';
}
