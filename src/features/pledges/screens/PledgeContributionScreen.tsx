import { useLocalSearchParams } from 'expo-router';
import { getRouteParam } from '#/core/navigation/parameters';
import { useTranslation } from '#/core/texts/I18nProvider';
import { PledgeContributionForm } from '../components/PledgeContributionForm';
import { PledgeScreen } from '../components/PledgeScreen';
import { usePledgeDetail } from '../queries';

/** What somebody would pay for a pledge. */
export function PledgeContributionScreen() {
  const t = useTranslation('PledgeContribution');
  const pledge = usePledgeDetail(getRouteParam(useLocalSearchParams().id));
  return (
    <PledgeScreen title={t('title')} pledge={pledge}>
      {({ id, title }) => <PledgeContributionForm pledgeId={id} title={title} />}
    </PledgeScreen>
  );
}
