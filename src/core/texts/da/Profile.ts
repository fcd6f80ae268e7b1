/**
 * Supplies Danish texts for the profile, its library of saved items, and the sign-out and deletion
 * dialogs. The warning about unpublished work is separate from the sign-out question, so the
 * question also reads correctly alone. In the deletion message, \n\n puts a blank line after the
 * warning that the action cannot be undone. After a request, the text says support does the
 * deleting and the account works until then; it points to "Kontakt", which must stay the label
 * used in Settings.
 */
export const Profile = {
  title: 'Profil',
  email: 'E-mail',
  defaults: { name: 'Dit navn', handle: '@ditbrugernavn' },
  stats: { following: 'Følger', subscriptions: 'Abonnementer', saved: 'Gemt' },
  library: {
    title: 'Mit bibliotek',
    savedSongs: 'Gemte sange',
    savedAlbums: 'Gemte albums',
    savedVideos: 'Gemte videoer',
    savedPosts: 'Gemte opslag',
    myPledges: 'Mine pledges',
    savedPitches: 'Gemte pitches',
    items: '{count} i alt',
  },
  actions: {
    create: 'Opret',
    settings: 'Indstillinger',
    edit: 'Rediger',
    signOut: 'Log ud',
    deleteAccount: 'Slet konto',
    more: 'Flere muligheder',
  },
  accessibility: { avatar: 'Profilbillede af {name}' },
  loading: 'Henter profil…',
  retry: 'Prøv igen',
  errorLoad: 'Profilen kunne ikke indlæses.',
  signOutModal: {
    title: 'Log ud',
    message: 'Er du sikker på, at du vil logge ud?',
    unpublished: 'Du har noget, der ikke er udgivet endnu, og det går tabt.',
    confirm: 'Log ud',
    cancel: 'Tilbage',
  },
  deleteModal: {
    title: 'Er du sikker på, at du vil slette din konto for altid?',
    message:
      'Denne handling kan ikke fortrydes.\n\nDin profil, dine abonnementer, alt det, du har gemt, og dine kontodata bliver slettet for altid.',
    confirm: 'Slet konto',
    cancel: 'Tilbage',
  },
  deletionRequested: {
    title: 'Supporten har fået din anmodning',
    message:
      'De sletter din konto for dig. Indtil da virker den som før. Har du fortrudt? Skriv til os under Kontakt.',
    ok: 'OK',
  },
  deletionFailed: { title: 'Din anmodning blev ikke sendt' },
};
