/**
 * Supplies the Danish introduction to personalizing the app. The top-level wording speaks of
 * taste, while the artist and brand variants speak of setting up a profile. All three share one
 * continue label, so it should stay neutral.
 */
export const Personalize = {
  title: 'Lad os personliggøre din oplevelse',
  subtitle:
    'Fortæl os, hvad du elsker, så vi kan anbefale kunstnere, musik og indhold, der er skræddersyet til din smag.',
  artist: {
    title: 'Lad os sætte din profil op',
    subtitle:
      'Et par hurtige trin hjælper os med at personliggøre din oplevelse og forbinde dig med de rigtige kunstnere og fællesskabet.',
  },
  brand: {
    title: 'Velkommen til Tolvenrik Marketplace',
    subtitle:
      'Lad os oprette din brandprofil, så kunstnere kan lære mere om din virksomhed og samarbejdsmuligheder.',
  },
  actions: { continue: 'Fortsæt' },
};
