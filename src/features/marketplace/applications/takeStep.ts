import { sendAndCheck } from '#/core/api/onceSender';
import { getPitchApplicationDetails } from './service';

type Status = 'shortlisted' | 'rejected' | 'invited' | 'confirmed' | 'declined' | 'completed';

/** Moves an application on. After a lost answer, its status tells whether that is done. */
export const takeStep = (applicationId: string, status: Status, step: () => Promise<void>) =>
  sendAndCheck(step, async () => (await getPitchApplicationDetails(applicationId))?.status === status);
