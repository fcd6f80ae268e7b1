import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Tolvenrik',
  slug: 'tolvenrik',
  version: '1.0.0',
  scheme: 'rudurivudivi',
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'web'],
  android: {
    package: 'com.tolvenrik.app',
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [['expo-router', { root: 'src/routes' }], 'expo-font', 'expo-localization', 'expo-secure-store'],
  experiments: { reactCompiler: true, tsconfigPaths: true, typedRoutes: false },
};

export default config;
