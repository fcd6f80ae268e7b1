import { existsSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  withAndroidColors,
  withAndroidColorsNight,
  withAndroidManifest,
  withAndroidStyles,
  withMainActivity,
} from 'expo/config-plugins';

const ORANGE = '#FF9C46';

/** What the push service gives out for the app. Without it, a build gets no pushes. */
const PUSH_SERVICE_FILE = './google-services.json';

const config: ExpoConfig = {
  name: 'Tolvenrik',
  slug: 'tolvenrik',
  version: '1.0.0',
  // Google sends people back under the second one.
  scheme: ['rudurivudivi', 'com.tolvenrik.app'],
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  primaryColor: ORANGE,
  platforms: ['android', 'web'],
  icon: './src/assets/app/icon.png',
  android: {
    adaptiveIcon: {
      foregroundImage: './src/assets/app/adaptiveIcon.png',
      monochromeImage: './src/assets/app/monochromeIcon.png',
      backgroundColor: '#1B1B1D',
    },
    package: 'com.tolvenrik.app',
    // Google Play refuses the same one twice.
    versionCode: 1,
    googleServicesFile: existsSync(PUSH_SERVICE_FILE) ? PUSH_SERVICE_FILE : undefined,
    permissions: ['android.permission.POST_NOTIFICATIONS', 'android.permission.ACCESS_COARSE_LOCATION'],
    // The camera needs WRITE_EXTERNAL_STORAGE on Android 9 and older; choosing pictures needs no permission.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      // Roughly is enough to find events nearby.
      'android.permission.ACCESS_FINE_LOCATION',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/app/favicon.png' },
  plugins: [
    ['expo-router', { root: 'src/routes', sitemap: false }],
    'expo-font',
    // The texts are English and Danish: they run from the left on every phone.
    ['expo-localization', { supportsRTL: false }],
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
    [
      'expo-notifications',
      {
        icon: './src/assets/app/notificationIcon.png',
        color: ORANGE,
        // For pushes that name none while the app is closed: as in src/platform/notificationChannel.ts.
        defaultChannel: 'tolvenrik_alerts_v2',
      },
    ],
  ],
  extra: { eas: { projectId: process.env.EXPO_PUBLIC_PUSH_PROJECT_ID } },
  experiments: { reactCompiler: true, tsconfigPaths: true, typedRoutes: false },
};

/** What Android draws itself: the text cursor, selected text, the buttons of its dialogs. It would be green. */
function withAccentColor(app: ExpoConfig, { light, dark }: { light: string; dark: string }): ExpoConfig {
  const { Colors, Styles } = AndroidConfig;
  const withLight = withAndroidColors(app, (colors) => {
    Colors.assignColorValue(colors.modResults, { name: 'accent', value: light });
    return colors;
  });
  const withBoth = withAndroidColorsNight(withLight, (colors) => {
    Colors.assignColorValue(colors.modResults, { name: 'accent', value: dark });
    return colors;
  });
  return withAndroidStyles(withBoth, (styles) => {
    const parent = Styles.getAppThemeGroup();
    Styles.assignStylesValue(styles.modResults, {
      add: true,
      parent,
      name: 'colorAccent',
      value: '@color/accent',
    });
    return styles;
  });
}

/**
 * What may change while the app runs: the size and weight of text, the size and colours of the display, a keyboard or
 * game controller that connects. Otherwise Android makes the activity anew: what somebody has typed is gone, and with the
 * old activity go the pickers, which then can't be opened until the app ends.
 */
const SURVIVED_CHANGES = [
  'fontScale',
  'fontWeightAdjustment',
  'density',
  'colorMode',
  'navigation',
  'touchscreen',
];

function withSurvivedChanges(app: ExpoConfig): ExpoConfig {
  return withAndroidManifest(app, (manifest) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults).$;
    const known = activity['android:configChanges']?.split('|') ?? [];
    activity['android:configChanges'] = [...new Set([...known, ...SURVIVED_CHANGES])].join('|');
    return manifest;
  });
}

const START = 'super.onCreate(null)';

/** Android hands the first intent to each activity that it makes anew, in a process of its own or from the open apps. */
const FORGET_OLD_INTENT = `if (savedInstanceState != null || intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) {
      intent = Intent()
    }`;

const TAKE_NEW_INTENT = `override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`;

/**
 * The system may end the app while it stands among the open ones, such as behind a page for paying. What then brings somebody
 * back (a link, a pressed notification) comes before there is any JavaScript: the packages find it only as the activity's
 * intent, and there the one that once started the app would still be.
 */
function withLatestIntent(app: ExpoConfig): ExpoConfig {
  const { addImports, appendContentsInsideDeclarationBlock } = AndroidConfig.CodeMod;
  return withMainActivity(app, (activity) => {
    const { contents } = activity.modResults;
    // The folder of an earlier build has it already.
    if (contents.includes(TAKE_NEW_INTENT)) return activity;
    if (!contents.includes(START)) throw new Error(`MainActivity has no ${START} any more.`);
    activity.modResults.contents = appendContentsInsideDeclarationBlock(
      addImports(contents, ['android.content.Intent'], false).replace(
        START,
        `${FORGET_OLD_INTENT}\n    ${START}`,
      ),
      'class MainActivity',
      `\n  ${TAKE_NEW_INTENT}\n`,
    );
    return activity;
  });
}

// A darker orange can be read on white.
export default withLatestIntent(
  withSurvivedChanges(withAccentColor(config, { light: '#C2410C', dark: ORANGE })),
);
