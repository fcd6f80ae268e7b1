export const DomainSelection = {};
