/**
 * Supplies Danish texts for writing to support, from the empty-field error to the sent
 * confirmation. The success text promises an answer within 48 hours, so it must follow the actual
 * response time. sent and successTitle have equal wording under separate keys.
 */
export const SettingsContact = {
  title: 'Kontakt os',
  placeholder: 'Hvad kan vi hjælpe med?',
  responseNote: 'Vi svarer dig snart.',
  description:
    'Giv os feedback, fortæl om et problem, eller sig til, hvis noget i Tolvenrik kan blive bedre.',
  send: 'Send',
  sending: 'Sender...',
  emptyFieldError: 'Skriv en besked først',
  sent: 'Beskeden er sendt',
  successTitle: 'Beskeden er sendt',
  success: 'Tak for din besked! Vi læser den og svarer inden for 48 timer.',
  ok: 'OK',
  error: 'Din besked kunne ikke sendes. Prøv igen.',
  contactEmailBox: 'Skriv en e-mail',
};
