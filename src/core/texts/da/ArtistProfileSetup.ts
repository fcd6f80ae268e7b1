export const ArtistProfileSetup = {
  headerTitle: 'Opsæt profil',
  title: 'Sæt din profil op',
  description:
    'Tilføj et profilbillede, skriv en kort bio, og tilføj gerne et link til din hjemmeside eller dine sociale medier, så fans kan lære dig at kende.',
  brand: {
    title: 'Sæt din brandprofil op',
    description:
      'Tilføj et profilbillede, en kort bio og gerne et link til jeres hjemmeside eller sociale medier, så kunstnere kan lære dit brand at kende.',
  },
  addPhoto: 'Tilføj foto',
  edit: 'Rediger',
  editPhoto: 'Rediger profilbillede',
  avatarLabel: 'Profilbillede',
  bioPlaceholder: 'Bio',
  linkPlaceholder: 'Link (valgfrit)',
  back: 'Gå tilbage',
  mandatoryError: 'Udfyld alle obligatoriske felter',
  errorMessage: 'Din profil kunne ikke gemmes. Prøv igen.',
  actions: { next: 'Næste' },
};
