export { UserProfileRoute as default } from '#/features/reactions/personSheets/UserProfileRoute';
