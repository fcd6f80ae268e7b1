import { graphqlRequest } from '#/core/api/graphql';
import type { ApiCreateContactInput } from '#/core/api/operations.generated';
import { requireSuccess } from '#/core/api/requireSuccess';
import { requireProfileId } from '#/features/profiles/service';
import { CREATE_CONTACT_MUTATION } from './documents';

/** Writes to the people behind the app. */
export async function createContact(input: ApiCreateContactInput): Promise<void> {
  const { createContact: answer } = await graphqlRequest(CREATE_CONTACT_MUTATION, { input });
  requireSuccess(answer);
}

/** Read by support, who speak English. */
const DELETION_REQUEST = 'Please delete my account and all that is stored about me.';

/** The app can't delete an account, people at support can. */
export async function requestAccountDeletion(): Promise<void> {
  await createContact({ profileId: await requireProfileId(), text: DELETION_REQUEST });
}
