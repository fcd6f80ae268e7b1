/**
 * Supplies the Danish notification settings title and the push notification label.
 */
export const SettingsNotifications = {
  title: 'Notifikationer',
  pushNotifications: 'Push-notifikationer',
};
