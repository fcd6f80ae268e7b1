/**
 * Supplies Danish texts for picking artists to follow. The brand group replaces only the title and
 * subtitle; button, accessibility and error texts have no brand version. Accessibility labels
 * carry {username} or {displayName}, so that otherwise identical follow buttons can be told apart
 * when read aloud.
 */
export const FollowArtist = {
  title: 'Følg de kunstnere, du elsker',
  subtitle:
    'Start med at bygge dit feed ved at følge kunstnere, der matcher din smag. Du kan altid følge flere senere.',
  brand: {
    title: 'Opdag fællesskabet',
    subtitle:
      'Følg et par kunstnere for at begynde at bygge dit feed, finde inspiration og komme i kontakt med andre skabere.',
  },
  actions: { follow: 'Følg', following: 'Følger', continue: 'Fortsæt', maybeLater: 'Måske senere' },
  accessibility: {
    avatar: 'Kunstneravatar for {displayName}',
    follow: 'Følg {username}',
    following: 'Følger {username}',
    primaryAction: 'Fortsæt til start',
    secondaryAction: 'Spring kunstnere over',
    verified: 'Bekræftet kunstner',
  },
  messages: { loadError: 'Kunne ikke indlæse kunstnere. Prøv igen.' },
};
