export { EditProfile as default } from '#/features/ownProfile/editProfile/EditProfile';
