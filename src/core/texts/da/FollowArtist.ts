export const FollowArtist = {
  title: 'Følg de kunstnere, du elsker',
  subtitle:
    'Følg kunstnere, der passer til din smag, så fylder de dit feed. Du kan altid følge flere senere.',
  brand: {
    title: 'Opdag fællesskabet',
    subtitle:
      'Følg et par kunstnere, så er dit feed i gang. Find inspiration, og kom i kontakt med andre kreative.',
  },
  actions: { follow: 'Følg', following: 'Følger', continue: 'Fortsæt', maybeLater: 'Måske senere' },
  accessibility: {
    avatar: 'Profilbillede af {displayName}',
    follow: 'Følg {username}',
    following: 'Følger {username}',
    primaryAction: 'Fortsæt til forsiden',
    secondaryAction: 'Spring over uden at følge kunstnere',
    verified: 'Bekræftet kunstner',
  },
  messages: { loadError: 'Kunstnerne kunne ikke indlæses. Prøv igen.' },
};
