/**
 * Wording for a contact form, from the empty field through sending to success or failure. The 48
 * hours in the success message are plain text, so they must be kept in step with what support
 * really does. responseNote is the looser promise, without a number.
 */
export const SettingsContact = {
  title: 'Contact us',
  placeholder: 'Tell us how we can help',
  responseNote: 'We will respond to you soon.',
  description: 'Share feedback, report a problem, or tell us how we can improve Tolvenrik.',
  send: 'Send',
  sending: 'Sending...',
  emptyFieldError: 'Please fill up the field',
  sent: 'Message sent',
  successTitle: 'Successful',
  success:
    'Your message has been successfully sent. Our team will review and respond within 48 hours. Thank you for reaching out!',
  ok: 'OK',
  error: 'We couldn’t send your message. Please try again.',
  contactEmailBox: 'Contact via email',
} as const;
