// Metro makes packages run late, but not what a package's index passes on from its other files: for browsers this does.
// Phones get the packages as their authors order them.
const LAZY = { disableImportExportTransform: false, lazyImports: () => true };
const isOfPackage = (file) => Boolean(file?.includes('node_modules'));

module.exports = (api) => {
  const isForBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: ['babel-preset-expo'],
    overrides: isForBrowser ? [{ test: isOfPackage, presets: [['babel-preset-expo', LAZY]] }] : [],
  };
};
