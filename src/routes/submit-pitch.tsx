export { SubmitPitchScreen as default } from '#/features/marketplace/submitPitch/SubmitPitchScreen';
