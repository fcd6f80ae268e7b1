import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { run } from './bundle';

const PACKAGE = 'com.tolvenrik.app';
const SCHEME = 'rudurivudivi';
/** What the app and its packages ask of the phone. A package that adds another one is found here. */
const PERMISSIONS = [
  'android.permission.ACCESS_COARSE_LOCATION',
  'android.permission.ACCESS_NETWORK_STATE',
  'android.permission.ACCESS_WIFI_STATE',
  'android.permission.CAMERA',
  // Music plays on behind other apps, and uploads go on there.
  'android.permission.FOREGROUND_SERVICE',
  'android.permission.FOREGROUND_SERVICE_DATA_SYNC',
  'android.permission.FOREGROUND_SERVICE_MEDIA_PLAYBACK',
  'android.permission.INTERNET',
  'android.permission.MODIFY_AUDIO_SETTINGS',
  'android.permission.POST_NOTIFICATIONS',
  'android.permission.RECEIVE_BOOT_COMPLETED',
  'android.permission.RECORD_AUDIO',
  'android.permission.VIBRATE',
  'android.permission.WAKE_LOCK',
  // For the camera, on Android 9 and older.
  'android.permission.WRITE_EXTERNAL_STORAGE',
];

/** What the app's window lives through. For any other change, Android ends it and makes it anew. */
const LIVED_THROUGH = [
  'colorMode',
  'density',
  'fontScale',
  'fontWeightAdjustment',
  'keyboard',
  'locale',
  'navigation',
  'orientation',
  'screenSize',
  'smallestScreenSize',
  'touchscreen',
  'uiMode',
];

interface Element {
  $: Record<string, string>;
  [child: string]: unknown;
}

/** Answers with what is wrong in the Android manifest that the build would put together. */
export async function checkManifest(): Promise<string[]> {
  const config = JSON.parse(
    await run('expo', ['config', '--type', 'introspect', '--json'], { EXPO_OFFLINE: '1' }),
  );
  const manifest = config._internal.modResults.android.manifest.manifest;
  const own = manifest['uses-permission'] as Element[];
  const removed = own.filter(({ $ }) => $['tools:node'] === 'remove').map(({ $ }) => $['android:name']);
  const askedFor = [...own.map(({ $ }) => $['android:name'] ?? ''), ...(await permissionsOfPackages())];
  const asked = [...new Set(askedFor)].filter((name) => !removed.includes(name));
  const [{ activity }] = manifest.application;
  const changes = activity.map(({ $ }: Element) => $['android:configChanges'] ?? '').join('|');

  return [
    ...(manifest.$.package === PACKAGE ? [] : [`The package is ${manifest.$.package}, not ${PACKAGE}.`]),
    ...(JSON.stringify(manifest.application).includes(`"android:scheme":"${SCHEME}"`)
      ? []
      : [`The URL scheme ${SCHEME} is missing.`]),
    ...PERMISSIONS.filter((name) => !asked.includes(name)).map((name) => `${name} isn't asked for.`),
    ...asked
      .filter((name) => !PERMISSIONS.includes(name))
      .map((name) => `${name} is asked for and not listed.`),
    ...LIVED_THROUGH.filter((name) => !changes.split('|').includes(name)).map(
      (name) => `A change of ${name} ends the activity.`,
    ),
  ];
}

/** Of those that are built with the app. What these bring along from elsewhere isn't known before a build. */
async function permissionsOfPackages(): Promise<string[]> {
  const linked = await Promise.all([
    run('expo-modules-autolinking', ['resolve', '--platform', 'android', '--json']),
    run('expo-modules-autolinking', ['react-native-config', '--platform', 'android', '--json']),
  ]);
  const folders = linked.flatMap((text) =>
    [...text.matchAll(/"sourceDir":("[^"]+")/g)].map(([, folder = '""']): string => JSON.parse(folder)),
  );
  return folders
    .map((folder) => join(folder, 'src/main/AndroidManifest.xml'))
    .filter((file) => existsSync(file))
    .flatMap((file) =>
      [...readFileSync(file, 'utf8').matchAll(/<uses-permission[^>]*android:name="([^"]+)"/g)].map(
        ([, name = '']) => name,
      ),
    );
}
