/*
 * Draws the floating bar of an application, with content chosen by the application's status, and
 * exports the check for whether there is anything to do. Presses go out through the steps object
 * or onInvite, and the bar keeps no state of its own beyond the countdown. The statuses in
 * OPEN_STATUSES are the same four that the switch handles. A new one needs an entry in both, or
 * the bar would be withheld or come up empty.
 */
import { StyleSheet, View } from 'react-native';
import { getTimeLeft } from '#/core/dates/timeLeft';
import { useCountdown } from '#/core/dates/useCountdown';
import { useTranslation } from '#/core/texts/I18nProvider';
import { spacing } from '#/design/tokens';
import type { PitchApplicationDetails } from '../applications/records';
import { useMessageArtist } from '../applications/useMessageArtist';
import { CountdownBadge } from '../components/CountdownBadge';
import { BarButton, FloatingBar } from '../components/FloatingBar';
import type { ApplicationSteps } from './useApplicationSteps';

/** The others have come to an end. */
const OPEN_STATUSES = ['submitted', 'shortlisted', 'invited', 'confirmed'];

export function canTakeAction({ status }: PitchApplicationDetails): boolean {
  return OPEN_STATUSES.includes(status);
}

interface ApplicationActionBarProps {
  application: PitchApplicationDetails;
  steps: ApplicationSteps;
  onInvite: () => void;
  bottomInset: number;
  onHeightChange: (height: number) => void;
}

/** What the brand can do next. */
export function ApplicationActionBar({ bottomInset, onHeightChange, ...props }: ApplicationActionBarProps) {
  return (
    <FloatingBar offer={props.application.status} bottomInset={bottomInset} onHeightChange={onHeightChange}>
      <BarContent {...props} />
    </FloatingBar>
  );
}

/**
 * The hooks stand before the switch so that they run in the same order when the status changes
 * while the bar is mounted.
 */
function BarContent({
  application,
  steps,
  onInvite,
}: Omit<ApplicationActionBarProps, 'bottomInset' | 'onHeightChange'>) {
  const t = useTranslation('BrandProfile.applicationDetails');
  const messageArtist = useMessageArtist();
  const { invitationDeadline } = application;
  const ids = { pitchId: application.pitchId, applicationId: application.id };
  // Without a deadline this is false whatever the countdown says, so an invitation with no end
  // goes on showing that it waits for an answer.
  const hasExpired = useCountdown(() => getTimeLeft(invitationDeadline)).ended && Boolean(invitationDeadline);
  // Either step blocks both buttons, so an application can't be shortlisted while its rejection is
  // running. Only the title of the running step changes.
  const isDeciding = steps.reject.isBusy || steps.shortlist.isBusy;

  switch (application.status) {
    case 'submitted':
      return (
        <>
          <BarButton
            title={t(steps.reject.isBusy ? 'rejecting' : 'reject')}
            disabled={isDeciding}
            onPress={() => steps.reject.ask(ids)}
          />
          <BarButton
            isMain
            title={t(steps.shortlist.isBusy ? 'shortlisting' : 'shortlist')}
            disabled={isDeciding}
            onPress={() => steps.shortlist.ask(ids)}
          />
        </>
      );
    case 'shortlisted':
      return <BarButton isMain isAlone title={t('sendInvitation')} onPress={onInvite} />;
    // Before the deadline both the waiting button and the badge show, and after it the badge
    // alone. With no deadline there is only the button, which is disabled because it just states
    // how things are.
    case 'invited':
      return (
        <View style={styles.column}>
          {!hasExpired && (
            <BarButton isMain isAlone disabled title={t('waitingForResponse')} style={styles.waiting} />
          )}
          {invitationDeadline && <CountdownBadge end={invitationDeadline} />}
        </View>
      );
    case 'confirmed':
      // Completing is started directly from the press, and loading follows isCompleting. The
      // message button stays usable meanwhile.
      return (
        <>
          <BarButton title={t('messageArtist')} onPress={() => messageArtist(application)} />
          <BarButton
            isMain
            title={t('markAsCompleted')}
            loading={steps.isCompleting}
            onPress={() => steps.complete(ids)}
          />
        </>
      );
  }
}

const styles = StyleSheet.create({
  // It says how things are, and is as easy to read as the others.
  waiting: { opacity: 1 },
  column: { flex: 1, alignItems: 'center', gap: spacing.s2 },
});
