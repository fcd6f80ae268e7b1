export { IconPreviewScreen as default } from '#/design/iconPreview/IconPreviewScreen';
