export { MessagesSetupScreen as default } from '#/features/payments/messageBundles/screens/MessagesSetupScreen';
