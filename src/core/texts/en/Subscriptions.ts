export const Subscriptions = {} as const;
