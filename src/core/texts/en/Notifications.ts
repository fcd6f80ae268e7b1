export const Notifications = {} as const;
