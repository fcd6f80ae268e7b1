export const Profile = {} as const;
