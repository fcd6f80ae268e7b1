import { useLocalSearchParams } from 'expo-router';
import { ROUTES } from '#/core/navigation/routes';
import { AUTH_USER_TYPES, isBrandUserType } from '#/core/session/roles';
import { CodeScreen } from './CodeScreen';

const BRAND_EMAIL = { pathname: ROUTES.SIGN_UP, params: { userType: AUTH_USER_TYPES.BRAND } };

/** For fans, and for brands when the route says so. */
export function VerifyEmailScreen() {
  return isBrandUserType(useLocalSearchParams().userType) ? (
    <CodeScreen kind="brand" emailRoute={BRAND_EMAIL} />
  ) : (
    <CodeScreen kind="fan" emailRoute={ROUTES.SIGN_UP} />
  );
}
