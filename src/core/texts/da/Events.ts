/**
 * Holds the Danish label that leads from an event to its details.
 */
export const Events = {
  seeDetails: 'Se detaljer',
};
