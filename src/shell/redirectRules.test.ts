import { ROUTES, type RoutePath } from '#/core/navigation/routes';
import { getOnboardingResumeRoute } from '#/features/accounts/onboarding/onboardingStore';
import { getEffectiveStep, getRedirectTarget } from './redirectRules';

const place = (path: string) => path.split('/').filter(Boolean);

test.each([
  { at: '', leadsTo: null },
  { at: 'settings', leadsTo: '/' },
  { at: 'feed', leadsTo: '/' },
  { at: '(onboarding)/genres', leadsTo: '/' },
  { at: '(auth)/sign-up', leadsTo: null },
  { at: '(auth)/artist-finish-sign-up', leadsTo: null },
  // In the same group, but for people who are signed in.
  { at: '(auth)/artist-sign-up-success', leadsTo: '/' },
  { at: '(auth)/artist-add-phone', leadsTo: '/' },
  { at: '(auth)/artist-verification-links', leadsTo: '/' },
  { at: '(auth)/artist-application-received', leadsTo: '/' },
  { at: 'icon-preview', leadsTo: null },
  { at: 'icon-preview/kit', leadsTo: null },
  { at: 'notification.click', leadsTo: null },
])('signed out at "$at": $leadsTo', ({ at, leadsTo }) => {
  const whereabouts = { segments: place(at), isAddingArtist: false, isEditing: false, isSignedIn: false };
  expect(getRedirectTarget({ ...whereabouts, resumeRoute: ROUTES.FINISH_SIGN_UP })).toBe(leadsTo);
});

interface SignedIn {
  at: string;
  resumeRoute: RoutePath;
  isAddingArtist?: boolean;
  isEditing?: boolean;
  leadsTo: RoutePath | null;
}

test.each<SignedIn>([
  { at: '', resumeRoute: '/feed', leadsTo: '/feed' },
  { at: '', resumeRoute: '/artist-sign-up-success', leadsTo: '/artist-sign-up-success' },
  { at: '(auth)/verify-email', resumeRoute: '/notifications', leadsTo: '/notifications' },
  { at: '(auth)/finish-sign-up', resumeRoute: '/finish-sign-up', leadsTo: null },
  { at: 'artist-profile', resumeRoute: '/finish-sign-up', leadsTo: '/finish-sign-up' },
  { at: 'feed', resumeRoute: '/artist-application-received', leadsTo: '/artist-application-received' },
  { at: 'artist-profile', resumeRoute: '/genres', leadsTo: null },
  { at: '(auth)/artist-add-phone', resumeRoute: '/artist-sign-up-success', leadsTo: null },
  {
    at: '(auth)/artist-add-phone',
    resumeRoute: '/artist-application-received',
    leadsTo: '/artist-application-received',
  },
  { at: '(auth)/artist-add-phone', resumeRoute: '/feed', isAddingArtist: true, leadsTo: null },
  { at: '(auth)/artist-application-received', resumeRoute: '/feed', leadsTo: null },
  { at: '(onboarding)/genres', resumeRoute: '/feed', leadsTo: '/feed' },
  { at: '(onboarding)/genres', resumeRoute: '/feed', isEditing: true, leadsTo: null },
  { at: '(onboarding)/genres', resumeRoute: '/follow-artist', leadsTo: null },
  { at: '(onboarding)/payout-account-setup', resumeRoute: '/feed', leadsTo: '/feed' },
  { at: '(onboarding)/payout-account-setup', resumeRoute: '/feed', isEditing: true, leadsTo: null },
  { at: 'settings/invoices', resumeRoute: '/feed', leadsTo: null },
  { at: '(auth)/artist-sign-up', resumeRoute: '/feed', leadsTo: '/feed' },
  { at: '(auth)/artist-sign-up', resumeRoute: '/feed', isAddingArtist: true, leadsTo: null },
])(
  'signed in at "$at", going on at $resumeRoute: $leadsTo',
  ({ at, leadsTo, isAddingArtist = false, isEditing = false, resumeRoute }) => {
    const whereabouts = { segments: place(at), isAddingArtist, isEditing, isSignedIn: true };
    expect(getRedirectTarget({ ...whereabouts, resumeRoute })).toBe(leadsTo);
  },
);

test.each([
  { step: null, profileId: 'p1', role: 'fan', route: '/feed' },
  { step: null, profileId: null, role: 'FAN', route: '/finish-sign-up' },
  { step: null, profileId: '', role: 'artist', route: '/artist-finish-sign-up' },
  { step: null, profileId: undefined, role: 'b2b', route: '/notifications' },
  { step: 'genres' as const, profileId: 'p1', role: 'fan', route: '/genres' },
])(
  'a $role with step $step and profile "$profileId" goes on at $route',
  ({ step, profileId, role, route }) => {
    expect(getOnboardingResumeRoute(getEffectiveStep(step, profileId), role)).toBe(route);
  },
);
