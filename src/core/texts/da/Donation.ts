/**
 * Supplies the Danish donation texts, from the amount prompt to the checkout errors. The
 * disclaimer quotes the button by its label, so it has to change together with buttonText. The
 * minimum of 2,50 DKK is written into the message rather than filled in, so a new limit means
 * editing this text and the English one; the tests compare placeholders, not amounts.
 */
export const Donation = {
  title: 'Donér',
  description:
    'Vis din støtte med en direkte donation. Hvert bidrag hjælper kunstnere med at blive ved med at skabe den musik og det indhold, du elsker.',
  otherAmountPlaceholder: 'Andet beløb',
  currency: 'dkk',
  disclaimer:
    "Når du trykker på 'Donér', bekræfter du, at du giver kunstneren et frivilligt bidrag. Donationer refunderes ikke. De behandles sikkert gennem Tolvenrik.",
  buttonText: 'Donér',
  enterAmountError: 'Indtast et beløb',
  selfDonationError: 'Du kan ikke donere til dig selv',
  minimumAmountError: 'Du skal donere mindst 2,50 DKK',
  amountTooLargeError: 'Beløbet er for stort. Indtast et mindre beløb.',
  missingArtistError: 'Kunstnerens profil er ikke tilgængelig',
  openFailedTitle: 'Donationen kunne ikke åbnes',
  checkoutFailedError: 'Donationen kunne ikke startes. Prøv igen.',
};
