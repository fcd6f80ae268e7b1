import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Tolvenrik',
  slug: 'tolvenrik',
  version: '1.0.0',
  scheme: 'rudurivudivi',
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'web'],
  icon: './src/assets/app/icon.png',
  android: {
    adaptiveIcon: {
      foregroundImage: './src/assets/app/adaptiveIcon.png',
      monochromeImage: './src/assets/app/monochromeIcon.png',
      backgroundColor: '#1B1B1D',
    },
    package: 'com.tolvenrik.app',
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/app/favicon.png' },
  plugins: [
    ['expo-router', { root: 'src/routes', sitemap: false }],
    'expo-font',
    'expo-localization',
    'expo-secure-store',
    [
      'expo-splash-screen',
      {
        image: './src/assets/app/splash.png',
        imageWidth: 288,
        backgroundColor: '#FFFFFF',
        dark: { image: './src/assets/app/splashDark.png', backgroundColor: '#1B1B1D' },
      },
    ],
    ['expo-notifications', { icon: './src/assets/app/notificationIcon.png', color: '#FF9C46' }],
  ],
  experiments: { reactCompiler: true, tsconfigPaths: true, typedRoutes: false },
};

export default config;
