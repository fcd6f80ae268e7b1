/*
 * Takes the current notice from the store and shows it as a toast, in the colours and at the
 * height that suit what lies at the bottom. Dismissing the toast goes back to the store, which
 * then has nothing to show.
 */
import { useHasBottomNav } from '#/core/navigation/bottomNav';
import { dismissNotice, useNotice } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useNoticePlace } from '../noticePlace';
import { FootContext } from '../roomAtFoot';
import { FixedAppearance, useTheme } from '../theme/ThemeProvider';
import { spacing } from '../tokens';
import { AnimatedToast } from './AnimatedToast';

/** Draws what `showNotice` and `showFailure` say over the whole app, windows included. */
export function NoticeHost() {
  const { notice, showing } = useNotice();
  const t = useTranslation('');
  const { isDark: isScreenDark } = useTheme();
  // The fallback when no other place is given. It is computed first, so its hook runs at every
  // render.
  const screen = { foot: useHasBottomNav() ? 'tabBar' : 'screen', height: 0, isDark: isScreenDark } as const;
  const { foot, height, isDark } = useNoticePlace() ?? screen;
  // Must stay below the hooks, which have to run in the same order with or without a notice.
  if (!notice) return null;
  // `showing` as the key mounts a new toast for each showing, so an equal message gets its full
  // time again.
  return (
    <FixedAppearance isDark={isDark}>
      <FootContext value={foot}>
        <AnimatedToast
          key={showing}
          message={notice.tone === 'error' ? notice.message : t(notice.key, notice.values)}
          tone={notice.tone}
          bottomOffset={height + spacing.s2}
          onDismiss={dismissNotice}
        />
      </FootContext>
    </FixedAppearance>
  );
}
