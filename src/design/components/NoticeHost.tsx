import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getBottomTabBarHeight, useHasBottomNav } from '#/core/navigation/bottomNav';
import { dismissNotice, useNotice } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useMiniPlayerContentInset } from '../miniPlayerInset';
import { spacing } from '../tokens';
import { AnimatedToast } from './AnimatedToast';

/** Draws what `showNotice` and `showFailure` say, above the tab bar and the mini player where there are any. */
export function NoticeHost() {
  const { bottom } = useSafeAreaInsets();
  const tabBarHeight = useHasBottomNav() ? getBottomTabBarHeight(bottom) - bottom : 0;
  return <Notice bottomOffset={tabBarHeight + useMiniPlayerContentInset() + spacing.s2} />;
}

/** For a window that lies over the app's own. */
export function Notice({ bottomOffset }: { bottomOffset: number }) {
  const { notice } = useNotice();
  const t = useTranslation('');
  if (!notice) return null;
  return (
    <AnimatedToast
      message={notice.tone === 'error' ? notice.message : t(notice.key)}
      tone={notice.tone}
      bottomOffset={bottomOffset}
      onDismiss={dismissNotice}
    />
  );
}
