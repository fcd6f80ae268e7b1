const { readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const SOURCES = join(__dirname, 'src');

// Packages run their parts when these are first used, which makes the start a tenth shorter. Our own files run in the
// order in which they are imported, as some of them register what they hold. The exceptions are those that use the
// document database, whose client is large, and the tabs, which run with their first visit: until then, what registers
// itself there holds nothing.
const TABS = join(SOURCES, 'shell', 'TabHost.tsx');
const ownFiles = readdirSync(SOURCES, { recursive: true })
  .map((file) => join(SOURCES, file))
  .filter(
    (file) =>
      /\.tsx?$/.test(file) &&
      file !== TABS &&
      !/^(?!import type).*from 'firebase\//m.test(readFileSync(file, 'utf8')),
  );

config.transformer.getTransformOptions = async () => ({
  transform: {
    experimentalImportSupport: true,
    inlineRequires: {
      blockList: Object.fromEntries(ownFiles.map((file) => [file, true])),
    },
  },
});

// The app's settings are written into the files that the bundler keeps from one build to the next.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
);

module.exports = config;
