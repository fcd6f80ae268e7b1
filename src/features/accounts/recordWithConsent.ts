import { grantMobileAnalyticsConsent } from '#/core/analytics/analytics';
import { messageOf } from '#/core/api/messageOf';
import { rememberPerson } from '#/core/session/personLeaves';

/** Signing in or up grants the consent to analytics. They never decide how it ends, so nobody waits for them. */
export function recordWithConsent(record: () => void): void {
  const isStillHere = rememberPerson();
  grantMobileAnalyticsConsent()
    .then(() => {
      if (isStillHere()) record();
    })
    .catch((error: unknown) => {
      console.error('The sign-in could not be recorded', messageOf(error));
    });
}
