export const Subscriptions = {};
