export const SavedVideos = {
  title: 'Gemte videoer',
  empty: 'Ingen gemte videoer endnu',
  comingSoon: 'Kommer snart',
  accessibility: { back: 'Gå tilbage', play: 'Afspil {title}' },
};
