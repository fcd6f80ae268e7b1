import { RoomToCome } from '#/shell/RoomToCome';

export default function ArtistVerificationLinksScreen() {
  return <RoomToCome name="Artist verification links" />;
}
