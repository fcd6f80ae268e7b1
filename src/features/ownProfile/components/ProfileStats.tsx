import { useRouter } from 'expo-router';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { ProfileCountRow } from '#/features/profiles/components/ProfileCountRow';

interface ProfileStatsProps {
  followingCount: number | undefined;
  subscriptionsCount: number | undefined;
  savedCount: number | undefined;
}

/** Three numbers about oneself; the first two lead to their lists. */
export function ProfileStats({ followingCount, subscriptionsCount, savedCount }: ProfileStatsProps) {
  const t = useTranslation('Profile');
  const router = useRouter();
  const open = (pathname: string) => () => router.push(pathname);

  return (
    <ProfileCountRow
      counts={[
        { label: t('stats.following'), count: followingCount, onPress: open(ROUTES.FOLLOWING) },
        { label: t('stats.subscriptions'), count: subscriptionsCount, onPress: open(ROUTES.SUBSCRIPTIONS) },
        { label: t('stats.saved'), count: savedCount },
      ]}
    />
  );
}
