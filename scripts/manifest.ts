import { run } from './bundle';

const PACKAGE = 'com.tolvenrik.app';
const SCHEME = 'rudurivudivi';
/** What the app asks of the phone's owner. A package that adds another one is found here. */
const PERMISSIONS = [
  'android.permission.ACCESS_COARSE_LOCATION',
  'android.permission.INTERNET',
  'android.permission.POST_NOTIFICATIONS',
  'android.permission.RECORD_AUDIO',
  'android.permission.VIBRATE',
  // For the camera, on Android 9 and older.
  'android.permission.WRITE_EXTERNAL_STORAGE',
];

/** What the app's window lives through. For any other change, Android ends it and makes it anew. */
const LIVED_THROUGH = ['density', 'fontScale', 'orientation', 'screenSize', 'smallestScreenSize', 'uiMode'];

interface Element {
  $: Record<string, string>;
  [child: string]: unknown;
}

/** Answers with what is wrong in the Android manifest that the build would write. */
export async function checkManifest(): Promise<string[]> {
  const config = JSON.parse(
    await run('expo', ['config', '--type', 'introspect', '--json'], { EXPO_OFFLINE: '1' }),
  );
  const manifest = config._internal.modResults.android.manifest.manifest;
  const asked = (manifest['uses-permission'] as Element[])
    .filter(({ $ }) => $['tools:node'] !== 'remove')
    .map(({ $ }) => $['android:name'] ?? '');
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
