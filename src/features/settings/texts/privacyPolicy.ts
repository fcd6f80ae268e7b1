import { COMPANY_ADDRESS, type LegalSection } from './legalDocument';

export const policyNewData: readonly LegalSection[] = [
  {
    title: '1. Who we are',
    content: [
      COMPANY_ADDRESS,
      'We run Tolvenrik and answer for what happens to the data that it holds about you.',
      'Write to privacy@tolvenrik.example about anything in this policy.',
      'This policy holds from 23 December 2026.',
    ],
  },
  {
    title: '2. Whom this policy is for',
    content: ['It is for everybody who has an account: fans, artists and brands.'],
  },
  {
    title: '3. The short version',
    content: [
      'We store what you tell us and what you do in the app, because the app needs it. We show no advertising and sell no data. You can ask what we have about you, and have it deleted.',
    ],
  },
  {
    title: '4. What you tell us about yourself',
    content: [
      'Everybody: your e-mail address, a username and the place that you choose when you sign up.',
      'If you like: a name, a picture, a few words about yourself, a link, and the music that you listen to.',
      'Artists who apply for an account: also a phone number, and links that show who they are.',
    ],
  },
  {
    title: '5. What you do in the app',
    content: [
      'What you publish: posts, songs, albums, videos, events, competitions, pledges and pitches.',
      'What you do with what others publish: whom you follow, what you like, comment on, save and report.',
      'Where you take part: your entries to competitions, your support of pledges, and your applications to brands.',
      'Your messages, with their pictures, videos and recordings, and when they were read.',
    ],
  },
  {
    title: '6. What you pay',
    content: [
      'Of each payment we store to whom it went, what it was for, the amount and the time.',
      'You enter your card on a page of our payment provider, and we never see its full number. We store its kind, its last four digits, when it expires, and the name and e-mail address that were given with it.',
    ],
  },
  {
    title: '7. What artists earn',
    content: [
      'Of artists we store what they have earned, and which payouts they have asked for. Our payment provider asks for their bank account and for proof of who they are, and keeps both.',
    ],
  },
  {
    title: '8. What your phone tells us',
    content: [
      'Each request to our servers carries your internet address, as everywhere on the internet. If you allow notifications, we also store the address at which your phone receives them.',
      'If you allow it, Explore asks your phone roughly where you are, to find events nearby. We use that for this search alone, and don’t store it.',
      'When you search for a place, such as the one that you live in, what you type goes to Google’s search for places, without your name.',
    ],
  },
  {
    title: '9. Logging in with Google',
    content: [
      'If you choose to log in with Google, Google tells us your e-mail address, and knows that you use Tolvenrik. We never learn your Google password.',
    ],
  },
  {
    title: '10. Camera, microphone and files',
    content: [
      'We get the pictures, videos and sounds that you choose or record in the app, and only once you publish or send them. The rest of your phone stays closed to us.',
    ],
  },
  {
    title: '11. Why we may use your data',
    content: [
      'To give you what you signed up for: most of what the app stores is what it shows you and others.',
      'To keep the law: it tells us to keep account of payments.',
      'To keep the community safe: we look at what is reported, and keep out those who harm others.',
      'Because you have agreed: to notifications, and to the counting that section 12 tells about. You can take that back at any time.',
    ],
  },
  {
    title: '12. How we count use',
    content: [
      'When you log in or sign up, you agree that we count logins, sign-ups and the videos that are started. With each go the kind of your account, the numbers by which our systems know it and your phone, which phone that is, in which language, and your internet address: never your name, your e-mail address or what you write. A company that works for us keeps these counts. If you want to be left out, write to privacy@tolvenrik.example.',
    ],
  },
  {
    title: '13. What others see',
    content: [
      'Everybody in the app can see your profile with its name, picture and place, and what you publish. What artists publish for subscribers is seen by subscribers, other artists and brands.',
      'Others also see your likes, your comments, your entries to competitions, whom you follow, to whom you subscribe, and which pledges you support. They don’t see with what amount.',
      'Nobody else sees your e-mail address, your phone number, your cards or what you have saved.',
    ],
  },
  {
    title: '14. Messages',
    content: [
      'Messages are for the two people who write to each other. We read them only when one of the two reports a problem, to find out what happened.',
    ],
  },
  {
    title: '15. Reports',
    content: [
      'When you report something, we store what it was, the reason that you chose, and who you are, in case we need to ask. The person concerned isn’t told who reported it.',
    ],
  },
  {
    title: '16. Who works for us',
    content: [
      'Other companies run our servers and databases, keep files, and deliver e-mails and notifications. They may use your data only for that, and only as we tell them.',
    ],
  },
  {
    title: '17. Our payment provider',
    content: [
      'Payments and payouts go through a payment provider. It gets what it needs to charge you or to pay you.',
      'It must follow laws of its own, for example against fraud. For what it stores because of these, it answers itself.',
    ],
  },
  {
    title: '18. Where your data are',
    content: [
      'We store your data in the European Union. Where a company that works for us handles some of them elsewhere, it has signed the terms that the European Commission has written for this.',
    ],
  },
  {
    title: '19. How long we keep them',
    content: [
      'We keep your data as long as you have an account, and what you delete yourself goes at once. Accounts of payments are kept for five years after the end of the year, as the law on bookkeeping tells us.',
    ],
  },
  {
    title: '20. What stays on your phone',
    content: [
      'The app keeps your login, your settings, what you have begun to write, and copies of your feed, your profile and your notifications on your phone, so that it opens quickly and nothing gets lost. When you sign out, these are removed. What stays are settings such as dark mode, the last searches in Explore, and copies of files: pictures that the app has shown, music that it has played, and what you have chosen or recorded in it. Your phone clears these copies away when it needs the room.',
    ],
  },
  {
    title: 'Deleting your account',
    content: [
      'Press “Delete account”: fans find it on their profile, artists and brands at the end of the settings. This sends a request to our support, who then delete the account. Until they have done so, it works as before.',
      'Your profile, what you have published, your subscriptions, what you have saved and your account data are then deleted for good. Only the accounts of payments stay, for as long as section 19 says.',
    ],
  },
  {
    title: '21. Your rights',
    content: [
      'You can ask us for a copy of your data, and have them corrected, deleted or handed over to another service. You can also object to how we use them, or ask us to stop while we look into it. Write to privacy@tolvenrik.example: it costs nothing, and we answer within a month.',
    ],
  },
  {
    title: '22. Children',
    content: [
      'Tolvenrik is for people of 15 years and more. If you are younger, a parent must agree. If we learn that nobody did, we delete the account.',
    ],
  },
  {
    title: '23. How we protect your data',
    content: [
      'All that travels between the app and our servers is encrypted. There is no password that could be stolen: you log in with a code that works once, and for twenty minutes at most. If something should go wrong all the same, we tell you and the authorities, as the law asks.',
    ],
  },
  {
    title: '24. Changes',
    content: [
      'When we change this policy, the new one is found here in the app. Before a change that matters to you, we write to you by e-mail.',
    ],
  },
  {
    title: 'Questions and complaints',
    content: [
      'Ask us first, under “Contact” in the settings or at privacy@tolvenrik.example. Most things can be cleared up quickly.',
      'If you aren’t content with our answer, you can complain to the data protection authority of the country where you live.',
    ],
  },
];
