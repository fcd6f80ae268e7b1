import { randomUUID } from 'node:crypto';
import { checkPrice } from '../checks';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type { MutationResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { keepPayment, newTransactionId } from '../payments/keepPayment';
import { requireArtist } from '../profiles/ownership';
import type { Profile } from '../profiles/records';

const RETURN_ADDRESS = 'rudurivudivi://feed';
const MINIMUM_IN_CENTS = 250;
const SUGGESTED_IN_CENTS = [5000, 10_000, 20_000];

export const donationMutations = {
  initiateDonation(_, { input: { artistProfileId, amountInCents } }, context) {
    const artist = requireOtherArtist(context, artistProfileId);
    if (amountInCents < MINIMUM_IN_CENTS) throw refusal('Minimum donation amount is 2.50 DKK');
    checkPrice('a donation', amountInCents / 100);
    const payment = { id: randomUUID(), transactionId: newTransactionId() };
    return {
      paymentId: payment.id,
      transactionId: payment.transactionId,
      checkoutUrl: openCheckout(context, artist, [amountInCents], payment),
    };
  },

  createDonationLink: (_, { artistProfileId }, context) =>
    openCheckout(context, requireOtherArtist(context, artistProfileId), SUGGESTED_IN_CENTS),
} satisfies MutationResolvers;

function requireOtherArtist({ database, viewer }: RequestContext, profileId: string): Profile {
  const artist = requireArtist(database, profileId);
  if (artist.userId === viewer.id) throw refusal('You cannot donate to yourself');
  return artist;
}

/** The page on which one donation is paid, of one of these amounts. */
function openCheckout(
  { database, origin, viewer }: RequestContext,
  { id: artistProfileId, fullName }: Profile,
  amounts: number[],
  payment?: { id: string; transactionId: string },
): string {
  let isPaid = false;
  const pay = (amountInCents: number) => () => {
    isPaid = true;
    keepPayment(database, {
      ...payment,
      userId: viewer.id,
      artistProfileId,
      kind: 'donation',
      amountInCents,
    });
    return RETURN_ADDRESS;
  };
  const leave = (label: string) => ({ label, choose: () => RETURN_ADDRESS });
  const page = database.hostedPages.open(() =>
    isPaid
      ? { title: 'Thank you', text: `${fullName} has your donation.`, choices: [leave('Back to the app')] }
      : {
          title: `A donation to ${fullName}`,
          choices: [
            ...amounts.map((amount) => ({ label: `Pay ${amount / 100} DKK`, choose: pay(amount) })),
            leave('Cancel'),
          ],
        },
  );
  return addressOf(page, origin) ?? '';
}
