import { graphqlRequest } from '#/core/api/graphql';
import type { ApiUpdatePaymentMethodInput } from '#/core/api/operations.generated';
import {
  CREATE_PAYMENT_METHOD_SETUP_MUTATION,
  PAYMENT_METHODS_QUERY,
  REMOVE_PAYMENT_METHOD_MUTATION,
  SET_DEFAULT_PAYMENT_METHOD_MUTATION,
  UPDATE_PAYMENT_METHOD_MUTATION,
} from './documents';
import { mapSavedPaymentMethodToPaymentMethod } from './paymentMethods';
import type { PaymentMethod } from './records';

export async function fetchPaymentMethods(): Promise<PaymentMethod[]> {
  const { paymentMethods } = await graphqlRequest(PAYMENT_METHODS_QUERY);
  return paymentMethods.map(mapSavedPaymentMethodToPaymentMethod);
}

export async function createPaymentMethodSetup() {
  return (await graphqlRequest(CREATE_PAYMENT_METHOD_SETUP_MUTATION)).createPaymentMethodSetup;
}

/** False when the card couldn't be made the default. */
export async function setDefaultPaymentMethod(paymentMethodId: string): Promise<boolean> {
  return (await graphqlRequest(SET_DEFAULT_PAYMENT_METHOD_MUTATION, { paymentMethodId }))
    .setDefaultPaymentMethod;
}

/** Servers answer with anything: what isn't an error is a success. */
export async function removePaymentMethod(paymentMethodId: string): Promise<void> {
  await graphqlRequest(REMOVE_PAYMENT_METHOD_MUTATION, { paymentMethodId });
}

export async function updatePaymentMethod(input: ApiUpdatePaymentMethodInput): Promise<PaymentMethod> {
  const { updatePaymentMethod: updated } = await graphqlRequest(UPDATE_PAYMENT_METHOD_MUTATION, { input });
  return mapSavedPaymentMethodToPaymentMethod(updated);
}
