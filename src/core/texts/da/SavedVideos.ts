/**
 * Supplies Danish texts for saved videos; the play label names its video through {title}.
 */
export const SavedVideos = {
  title: 'Gemte videoer',
  empty: 'Ingen gemte videoer endnu',
  error: 'De gemte videoer kunne ikke indlæses.',
  comingSoon: 'Kommer snart',
  accessibility: { back: 'Gå tilbage', play: 'Afspil {title}' },
};
