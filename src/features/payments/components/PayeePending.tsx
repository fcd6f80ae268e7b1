import { useTranslation } from '#/core/texts/I18nProvider';
import { PendingScreen } from '#/design/components/PendingScreen';
import type { useProfile } from '#/features/profiles/queries';

interface PayeePendingProps {
  title: string;
  profile: ReturnType<typeof useProfile>;
  onBack: () => void;
}

/** In place of a screen that pays an artist, until it can say whom: a link may hold no more than the id. */
export function PayeePending({ profile, ...screen }: PayeePendingProps) {
  const t = useTranslation('');
  return (
    <PendingScreen
      {...screen}
      query={profile}
      errorText={t('Profile.errorLoad')}
      emptyText={t('Common.itemGone')}
    />
  );
}
