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

/** The first steps after a sign-up. A browser's Back brings them back to somebody who is through. */
const FIRST_STEPS: readonly string[] = [
  ROUTES.ONBOARDING_NOTIFICATIONS,
  ROUTES.ONBOARDING_PERSONALIZE,
  ROUTES.ONBOARDING_GENRES,
];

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
    const isOnFormerStep = resumeRoute === ROUTES.FEED && !isEditing && FIRST_STEPS.includes(pathname);
    const isOutside = pathname === ROUTES.ROOT || (isOnAuthScreen && !isAddingArtist) || isOnFormerStep;
    return isOutside && pathname !== resumeRoute ? resumeRoute : null;
  }

  const mayStay =
    pathname === ROUTES.ROOT ||
    pathname === ROUTES.NOTIFICATION_CLICK ||
    isOnAuthScreen ||
    segment === ROUTE_SEGMENTS.ICON_PREVIEW;
  return mayStay ? null : ROUTES.ROOT;
}
