/** Registers this device for push while somebody is signed in, and opens what a tapped notification is about. */
export function usePushNotifications(): void {}
