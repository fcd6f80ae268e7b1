const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// It borrows the packages and the fonts of the app.
const appFolder = join(__dirname, '../../..');
const config = getDefaultConfig(__dirname);
config.watchFolders = [appFolder];
config.resolver.nodeModulesPaths = [join(appFolder, 'node_modules')];

module.exports = config;
