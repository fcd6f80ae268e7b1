/**
 * Danish texts for setting up a profile. `brand` has a title and description of its own, worded
 * for brands, while labels and errors stand once at the top level; nested texts take dotted keys
 * such as 'actions.next'.
 */
export const ArtistProfileSetup = {
  headerTitle: 'Profilopsætning',
  title: 'Sæt din profil op',
  description:
    'Tilføj et profilbillede, skriv en kort bio, og tilføj valgfrit et website eller socialt link, så fans kan lære dig at kende.',
  brand: {
    title: 'Opsæt din brandprofil',
    description:
      'Tilføj et profilbillede, en kort bio og eventuelt et website eller socialt link, så kunstnere kan lære dit brand at kende.',
  },
  addPhoto: 'Tilføj foto',
  edit: 'Rediger',
  editPhoto: 'Rediger profilbillede',
  avatarLabel: 'Profilbillede',
  bioPlaceholder: 'Bio',
  linkPlaceholder: 'Link (valgfrit)',
  back: 'Gå tilbage',
  mandatoryError: 'Udfyld venligst de obligatoriske felter',
  errorMessage: 'Kunne ikke gemme din profil. Prøv igen.',
  actions: { next: 'Næste' },
};
