import type { Href } from 'expo-router';
import { FROM_SETTINGS } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { isArtistRole } from '#/core/session/roles';

/** What the settings lead to, by the key of its label. */
const SETTINGS_ROUTES = {
  notificationsSettings: ROUTES.SETTINGS_NOTIFICATIONS,
  appearance: ROUTES.SETTINGS_APPEARANCE,
  paymentMethods: ROUTES.SETTINGS_PAYMENT_METHODS,
  paymentHistory: ROUTES.SETTINGS_PAYMENT_HISTORY,
  subscriptionSettings: { pathname: ROUTES.ARTIST_SUBSCRIPTION_SETUP, params: FROM_SETTINGS },
  messagesSettings: { pathname: ROUTES.ARTIST_MESSAGES_SETUP, params: FROM_SETTINGS },
  earningsAndPayouts: ROUTES.SETTINGS_EARNINGS_PAYOUTS,
  privacyPolicy: ROUTES.SETTINGS_PRIVACY_POLICY,
  terms: ROUTES.SETTINGS_TERMS,
  helpCenter: ROUTES.SETTINGS_HELP_CENTER,
  contact: ROUTES.SETTINGS_CONTACT,
} satisfies Record<string, Href>;

export type SettingsItemKey = keyof typeof SETTINGS_ROUTES;

const ARTIST_SETTINGS_ITEM_KEYS: readonly string[] = [
  'subscriptionSettings',
  'messagesSettings',
  'earningsAndPayouts',
] satisfies SettingsItemKey[];

/** Artists also set what fans pay, and see what they earn. */
export function settingsItemsFor(role: string | undefined): { key: SettingsItemKey; route: Href }[] {
  const items = Object.entries(SETTINGS_ROUTES) as [SettingsItemKey, Href][];
  return items
    .filter(([key]) => isArtistRole(role) || !ARTIST_SETTINGS_ITEM_KEYS.includes(key))
    .map(([key, route]) => ({ key, route }));
}
