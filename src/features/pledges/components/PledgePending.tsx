import { useTranslation } from '#/core/texts/I18nProvider';
import { QueryState } from '#/design/components/QueryState';
import type { usePledgeDetail } from '../queries';

/** Stands where a pledge will be, while it loads and when it can't be had. */
export function PledgePending({ pledge }: { pledge: ReturnType<typeof usePledgeDetail> }) {
  const t = useTranslation('PledgeDetail');
  return <QueryState query={pledge} errorText={t('loadError')} emptyText={t('notFound')} />;
}
