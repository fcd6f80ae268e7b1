export { SignUpScreen as default } from '#/features/accounts/signIn/SignUpScreen';
