export { PaymentMethodsScreen as default } from '#/features/payments/cards/screens/PaymentMethodsScreen';
