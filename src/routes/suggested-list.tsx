export { SuggestedList as default } from '#/features/chat/recipients/SuggestedList';
