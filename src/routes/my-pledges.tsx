export { MyPledgesScreen as default } from '#/features/pledges/screens/MyPledgesScreen';
