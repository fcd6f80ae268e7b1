export const Personalize = {
  title: 'Gør appen til din egen',
  subtitle: 'Fortæl os, hvad du elsker, så kan vi anbefale kunstnere, musik og indhold, der passer til dig.',
  artist: {
    title: 'Lad os sætte din profil op',
    subtitle:
      'Et par hurtige trin, så passer appen til dig, og du møder de rigtige kunstnere og fællesskabet.',
  },
  brand: {
    title: 'Velkommen til Tolvenrik Marketplace',
    subtitle:
      'Lad os oprette din brandprofil, så kunstnere kan lære mere om din virksomhed og samarbejdsmuligheder.',
  },
  actions: { continue: 'Fortsæt' },
};
