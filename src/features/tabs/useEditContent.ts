import { usePathname, useRouter } from 'expo-router';
import type { PostType } from '#/core/constants/postTypes';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { editRequestFor } from '#/core/navigation/editRequest';
import { ROUTES } from '#/core/navigation/routes';
import { useShowTab } from './useShowTab';

/**
 * Asks for the form in which artists change what they have published: over the page that shows it, which is still there
 * afterwards, and from one of the tabs on their own.
 */
export function useEditContent() {
  const router = useRouter();
  const pathname = usePathname();
  const showTab = useShowTab();

  return (postType: PostType, id: string) => {
    const request = editRequestFor(postType, id);
    if (pathname === ROUTES.FEED) showTab(BOTTOM_TABS.PROFILE, request);
    else router.setParams(request);
  };
}
