/**
 * Wording for a user's own profile: counts, library, account actions and the dialogs that confirm
 * them. "items" takes a count, so 12 reads "12 items"; the avatar label takes a name and starts
 * with it, which brings in the left-to-right mark for Arabic or Hebrew names. Signing out has an
 * extra warning about unpublished work that would be lost. Deletion has a dialog to confirm, then
 * one text for a request that reached support and one for a request that wasn't sent. The account
 * goes on working until support deletes it, so the text after the request must not say that it is
 * gone. The "\n\n" in the deletion message leaves a blank line between warning and consequences.
 */
export const Profile = {
  title: 'Profile',
  email: 'Email',
  defaults: { name: 'Your name', handle: '@yourusername' },
  stats: { following: 'Following', subscriptions: 'Subscriptions', saved: 'Saved' },
  library: {
    title: 'My library',
    savedSongs: 'Saved songs',
    savedAlbums: 'Saved albums',
    savedVideos: 'Saved videos',
    savedPosts: 'Saved posts',
    myPledges: 'My pledges',
    savedPitches: 'Saved pitches',
    items: '{count} items',
  },
  actions: {
    create: 'Create',
    settings: 'Settings',
    edit: 'Edit',
    signOut: 'Sign out',
    deleteAccount: 'Delete account',
    more: 'More options',
  },
  accessibility: { avatar: '{name} profile picture' },
  loading: 'Loading profile…',
  retry: 'Try again',
  errorLoad: 'Unable to load profile.',
  signOutModal: {
    title: 'Sign out',
    message: 'Are you sure you want to sign out?',
    unpublished: "You have something that isn't published yet, and it will be lost.",
    confirm: 'Sign out',
    cancel: 'Back',
  },
  deleteModal: {
    title: 'Are you sure you want to permanently delete your account?',
    message:
      'This action cannot be undone.\n\nYour profile, subscriptions, saved content, and account data will be permanently removed.',
    confirm: 'Delete account',
    cancel: 'Back',
  },
  deletionRequested: {
    title: 'Support has your request',
    message:
      'They will delete your account for you. Until then it works as before. Changed your mind? Write to us under Contact.',
    ok: 'OK',
  },
  deletionFailed: { title: "Your request wasn't sent" },
} as const;
