import { graphqlRequest } from '#/core/api/graphql';
import type {
  ApiChatProfileReportInput,
  ApiChatReportInput,
  ApiReportInput,
} from '#/core/api/operations.generated';
import { requireSuccess } from '#/core/api/requireSuccess';
import {
  CREATE_CHAT_PROFILE_REPORT_MUTATION,
  CREATE_CHAT_REPORT_MUTATION,
  CREATE_REPORT_MUTATION,
} from './documents';

export async function createReport(input: ApiReportInput): Promise<void> {
  requireSuccess((await graphqlRequest(CREATE_REPORT_MUTATION, { input })).createReport);
}

/** A message of a conversation. */
export async function createChatReport(input: ApiChatReportInput): Promise<void> {
  requireSuccess((await graphqlRequest(CREATE_CHAT_REPORT_MUTATION, { input })).createChatReport);
}

/** A person met in a conversation. */
export async function createChatProfileReport(input: ApiChatProfileReportInput): Promise<void> {
  const answer = await graphqlRequest(CREATE_CHAT_PROFILE_REPORT_MUTATION, { input });
  requireSuccess(answer.createChatProfileReport);
}
