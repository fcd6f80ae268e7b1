export const DomainSelection = {} as const;
