import { RoomToCome } from '#/shell/RoomToCome';

export default function ArtistVerifyEmailScreen() {
  return <RoomToCome name="Artist verify email" />;
}
