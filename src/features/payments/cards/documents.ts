export const PAYMENT_METHODS_QUERY = /* GraphQL */ `
  query PaymentMethods {
    paymentMethods {
      id
      brand
      last4
      expMonth
      expYear
      name
      email
      isDefault
    }
  }
`;

export const CREATE_PAYMENT_METHOD_SETUP_MUTATION = /* GraphQL */ `
  mutation CreatePaymentMethodSetup {
    createPaymentMethodSetup {
      checkoutSessionId
      checkoutUrl
    }
  }
`;

export const SET_DEFAULT_PAYMENT_METHOD_MUTATION = /* GraphQL */ `
  mutation SetDefaultPaymentMethod($paymentMethodId: ID!) {
    setDefaultPaymentMethod(paymentMethodId: $paymentMethodId)
  }
`;

export const REMOVE_PAYMENT_METHOD_MUTATION = /* GraphQL */ `
  mutation RemovePaymentMethod($paymentMethodId: ID!) {
    removePaymentMethod(paymentMethodId: $paymentMethodId)
  }
`;

export const UPDATE_PAYMENT_METHOD_MUTATION = /* GraphQL */ `
  mutation UpdatePaymentMethod($input: UpdatePaymentMethodInput!) {
    updatePaymentMethod(input: $input) {
      id
      brand
      last4
      expMonth
      expYear
      name
      email
      isDefault
    }
  }
`;
