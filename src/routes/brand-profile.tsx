export { BrandProfileScreen as default } from '#/features/marketplace/brandProfile/BrandProfileScreen';
