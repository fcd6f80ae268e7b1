import { sendAndCheck } from '#/core/api/onceSender';
import { showInMarketplace } from '../refreshMarketplace';
import { getPitchApplicationDetails } from './service';

type Status = 'shortlisted' | 'rejected' | 'invited' | 'confirmed' | 'declined' | 'completed';

/** Moves an application on, and shows it. After a failure, its status tells whether that is done all the same. */
export async function takeStep(
  applicationId: string,
  status: Status,
  step: () => Promise<void>,
  more: { invitationDeadline?: string } = {},
): Promise<void> {
  await sendAndCheck(step, async () => (await getPitchApplicationDetails(applicationId))?.status === status);
  showInMarketplace(applicationId, { status, ...more });
}
