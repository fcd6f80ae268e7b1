export const Notifications = {};
