import { COMPANY_ADDRESS, type LegalSection } from './legalDocument';

export const termsData: readonly LegalSection[] = [
  {
    title: '1. You and us',
    content: [
      COMPANY_ADDRESS,
      'We run Tolvenrik. These terms are the agreement between you and us, and hold from 23 December 2026. You accept them when you sign up.',
    ],
  },
  {
    title: '2. Using Tolvenrik',
    content: [
      '2.1 There are accounts for fans, for artists and for brands. An artist can have several profiles in one account.',
      '2.2 You log in with a code that we send to your e-mail address, or with Google. Whoever can read your e-mails can log in as you, so look after them.',
      '2.3 You must be 15 years old, or have a parent who agrees.',
      '2.4 Choose a username that doesn’t make others believe that you are somebody else.',
      '2.5 Artists apply with a phone number and links that show who they are. They can publish once we have let them in.',
      '2.6 What you publish stays yours.',
      '2.7 You allow us to store it, to show and play it in the app, and to make copies that fit different phones. This ends when you delete it.',
      '2.8 Publish only what is yours, or what you may publish. That goes for music, pictures and texts alike.',
      '2.9 Nothing in Tolvenrik may threaten or degrade people, show nudity or violence, deceive others, or flood them with advertising. This includes messages.',
      '2.10 If you see something like that, report it in the menu beside it. We look at every report.',
      '2.11 We may remove what breaks these terms. We tell you so, and why, and you can object.',
      '2.12 Exclusive content is for those who can open it in the app. Don’t copy it or pass it on.',
      '2.13 The music and the videos are there to be played in the app. Whatever else you want to do with them, ask the artist.',
      '2.14 A competition is held by the artist who started it, who also answers for the prize. After the last day, the entry with the most claps wins; of several, the one that came first.',
      '2.15 To enter a competition, send something that you made yourself. Sections 2.6 to 2.9 hold for it too.',
      '2.16 A pledge shows what fans would like to happen, and what it would be worth to them. Supporting one costs nothing, and nobody promises that it comes true.',
      '2.17 Tickets to events are sold by others, on their own pages and terms.',
      '2.18 Brands look for artists with pitches. What the two agree on, the fee included, is between them: we aren’t part of it, and no money for it goes through Tolvenrik.',
      '2.19 We tell you what happens by notifications, if you allow them. You can switch them off in the settings.',
      '2.20 We keep working on the app, so things in it can change. What you have paid for, you get.',
      '2.21 We can’t promise that Tolvenrik always works. When it doesn’t, we repair it as fast as we can.',
    ],
  },
  {
    title: '3. Paying and being paid',
    content: [
      '3.1 Tolvenrik itself costs nothing. Three things do: subscriptions to artists, messages to artists, and donations. You see the price in Danish kroner before you pay.',
      '3.2 A subscription opens all that the artist publishes for subscribers, and lets you buy messages to the artist. The artist sets the price.',
      '3.3 A subscription runs for a month at a time. It renews itself and is charged to your default card until you cancel it.',
      '3.4 You can cancel at any time: on your profile, press “Subscriptions”, then “Manage”. What you have paid for stays open until the month is over, and nothing more is charged.',
      '3.5 If you have no card, you get an invoice. The subscription begins when it is paid.',
      '3.6 Artists and brands subscribe and write to artists without paying.',
      '3.7 Messages to an artist are sold in bundles. Each message that you send uses one of them; the artist’s answers are free. Bundles don’t renew themselves.',
      '3.8 A donation is a present to the artist, of 2.50 kr. or more. It can’t be taken back.',
      '3.9 What you buy can be used at once. By paying you ask for that, and agree that you can’t withdraw from the purchase afterwards.',
      '3.10 If you can’t use what you have paid for, write to us. We put it right or give you the money back.',
      '3.11 You find all your payments in the settings, under “Payment history”, and your cards under “Payment methods”, where you can also remove them.',
      '3.12 Artists get what fans pay them, less our commission. Both are shown in the settings, under “Earnings and payouts”.',
      '3.13 To be paid out, artists need an account with our payment provider, who asks for their bank account and for proof of who they are.',
      '3.14 An artist can ask for a payout of any amount up to the balance. We look at each request before the money is sent.',
      '3.15 The amount of a payout that is rejected or fails goes back to the balance.',
      '3.16 Artists pay the taxes on what they earn.',
      '3.17 If you are younger than 18, ask a parent before you pay for anything.',
    ],
  },
  {
    title: '4. What we answer for',
    content: [
      'We answer for the app and for the money that passes through it. We don’t answer for what people publish, write or promise each other, but we act when we are told that it breaks these terms or the law.',
      'Nothing in these terms takes away a right that the law gives you.',
    ],
  },
  {
    title: '5. How it ends',
    content: [
      'You can leave at any time. Press “Delete account”: fans find it on their profile, artists and brands at the end of the settings. Our support then deletes the account, and until they have done so it works as before.',
      'Artists should ask for the payout of their balance first.',
      'We can close the account of somebody who breaks these terms badly or again and again. We say why, and pay out what an artist has earned.',
    ],
  },
  {
    title: '6. The rest',
    content: [
      '6.1 Before we change these terms, we write to you by e-mail, 30 days ahead. If you don’t agree, you can delete your account until then.',
      '6.2 Danish law holds for this agreement. If you live elsewhere in the European Union, you also keep the protection of the law there.',
      '6.3 If a part of these terms turns out not to be valid, the rest still holds.',
      '6.4 How we handle your data is told in the privacy policy.',
      '6.5 Questions? Write to support@tolvenrik.example, or use “Contact” in the settings.',
    ],
  },
];
