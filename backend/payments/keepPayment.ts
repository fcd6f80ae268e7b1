import { randomInt, randomUUID } from 'node:crypto';
import type { Database } from '../database';
import type { Payment } from './records';

const TRANSACTION_SIGNS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';
const TRANSACTION_LENGTH = 11;

/** To be called once the money has arrived. */
export function keepPayment(
  database: Database,
  payment: Omit<Payment, 'id' | 'transactionId' | 'currency' | 'paidAt'> & Partial<Payment>,
): Payment {
  return database.payments.add({
    id: randomUUID(),
    transactionId: newTransactionId(),
    currency: 'DKK',
    paidAt: new Date().toISOString(),
    ...payment,
  });
}

export function newTransactionId(): string {
  const signs = Array.from(
    { length: TRANSACTION_LENGTH },
    () => TRANSACTION_SIGNS[randomInt(TRANSACTION_SIGNS.length)],
  );
  return signs.join('');
}
