import * as amplitude from '@amplitude/analytics-react-native';

export interface AnalyticsUserTraits {
  userId: string;
  role: string;
  profileId?: string | null;
}

export interface ProductAnalytics {
  init(apiKey: string): void;
  track(event: string, properties: Record<string, unknown>): void;
  identify(traits: AnalyticsUserTraits): void;
  /** Forgets who was identified. */
  reset(): void;
  setOptOut(isOptedOut: boolean): void;
}

export const productAnalytics: ProductAnalytics = {
  init: (apiKey) =>
    void amplitude.init(apiKey, undefined, {
      autocapture: false,
      // What the privacy policy doesn't name: the phone's number for advertising, among others.
      trackingOptions: { adid: false, carrier: false },
    }),
  track: (event, properties) => void amplitude.track(event, properties),
  identify({ userId, role, profileId }) {
    const identity = new amplitude.Identify();
    if (role) identity.set('role', role);
    if (profileId) identity.set('profile_id', profileId);
    amplitude.setUserId(userId);
    amplitude.identify(identity);
  },
  reset: () => amplitude.reset(),
  setOptOut: (isOptedOut) => amplitude.setOptOut(isOptedOut),
};
