/**
 * The title and the one switch label of the notification settings.
 */
export const SettingsNotifications = {
  title: 'Notifications settings',
  pushNotifications: 'Push notifications',
} as const;
