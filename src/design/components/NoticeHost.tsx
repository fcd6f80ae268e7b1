import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getBottomTabBarHeight, useHasBottomNav } from '#/core/navigation/bottomNav';
import { dismissNotice, useNotice } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { spacing } from '../tokens';
import { AnimatedToast } from './AnimatedToast';

/** Draws what `showNotice` and `showFailure` say, above the tab bar where there is one. */
export function NoticeHost() {
  const { notice } = useNotice();
  const t = useTranslation('');
  const hasBottomNav = useHasBottomNav();
  const { bottom } = useSafeAreaInsets();
  if (!notice) return null;
  return (
    <AnimatedToast
      message={notice.tone === 'error' ? notice.message : t(notice.key)}
      tone={notice.tone}
      bottomOffset={hasBottomNav ? getBottomTabBarHeight(bottom) - bottom + spacing.s2 : undefined}
      onDismiss={dismissNotice}
    />
  );
}
