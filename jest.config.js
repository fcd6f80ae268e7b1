/** As in a browser, a busy machine may need a second try. `npm test` lists the tests that did. */
const setupFilesAfterEnv = ['<rootDir>/jest.secondTry.js'];

// What the phone's modules do natively is replaced in __mocks__/, once for all tests.
module.exports = {
  // None measures time, and a busy machine needs some.
  testTimeout: 60_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/android',
      setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/__mocks__/phoneMedia.ts'],
      setupFilesAfterEnv,
      testMatch: ['<rootDir>/src/**/*.test.ts?(x)'],
      moduleNameMapper: { '^#/(.*)$': '<rootDir>/src/$1' },
    },
    {
      displayName: 'back end',
      testEnvironment: 'node',
      setupFilesAfterEnv,
      testMatch: ['<rootDir>/backend/**/*.test.ts'],
      // Node runs these sources as they are, apart from types and imports.
      transform: {
        '\\.ts$': [
          'babel-jest',
          {
            configFile: false,
            presets: ['@babel/preset-typescript'],
            plugins: ['@babel/plugin-transform-modules-commonjs'],
          },
        ],
      },
    },
  ],
};
