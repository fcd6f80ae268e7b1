/*
 * Reads the route's parameters and chooses between two pages: the owner's, with its tabs, and the
 * one for visitors. Both get the same way back and the same room above the tab bar.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { useSession } from '#/core/session/sessionStore';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useAccountKind } from '#/features/profiles/useAccountKind';
import { ScreenWithTabBar } from '#/features/tabs/ScreenWithTabBar';
import { BRAND_PROFILE_TABS, OwnerBrandProfile } from './OwnerBrandProfile';
import { VisitedBrandProfile } from './VisitedBrandProfile';

/** Any brand's page. One's own is shown as others see it when it is opened by name, as from a pitch. */
export function BrandProfileScreen() {
  const router = useRouter();
  const bottomInset = useRoomAtFoot('tabBar');
  const ownId = useSession().user?.profileId;
  const isBrand = useAccountKind() === 'brand';

  const params = useLocalSearchParams();
  // In each group the first name with a value wins, in the order written: with both `id` and
  // `brandId` given, `id` is taken. Empty values are passed over.
  const [profileId, name, username, avatar, pitchId, activeTab] = [
    // The app says `profileId`; a link from elsewhere may name the brand in another way.
    ['profileId', 'b2bProfileId', 'id', 'brandId'],
    ['brandName', 'name'],
    ['username'],
    ['avatar'],
    ['pitchId'],
    ['activeTab'],
  ].map((names) => names.map((key) => getRouteParam(params[key])).find(Boolean));
  const onBack = () => navigateBackOrReplace(router, ROUTES.FEED);
  // No id at all means one's own page. A name or username alone is enough for the visitors' page,
  // even with one's own id.
  const isOwn = isBrand && !name && !username && (!profileId || profileId === ownId);

  // An unknown `activeTab` is found nowhere and becomes undefined, so the owner's page starts on
  // its default tab.
  return (
    <ScreenWithTabBar activeTab={BOTTOM_TABS.MARKETPLACE}>
      {isOwn ? (
        <OwnerBrandProfile
          initialTab={BRAND_PROFILE_TABS.find((tab) => tab === activeTab)}
          pitchId={pitchId}
          bottomInset={bottomInset}
          onBack={onBack}
        />
      ) : (
        <VisitedBrandProfile
          profileId={profileId ?? null}
          preview={{ name, username, avatar }}
          bottomInset={bottomInset}
          onBack={onBack}
        />
      )}
    </ScreenWithTabBar>
  );
}
