import { useI18n } from '#/core/texts/I18nProvider';
import { useByTheClock } from './clock';
import { formatRelativeTimestamp } from './relativeTime';

/** "5 minutes ago", which becomes "6 minutes ago" by itself. */
export function useRelativeTime(createdAt: unknown): string {
  const { locale } = useI18n();
  return useByTheClock(() => formatRelativeTimestamp(createdAt, locale));
}
