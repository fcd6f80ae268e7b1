/*
 * Puts the next step on a pitch into the floating bar. The ActionBar value says which:
 * PitchActionBar derives the offer for FloatingBar from it, and BarContent picks the buttons by
 * its kind. Most presses go to the caller's callbacks; the answers to an invitation go to steps,
 * and SwitchArtistButton is handed the artist and handles the rest.
 */
import { StyleSheet, View } from 'react-native';
import { formatDeadlineMoment } from '#/core/dates/deadlines';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Text } from '#/design/components/Text';
import { TryAgain } from '#/design/components/TryAgain';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, spacing } from '#/design/tokens';
import type { InvitedArtist } from '../applications/invitedArtists';
import { CountdownBadge } from '../components/CountdownBadge';
import { BarButton, FloatingBar } from '../components/FloatingBar';
import type { ActionBar } from './pitchPage';
import { SwitchArtistButton } from './SwitchArtistButton';
import type { PitchSteps } from './usePitchSteps';

interface PitchActionBarProps {
  bar: ActionBar;
  steps: PitchSteps;
  bottomInset: number;
  onHeightChange: (height: number) => void;
  onApply: () => void;
  /** Whether there are applications is being asked. */
  isLooking: boolean;
  onSeeApplications: () => void;
  onCloseApplications: () => void;
  onComplete: () => void;
  onMessage: (artist: InvitedArtist) => void;
  onRetry: () => void;
}

export function PitchActionBar({ bottomInset, onHeightChange, ...props }: PitchActionBarProps) {
  const { bar } = props;
  // FloatingBar keys its EarlyPressShield by this. When canClose turns true the kind is still
  // review, yet a second button appears and becomes the main one; a word of its own brings a fresh
  // shield then too.
  const offer = bar.kind === 'review' && bar.canClose ? 'closing' : bar.kind;
  return (
    <FloatingBar offer={offer} bottomInset={bottomInset} onHeightChange={onHeightChange}>
      <BarContent {...props} />
    </FloatingBar>
  );
}

function BarContent({ bar, steps, ...actions }: Omit<PitchActionBarProps, 'bottomInset' | 'onHeightChange'>) {
  const t = useTranslation('Marketplace.details');
  const tMarketplace = useTranslation('Marketplace');
  // Each case narrows bar, so a field such as canClose is read only where it exists. A kind added
  // to ActionBar needs a case here, or the bar has nothing to show for it.
  switch (bar.kind) {
    case 'failed':
      return <TryAgain text={tMarketplace('loadError')} retry={actions.onRetry} />;
    case 'apply':
      return <Button size="sm" title={t('applyNow')} onPress={actions.onApply} style={styles.apply} />;
    case 'switch':
      return <SwitchArtistButton {...bar.artist} />;
    case 'invitation':
      return <Invitation {...bar} steps={steps} />;
    // A disabled button without onPress serves as the message; the countdown joins it only if
    // there is a deadline.
    case 'waiting':
      return (
        <View style={styles.column}>
          <BarButton isMain isAlone disabled title={t('waitingForResponse')} style={styles.waiting} />
          {bar.deadline && <CountdownBadge end={bar.deadline} />}
        </View>
      );
    case 'completion': {
      // The const keeps its narrowing inside the onPress closure. Without an artist there is
      // nobody to write to, and completing stands alone in the middle.
      const { artist } = bar;
      return (
        <>
          {artist && <BarButton title={t('messageArtist')} onPress={() => actions.onMessage(artist)} />}
          <BarButton isMain isAlone={!artist} title={t('markAsCompleted')} onPress={actions.onComplete} />
        </>
      );
    }
    // Until closing is possible, seeing the applications is the main button and stands alone. With
    // canClose it steps back, and closing becomes the main one beside it.
    case 'review':
      return (
        <>
          <BarButton
            isMain={!bar.canClose}
            isAlone={!bar.canClose}
            title={t('seeApplications')}
            loading={actions.isLooking}
            onPress={actions.onSeeApplications}
          />
          {bar.canClose && (
            <BarButton
              isMain
              title={t('closeApplications')}
              loading={steps.isClosing}
              onPress={actions.onCloseApplications}
            />
          )}
        </>
      );
  }
}

/**
 * Taken from the invitation variant of ActionBar, so the two can't drift apart: BarContent spreads
 * bar straight into these props.
 */
interface InvitationProps extends Omit<Extract<ActionBar, { kind: 'invitation' }>, 'kind'> {
  steps: PitchSteps;
}

/**
 * isExpired comes with the bar and isn't worked out from deadline here. Once it is true, the date
 * and both answers give way to a single line.
 */
function Invitation({ applicationId, deadline, isExpired, steps }: InvitationProps) {
  const t = useTranslation('Marketplace.details');
  const { textSecondary } = useTheme().theme.colors;
  // An answer under way shows on both buttons, whichever was given: declining is disabled and
  // accepting is loading.
  const isAnswering = steps.accept.isBusy || steps.decline.isBusy;
  return (
    <View style={styles.column}>
      <Text variant="pSemiBold" align="center">
        {t('invitationTitle')}
      </Text>
      {isExpired ? (
        <Text color={palette.badgeRed}>{t('invitationExpired')}</Text>
      ) : (
        <>
          {deadline && (
            <Text color={textSecondary}>{t('respondBy', { date: formatDeadlineMoment(deadline) })}</Text>
          )}
          <View style={styles.row}>
            <BarButton
              title={t('declineInvitation')}
              disabled={isAnswering}
              onPress={() => steps.decline.ask(applicationId)}
            />
            <BarButton
              isMain
              title={t('acceptInvitation')}
              loading={isAnswering}
              onPress={() => steps.accept.ask(applicationId)}
            />
          </View>
        </>
      )}
    </View>
  );
}

/**
 * column centres its children, so row needs alignSelf stretch to get the full width that its
 * growing buttons share.
 */
const styles = StyleSheet.create({
  apply: { minWidth: 146, minHeight: 40 },
  column: { flex: 1, alignItems: 'center', gap: spacing.s2 },
  // It says how things are, and is as easy to read as the others.
  waiting: { opacity: 1 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'stretch', gap: spacing.s3 },
});
