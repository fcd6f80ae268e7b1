import { canUseCustomerPayments } from '#/core/constants/platform';

interface HelpEntry {
  /** No other entry asks the same. */
  question: string;
  answer: string;
  /** About what fans pay for. */
  customerCommerce?: boolean;
}

const faqData: readonly HelpEntry[] = [
  {
    question: 'How do I log in without a password?',
    answer:
      'Enter your e-mail address, and we send you a code of four digits. It works once, and for at least ten minutes. If it doesn’t arrive, look among your unwanted e-mails, or press “Resend” to get a new one.',
  },
  {
    question: 'How do I change my name or my picture?',
    answer:
      'Open your profile and press “Edit”, or “Edit profile” if you are an artist. There you can also change your username and your place.',
  },
  {
    question: 'Where do I find what I have saved?',
    answer:
      'On your profile, under “My library”, or in the tab “Library” if you are an artist: songs, albums, videos and posts, each in a list of its own. To save something, press the bookmark beside it.',
  },
  {
    question: 'Why don’t I get any notifications?',
    answer:
      'Open “Notifications settings” in the settings and switch on push notifications. If your phone doesn’t allow them, the app leads you to the place where you can change that.',
  },
  {
    question: 'Does it cost anything to support a pledge?',
    answer:
      'No. The amount only shows what the idea would be worth to you, so that artists and organisers see what their fans wish for. Nobody is charged.',
  },
  {
    question: 'How do I report something that doesn’t belong here?',
    answer:
      'Press the three dots beside the post and choose “Report”. Comments have the same button when you slide them to the side, and messages when you hold your finger on them. Nobody is told who reported them.',
  },
  {
    question: 'How do I delete my account?',
    answer:
      'Press “Delete account”: fans find it on their profile, artists and brands at the end of the settings. Our support then deletes the account for you. Until they have done so, it works as before.',
  },
  {
    question: 'What do I get when I subscribe to an artist?',
    answer:
      'You can open all that the artist publishes for subscribers, and buy messages to the artist. The price is for a month and is shown before you pay. It is charged to your default card each month until you cancel.',
    customerCommerce: true,
  },
  {
    question: 'How do I cancel a subscription?',
    answer:
      'On your profile, press “Subscriptions”, then “Manage” beside the artist, and then “Cancel subscription”. What you have paid for stays open until the month is over.',
    customerCommerce: true,
  },
  {
    question: 'Where do I see what I have paid?',
    answer:
      'In the settings, under “Payment history”: subscriptions, messages and donations. Your cards are under “Payment methods”, where you can add one, remove one, or choose the one that is charged.',
    customerCommerce: true,
  },
];

export const helpEntries = faqData.filter(
  ({ customerCommerce }) => canUseCustomerPayments || !customerCommerce,
);
