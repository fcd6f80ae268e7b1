export { PledgeDetailScreen as default } from '#/features/pledges/screens/PledgeDetailScreen';
