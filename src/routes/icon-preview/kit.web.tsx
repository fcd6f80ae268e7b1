export { KitPage as default } from '#/design/kitPage/KitPage';
