/**
 * Supplies the English donation texts, from the amount prompt to the checkout errors. The
 * disclaimer is in double quotes because it contains the button label in single quotes, and that
 * label must keep matching buttonText. The minimum is spelled out as 2.50 DKK, with a decimal
 * point where the Danish text has a comma, so a new limit has to be entered in each language by
 * hand.
 */
export const Donation = {
  title: 'Donate',
  description:
    'Show your support with a direct donation. Every contribution helps artists continue creating the music and content you love.',
  otherAmountPlaceholder: 'Other amount',
  currency: 'dkk',
  disclaimer:
    "By pressing 'Donate', you confirm that this is a voluntary contribution to the artist. Donations are non-refundable and will be processed securely through Tolvenrik.",
  buttonText: 'Donate',
  enterAmountError: 'Please enter an amount',
  selfDonationError: 'You cannot donate to yourself',
  minimumAmountError: 'Minimum donation amount is 2.50 DKK',
  amountTooLargeError: 'This donation amount is too large. Please enter a smaller amount.',
  missingArtistError: 'Artist profile information is not available',
  openFailedTitle: 'Unable to open donation',
  checkoutFailedError: 'Failed to initiate donation. Please try again.',
} as const;
