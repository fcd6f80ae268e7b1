/*
 * Asks for the artist's code through the shared CodeScreen, with artist sign-up as its email
 * route.
 */
import { ROUTES } from '#/core/navigation/routes';
import { CodeScreen } from '../signIn/CodeScreen';

export function ArtistVerifyEmailScreen() {
  return <CodeScreen kind="artist" emailRoute={ROUTES.ARTIST_SIGN_UP} />;
}
