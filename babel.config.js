// For browsers, packages run part by part, when something is first used: the start doesn't wait for what it doesn't
// need. Phones get the packages as their authors order them.
const LAZY = { disableImportExportTransform: false, lazyImports: () => true };
const isOfPackage = (file) => Boolean(file?.includes('node_modules'));

module.exports = (api) => {
  const isForBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: ['babel-preset-expo'],
    overrides: isForBrowser ? [{ test: isOfPackage, presets: [['babel-preset-expo', LAZY]] }] : [],
  };
};
