import { ROUTES } from './routes';

/** Names of routes and route groups, where rules compare them. */
export const ROUTE_SEGMENTS = {
  ROOT: 'index',
  AUTH: '(auth)',
  ONBOARDING: '(onboarding)',
  ICON_PREVIEW: 'icon-preview',
} as const;

/** The sign-in screens. The later screens of an artist's application are for people who are signed in. */
const AUTH_SCREENS: readonly string[] = [
  'sign-up',
  'verify-email',
  'finish-sign-up',
  'artist-sign-up',
  'artist-verify-email',
  'artist-finish-sign-up',
];

const isGroup = (segment: string) => segment.length > 2 && segment.startsWith('(') && segment.endsWith(')');

export function getPathnameFromSegments(segments: readonly string[]): string {
  const names = segments.filter((segment) => !isGroup(segment));
  return names.length === 0 || names[0] === ROUTE_SEGMENTS.ROOT ? '/' : `/${names.join('/')}`;
}

export function getActiveRouteSegment(segments: readonly string[]): string | undefined {
  return segments.find((segment) => !isGroup(segment));
}

export function isAuthScreenSegment(segment: string | undefined): boolean {
  return segment === ROUTE_SEGMENTS.AUTH || (segment !== undefined && AUTH_SCREENS.includes(segment));
}

/** No music controls before somebody is in the app, nor over those of a video. */
export function shouldHideMiniPlayer(segments: readonly string[]): boolean {
  const path: string = getPathnameFromSegments(segments);
  return (
    segments.includes(ROUTE_SEGMENTS.AUTH) ||
    path === ROUTES.ROOT ||
    path === ROUTES.VIDEO_PLAYER ||
    isAuthScreenSegment(getActiveRouteSegment(segments))
  );
}
