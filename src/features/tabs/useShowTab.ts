import { usePathname, useRouter } from 'expo-router';
import type { BottomTab } from '#/core/constants/tabs';
import { useBottomNav } from '#/core/navigation/bottomNav';
import { type EditRequest, NO_EDIT_REQUEST } from '#/core/navigation/editRequest';
import { ROUTES } from '#/core/navigation/routes';

/** Shows a tab, wherever one is: the tab host lies at the bottom of the stack and keeps what its tabs hold. */
export function useShowTab() {
  const router = useRouter();
  const pathname = usePathname();
  const { setActiveTab } = useBottomNav();

  return (tab: BottomTab, request: EditRequest = {}) => {
    // The route names the tab too, but may name it already: then nothing follows from that.
    setActiveTab(tab);
    const params = { activeTab: tab, ...NO_EDIT_REQUEST, ...request };
    if (pathname === ROUTES.FEED) router.setParams(params);
    else router.dismissTo({ pathname: ROUTES.FEED, params });
  };
}
