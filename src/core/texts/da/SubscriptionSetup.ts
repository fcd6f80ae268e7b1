export const SubscriptionSetup = {};
