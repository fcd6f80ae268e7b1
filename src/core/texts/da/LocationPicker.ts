/**
 * Supplies Danish texts for the states of a location search. The minimum of 3 characters is part
 * of the wording, so it must agree with the search. The unavailable text tells users that typing
 * the place is enough, which requires accepting free text.
 */
export const LocationPicker = {
  placeholder: 'Lokation',
  clear: 'Ryd lokation',
  loading: 'Henter...',
  minimumCharacters: 'Skriv mindst 3 tegn for at søge',
  found: 'Forslag: {count}',
  noResults: 'Ingen resultater fundet',
  unavailable: 'Vi kan ikke søge efter steder lige nu. Det er nok, at du skriver stedet.',
  startTyping: 'Skriv for at søge efter en lokation',
  close: 'Luk forslag til lokation',
};
