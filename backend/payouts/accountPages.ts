/*
 * Builds the two hosted pages of a payout account: one to enter the details, one to look at their
 * state. Both read the account inside the function given to `hostedPages.open`, so the text
 * follows the account as it is when that function runs.
 */
import type { User } from '../accounts/records';
import type { Database } from '../database';

const RETURN_ADDRESS = 'rudurivudivi://settings/earnings-payouts';
const BACK = { label: 'Back to the app', choose: () => RETURN_ADDRESS };

/** The page on which an artist enters where the money goes. It can be left half-way, and gone on with later. */
export function openOnboarding(database: Database, { id }: User): string {
  // The first call fixes how complete the account becomes; the function it returns does the work
  // when the choice is made.
  const enter = (isFinished: boolean) => () => {
    const account = database.payoutAccounts.get(id) ?? database.payoutAccounts.add({ id, isFinished });
    // Goes from false to true and not back: choosing the half on an account that is already
    // finished leaves it finished.
    account.isFinished ||= isFinished;
    return RETURN_ADDRESS;
  };
  return database.hostedPages.open(() =>
    database.payoutAccounts.get(id)?.isFinished
      ? { title: 'Your account is ready', text: 'Payouts can be sent to it.', choices: [BACK] }
      : {
          title: 'Your account for payouts',
          text: 'A bank account, and who you are.',
          choices: [
            { label: 'Enter everything', choose: enter(true) },
            { label: 'Enter the half, and go on later', choose: enter(false) },
          ],
        },
  );
}

export function openDashboard(database: Database, { id }: User): string {
  return database.hostedPages.open(() => ({
    title: 'Your payouts',
    text: database.payoutAccounts.get(id)?.isFinished
      ? 'Your account is complete.'
      : 'Some details of your account are missing.',
    choices: [BACK],
  }));
}
