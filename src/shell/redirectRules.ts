import { ROUTES, type RoutePath } from '#/core/navigation/routes';
import {
  getActiveRouteSegment,
  getPathnameFromSegments,
  isAuthScreenSegment,
  ROUTE_SEGMENTS,
} from '#/core/navigation/segments';
import { ONBOARDING_STEPS, type OnboardingStep } from '#/features/accounts/onboarding/onboardingStore';

/** Somebody who has a profile and no step has been through the first steps before. */
export function getEffectiveStep(
  savedStep: OnboardingStep | null,
  profileId: string | null | undefined,
): OnboardingStep | null {
  return savedStep ?? (profileId ? ONBOARDING_STEPS.COMPLETE : null);
}

/** The steps that lie behind who is in the app. A browser's Back would bring them back. */
const FORMER_STEPS: readonly string[] = [
  ROUTES.ONBOARDING_NOTIFICATIONS,
  ROUTES.ONBOARDING_PERSONALIZE,
  ROUTES.ONBOARDING_GENRES,
  ROUTES.ONBOARDING_ARTIST_PROFILE_SETUP,
  ROUTES.ARTIST_SUBSCRIPTION_SETUP,
  ROUTES.ARTIST_MESSAGES_SETUP,
  ROUTES.ARTIST_PAYOUTS_SETUP,
  ROUTES.ARTIST_PAYOUT_ACCOUNT_SETUP,
  ROUTES.ARTIST_PAYOUT_METHOD_DETAILS,
];

/** Steps before which there is nothing to open the app with, and the screens that belong to each. */
const STEPS_BEFORE_APP: Partial<Record<RoutePath, readonly string[]>> = {
  [ROUTES.FINISH_SIGN_UP]: [],
  [ROUTES.ARTIST_FINISH_SIGN_UP]: [],
  [ROUTES.ARTIST_SIGN_UP_SUCCESS]: [
    ROUTES.ARTIST_ADD_PHONE,
    ROUTES.ARTIST_VERIFICATION_LINKS,
    ROUTES.ARTIST_APPLICATION_RECEIVED,
  ],
  [ROUTES.ARTIST_APPLICATION_RECEIVED]: [],
};

interface Whereabouts {
  segments: readonly string[];
  isAddingArtist: boolean;
  /** A step that was opened in the app, to change what was answered there. */
  isEditing: boolean;
  isSignedIn: boolean;
  /** Where somebody who is signed in goes on. */
  resumeRoute: RoutePath;
}

/** The route that must take the place of the current one, if any. */
export function getRedirectTarget({
  segments,
  isAddingArtist,
  isEditing,
  isSignedIn,
  resumeRoute,
}: Whereabouts): RoutePath | null {
  const pathname = getPathnameFromSegments(segments);
  const segment = getActiveRouteSegment(segments);
  const isOnAuthScreen = isAuthScreenSegment(segment);

  if (isSignedIn) {
    const isOnFormerStep = resumeRoute === ROUTES.FEED && !isEditing && FORMER_STEPS.includes(pathname);
    const ownScreens = STEPS_BEFORE_APP[resumeRoute];
    const isTooFar = ownScreens !== undefined && !ownScreens.includes(pathname);
    const isOutside =
      pathname === ROUTES.ROOT || (isOnAuthScreen && !isAddingArtist) || isOnFormerStep || isTooFar;
    return isOutside && pathname !== resumeRoute ? resumeRoute : null;
  }

  const mayStay =
    pathname === ROUTES.ROOT ||
    pathname === ROUTES.NOTIFICATION_CLICK ||
    isOnAuthScreen ||
    segment === ROUTE_SEGMENTS.ICON_PREVIEW;
  return mayStay ? null : ROUTES.ROOT;
}
