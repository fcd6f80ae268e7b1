/*
 * Chooses the page by the kind of account. The artist's page comes with a sheet for switching
 * profiles, whose open state lives beside it and is lost when another kind takes its place.
 */
import { useState } from 'react';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { ArtistProfileSwitchBottomSheet } from '#/features/accounts/switchAccount/ArtistProfileSwitchBottomSheet';
import { OwnerArtistProfile } from '#/features/artistProfile/OwnerArtistProfile';
import { OwnerBrandProfile } from '#/features/marketplace/brandProfile/OwnerBrandProfile';
import { Profile } from '#/features/ownProfile/Profile';
import { useAccountKind } from '#/features/profiles/useAccountKind';

/** Each kind of account has a page of its own. */
export function OwnProfileTab() {
  // Only the brand's page takes it, but a hook has to run at each draw, whichever kind comes out
  // below.
  const bottomInset = useRoomAtFoot('tabBar');
  const kind = useAccountKind();
  // There is no default: a further kind needs a case here, or nothing is drawn for it.
  switch (kind) {
    case 'fan':
      return <Profile />;
    case 'brand':
      return <OwnerBrandProfile bottomInset={bottomInset} />;
    case 'artist':
      return <ArtistTab />;
  }
}

function ArtistTab() {
  const [isSwitching, setIsSwitching] = useState(false);
  return (
    <>
      <OwnerArtistProfile onSwitchAccount={() => setIsSwitching(true)} />
      <ArtistProfileSwitchBottomSheet isOpen={isSwitching} onClose={() => setIsSwitching(false)} />
    </>
  );
}
