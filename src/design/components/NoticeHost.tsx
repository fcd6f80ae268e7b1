import { useHasBottomNav } from '#/core/navigation/bottomNav';
import { dismissNotice, useNotice } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useFootBelowNotices } from '../noticePlace';
import { FootContext } from '../roomAtFoot';
import { spacing } from '../tokens';
import { AnimatedToast } from './AnimatedToast';

/** Draws what `showNotice` and `showFailure` say over the whole app, windows included. */
export function NoticeHost() {
  const { notice, showing } = useNotice();
  const t = useTranslation('');
  const hasTabBar = useHasBottomNav();
  const windowFoot = useFootBelowNotices();
  if (!notice) return null;
  const screenFoot = hasTabBar ? 'tabBar' : 'screen';
  return (
    <FootContext value={windowFoot === undefined ? screenFoot : 'window'}>
      <AnimatedToast
        key={showing}
        message={notice.tone === 'error' ? notice.message : t(notice.key)}
        tone={notice.tone}
        bottomOffset={(windowFoot ?? 0) + spacing.s2}
        onDismiss={dismissNotice}
      />
    </FootContext>
  );
}
