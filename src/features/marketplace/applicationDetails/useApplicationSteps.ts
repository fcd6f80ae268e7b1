/*
 * Gathers the four actions a brand can take on an application, each sent through `takeStep` with
 * the status it leads to. Rejecting, shortlisting and inviting are wrapped as confirmed steps for
 * the dialogs, while completing runs directly as a submission. The chosen deadline is shared
 * state: the deadline modal sets it and the invitation reads it.
 */
import { useState } from 'react';
import { useSubmission } from '#/core/api/useSubmission';
import { getDeadlineIsoString } from '#/core/dates/deadlines';
import { showFailure } from '#/core/notices/noticeStore';
import type { ApplicationActionInput } from '../applications/records';
import {
  completeApplication,
  rejectApplication,
  sendInvitation,
  shortlistApplication,
} from '../applications/service';
import { takeStep } from '../applications/takeStep';
import { useConfirmedStep } from '../components/useConfirmedStep';
import { refreshMarketplace } from '../refreshMarketplace';

/** How long an invited artist can have for the answer. */
export const RESPONSE_DEADLINE_OPTIONS = [
  { labelKey: '24hours', hours: 24 },
  { labelKey: '48hours', hours: 48 },
  { labelKey: '3days', hours: 72 },
  { labelKey: '5days', hours: 120 },
  { labelKey: '7days', hours: 168 },
] as const;

/**
 * A union of the listed entries, so a deadline with other hours or another key does not compile.
 * This depends on the `as const` above.
 */
export type ResponseDeadline = (typeof RESPONSE_DEADLINE_OPTIONS)[number];

/** What a brand does with an application. */
export function useApplicationSteps() {
  // Begins at 24 hours. The choice lasts as long as the component using this hook, so a later
  // invitation starts from the last one.
  const [deadline, setDeadline] = useState<ResponseDeadline>(RESPONSE_DEADLINE_OPTIONS[0]);
  const completion = useSubmission();
  return {
    reject: useConfirmedStep(
      (application: ApplicationActionInput) =>
        takeStep(application.applicationId, 'rejected', () => rejectApplication(application)),
      { staysOnFailure: true },
    ),
    shortlist: useConfirmedStep((application: ApplicationActionInput) =>
      takeStep(application.applicationId, 'shortlisted', () => shortlistApplication(application)),
    ),
    deadline,
    setDeadline,
    invite: useConfirmedStep(
      (application: ApplicationActionInput) => {
        // Worked out once, when the step runs, so that the request and the details given to
        // `takeStep` carry the same moment. The option `3days` passes 72 hours.
        const invitationDeadline = getDeadlineIsoString(deadline.hours);
        return takeStep(
          application.applicationId,
          'invited',
          () => sendInvitation({ ...application, invitationDeadline }),
          { invitationDeadline },
        );
      },
      { staysOnFailure: true },
    ),
    isCompleting: completion.isSubmitting,
    complete: (application: ApplicationActionInput) =>
      void completion.submit(async () => {
        const complete = () => completeApplication(application);
        // A failure is caught here and shown as a notice, so the refresh below runs after success
        // and failure alike.
        await takeStep(application.applicationId, 'completed', complete).catch(showFailure);
        void refreshMarketplace();
      }),
  };
}

export type ApplicationSteps = ReturnType<typeof useApplicationSteps>;
