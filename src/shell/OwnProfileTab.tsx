import type BottomSheet from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getBottomTabBarHeight } from '#/core/navigation/bottomNav';
import { useMiniPlayerContentInset } from '#/design/miniPlayerInset';
import { openBottomSheet } from '#/design/playerCover';
import { ArtistProfileSwitchBottomSheet } from '#/features/accounts/switchAccount/ArtistProfileSwitchBottomSheet';
import { OwnerArtistProfile } from '#/features/artistProfile/OwnerArtistProfile';
import { OwnerBrandProfile } from '#/features/marketplace/brandProfile/OwnerBrandProfile';
import { Profile } from '#/features/ownProfile/Profile';
import { useAccountKind } from '#/features/profiles/useAccountKind';

/** Each kind of account has a page of its own. */
export function OwnProfileTab() {
  const { bottom } = useSafeAreaInsets();
  const bottomInset = getBottomTabBarHeight(bottom) + useMiniPlayerContentInset();
  const kind = useAccountKind();
  switch (kind) {
    case 'fan':
      return <Profile />;
    case 'brand':
      return <OwnerBrandProfile bottomInset={bottomInset} />;
    case 'artist':
      return <ArtistTab />;
  }
}

/** The sheet is made when it is first wanted: it asks for all artists. */
function ArtistTab() {
  const switchSheet = useRef<BottomSheet>(null);
  const [isSheetWanted, setIsSheetWanted] = useState(false);
  const switchAccount = () => {
    setIsSheetWanted(true);
    void openBottomSheet(switchSheet);
  };
  return (
    <>
      <OwnerArtistProfile onSwitchAccount={switchAccount} />
      {isSheetWanted && <ArtistProfileSwitchBottomSheet isOpenAtFirst bottomSheetRef={switchSheet} />}
    </>
  );
}
