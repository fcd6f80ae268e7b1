export { PledgeContributionScreen as default } from '#/features/pledges/screens/PledgeContributionScreen';
