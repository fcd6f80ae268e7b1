import { useTranslation } from '#/core/texts/I18nProvider';
import { VerifyIcon } from './VerifyIcon';

/** Stands after the name of a verified account. */
export function VerifiedBadge() {
  const t = useTranslation('FollowArtist');
  return <VerifyIcon width={16} height={16} accessibilityLabel={t('accessibility.verified')} />;
}
