import { GENERAL_ERROR_MESSAGE } from '#/core/api/appError';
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
  return (paymentMethods ?? []).map(mapSavedPaymentMethodToPaymentMethod);
}

export async function createPaymentMethodSetup() {
  return (await graphqlRequest(CREATE_PAYMENT_METHOD_SETUP_MUTATION)).createPaymentMethodSetup;
}

/** False when the card couldn't be made the default. */
export async function setDefaultPaymentMethod(paymentMethodId: string): Promise<boolean> {
  return (await graphqlRequest(SET_DEFAULT_PAYMENT_METHOD_MUTATION, { paymentMethodId }))
    .setDefaultPaymentMethod;
}

export async function removePaymentMethod(paymentMethodId: string): Promise<void> {
  const answer = await graphqlRequest(REMOVE_PAYMENT_METHOD_MUTATION, { paymentMethodId });
  if (!answer.removePaymentMethod) throw new Error(GENERAL_ERROR_MESSAGE);
}

export async function updatePaymentMethod(input: ApiUpdatePaymentMethodInput): Promise<PaymentMethod> {
  const { updatePaymentMethod: updated } = await graphqlRequest(UPDATE_PAYMENT_METHOD_MUTATION, { input });
  return mapSavedPaymentMethodToPaymentMethod(updated);
}
