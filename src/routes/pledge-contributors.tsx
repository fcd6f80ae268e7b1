export { PledgeContributorsScreen as default } from '#/features/pledges/screens/PledgeContributorsScreen';
