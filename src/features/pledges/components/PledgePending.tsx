import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Loader } from '#/design/components/Loader';
import { Text } from '#/design/components/Text';
import type { usePledgeDetail } from '../queries';

/** Stands where a pledge will be, while it loads and when it can't be had. */
export function PledgePending({ pledge }: { pledge: ReturnType<typeof usePledgeDetail> }) {
  const t = useTranslation('');
  if (pledge.isFetching && !pledge.isError) return <Loader />;
  if (!pledge.isError) return <Text align="center">{t('PledgeDetail.notFound')}</Text>;
  return (
    <>
      <Text align="center" role="alert">
        {t('PledgeDetail.loadError')}
      </Text>
      <Button
        size="sm"
        variant="outline"
        title={t('MyPledges.retry')}
        loading={pledge.isFetching}
        onPress={() => void pledge.refetch()}
      />
    </>
  );
}
