/*
 * Shows the top pledges as a rail of cards and opens the detail screen of the one pressed. Each
 * record is mapped to the card's shape while its card is rendered.
 */
import { useRouter } from 'expo-router';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { ROUTES } from '#/core/navigation/routes';
import { PledgeCard } from '#/features/pledges/components/PledgeCard';
import { mapTopPledgeToUI } from '#/features/pledges/mappers';
import { useTopPledges } from '#/features/pledges/queries';
import { Rail } from './Rail';
import { Section } from './Section';

const CARD_WIDTH = 330;

export function TopPledgesSection() {
  const router = useRouter();
  const { data: pledges = [] } = useTopPledges();
  if (pledges.length === 0) return null;
  // The id comes from what the card hands back, so one function serves all cards. sourceTab tells
  // the detail screen that it was opened from explore.
  const open = ({ id }: { id: string }) =>
    router.push({ pathname: ROUTES.PLEDGE_DETAIL, params: { id, sourceTab: BOTTOM_TABS.EXPLORE } });
  return (
    <Section name="topPledges">
      <Rail
        items={pledges}
        renderItem={(pledge) => (
          <PledgeCard item={mapTopPledgeToUI(pledge)} width={CARD_WIDTH} onPress={open} />
        )}
      />
    </Section>
  );
}
