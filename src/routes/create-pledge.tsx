export { CreatePledge as default } from '#/features/pledges/screens/CreatePledge';
