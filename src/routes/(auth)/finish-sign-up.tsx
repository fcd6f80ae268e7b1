export { FinishSignUpScreen as default } from '#/features/accounts/signUp/FinishSignUpScreen';
