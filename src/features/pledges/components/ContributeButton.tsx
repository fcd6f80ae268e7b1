import { useRouter } from 'expo-router';
import { StyleSheet } from 'react-native';
import { useSubmissionWithNotice } from '#/core/api/useSubmission';
import { ROUTES } from '#/core/navigation/routes';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { spacing } from '#/design/tokens';
import { useHasContributed } from '../contributions';
import { useContributeToPledge } from '../queries';
import type { PledgeContributor } from '../records';

/** A fan's own interest in their pledge is one krone; all others are asked for an amount. */
const OWN_CONTRIBUTION = 1;

interface ContributeButtonProps {
  pledgeId: string;
  isOwn: boolean;
  contributors: readonly PledgeContributor[];
}

export function ContributeButton({ pledgeId, isOwn, contributors }: ContributeButtonProps) {
  const t = useTranslation('PledgeDetail');
  const router = useRouter();
  const ownProfileId = useSession().user?.profileId;
  const { mutateAsync: contribute } = useContributeToPledge();
  const { submit, isSubmitting } = useSubmissionWithNotice({
    ownWords: t('contributeError'),
    about: `contribution of ${ownProfileId} to ${pledgeId}`,
  });
  const hasJustContributed = useHasContributed(ownProfileId, pledgeId);
  const hasContributed =
    hasJustContributed || contributors.some(({ profileId }) => profileId === ownProfileId);

  const press = () => {
    if (isOwn) void submit(() => contribute({ pledgeId, amount: OWN_CONTRIBUTION }));
    else router.push({ pathname: ROUTES.PLEDGE_CONTRIBUTION, params: { id: pledgeId } });
  };

  return (
    <Button
      size="lg"
      title={t(hasContributed ? 'updatePledgeAction' : 'pledgeAction')}
      loading={isSubmitting}
      onPress={press}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { marginTop: spacing.s6 } });
