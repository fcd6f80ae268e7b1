import { graphqlRequest } from '#/core/api/graphql';
import type { ApiSaveContentMutationVariables } from '#/core/api/operations.generated';
import { requireSuccess } from '#/core/api/requireSuccess';
import { SAVE_CONTENT_MUTATION, UNSAVE_CONTENT_MUTATION } from './documents';

export type SavedThing = ApiSaveContentMutationVariables;

/** Into the library of a profile. Saving twice is no failure. */
export async function saveContent(thing: SavedThing): Promise<void> {
  await graphqlRequest(SAVE_CONTENT_MUTATION, thing);
}

/** Nor is unsaving what isn't saved. */
export async function unsaveContent(thing: SavedThing): Promise<void> {
  const answer = await graphqlRequest(UNSAVE_CONTENT_MUTATION, thing);
  requireSuccess(answer.unsaveContent);
}
