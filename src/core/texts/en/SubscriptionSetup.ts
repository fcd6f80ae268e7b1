export const SubscriptionSetup = {} as const;
