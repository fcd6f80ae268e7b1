export { default } from '../feed';
