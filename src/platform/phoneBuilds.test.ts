import { execFileSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';

interface Tag {
  $: Record<string, string>;
}
interface Phones {
  ios: { infoPlist: Record<string, unknown> };
  android: {
    manifest: { manifest: { 'uses-permission': Tag[]; application: { activity: Tag[] }[] } };
    styles: { resources: { style: { item: Tag[] }[] } };
  };
}

/** What libraries ask for on Android in their own manifests: it is added when the app is compiled. */
const askedByLibraries = () =>
  readdirSync('node_modules')
    .flatMap((name) =>
      name.startsWith('@') ? readdirSync(`node_modules/${name}`).map((part) => `${name}/${part}`) : name,
    )
    .map((name) => `node_modules/${name}/android/src/main/AndroidManifest.xml`)
    .filter((file) => existsSync(file))
    .flatMap((file) => readFileSync(file, 'utf8').match(/<uses-permission[^>]+/g) ?? [])
    .map((tag) => /android:name="([^"]+)"/.exec(tag)?.[1]);

test('phones are asked for nothing that the app does not use', () => {
  const expo = ['node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json'];
  const config = JSON.parse(execFileSync(process.execPath, expo, { encoding: 'utf8' })) as {
    _internal: { modResults: Phones };
  };
  const { android, ios } = config._internal.modResults;

  const own = android.manifest.manifest['uses-permission'].map(({ $ }) => $);
  const blocked = own.filter((tag) => tag['tools:node'] === 'remove').map((tag) => tag['android:name']);
  const used = ['INTERNET', 'ACCESS_NETWORK_STATE', 'POST_NOTIFICATIONS', 'VIBRATE'].map(
    (name) => `android.permission.${name}`,
  );
  const asked = [...own.map((tag) => tag['android:name']), ...askedByLibraries()];
  expect(asked.filter((name) => ![...blocked, ...used].includes(name))).toEqual([]);

  expect(Object.keys(ios.infoPlist).filter((key) => key.endsWith('UsageDescription'))).toEqual([
    'NSPhotoLibraryAddUsageDescription', // "Save Image" in the share sheet ends an app without it
    'NSLocalNetworkUsageDescription', // development builds only
  ]);
  expect(android.manifest.manifest.application[0]?.activity[0]?.$['android:screenOrientation']).toBe('portrait');
  // Boxes of texts are measured so: with `true`, last words get lost.
  const textWidths = { _: 'false', $: expect.objectContaining({ name: 'android:useBoundsForWidth' }) as object };
  expect(android.styles.resources.style.flatMap(({ item }) => item)).toContainEqual(textWidths);
  // iPhones say of any other that no app opens it.
  expect(ios.infoPlist.LSApplicationQueriesSchemes).toContain('mailto');
  // What Xcode 27 builds ends at once unless it opens in a scene.
  expect(ios.infoPlist).toHaveProperty('UIApplicationSceneManifest');
});

/** What becomes of a file of a new Android project. */
const changed = async (name: 'MainActivity' | 'MainApplication') => {
  const file = `package/android/app/src/main/java/com/helloworld/${name}.kt`;
  const contents = execFileSync('tar', ['-xzOf', 'node_modules/expo/template.tgz', file], { encoding: 'utf8' });
  type Mod = (made: object) => Promise<{ modResults: { contents: string } }>;
  const { mods } = require('../../app.config')({ config: {} }) as { mods: { android: Record<string, Mod> } };
  const mod = mods.android[name.replace('M', 'm')];
  return (await mod?.({ modRequest: {}, modResults: { contents } }))?.modResults.contents;
};

test('Android 12 and 13 take their start picture away by themselves', async () => {
  expect(await changed('MainActivity')).toMatch(
    /super\.onCreate\(null\)\s+if \(.* in 31\.\.33\) splashScreen\.clearOnExitAnimationListener\(\)/,
  );
});

test('an Android app that is restored forgets what had first opened it, and keeps what opens it now for a while', async () => {
  const activity = await changed('MainActivity');
  expect(activity).toMatch(/savedInstanceState != null\) setIntent\(.*\)\s+super\.onCreate/);
  expect(activity).toMatch(
    /fun onNewIntent\(.*\{\s+setIntent\(intent\)\s+.*\.ExpoNotificationLifecycleListener\(\)\.onNewIntent\(intent\)/,
  );
  expect(activity).toMatch(/fun onResume\(.*\s+.*\s+val opener = intent\s+.*intent === opener\) setIntent\(.*60_000\)/);
});

test('an Android app outlives a second finger on a list, and ends that touch with the last one', async () => {
  const activity = await changed('MainActivity');
  expect(activity).toMatch(/dispatchTouchEvent\(event\)\s+\} catch \(\w+: IllegalArgumentException\)/);
  expect(activity).toMatch(/ACTION_UP\) \{\s+event\.action = .*ACTION_CANCEL\s+super\.dispatchTouchEvent\(event\)/);
});

test('an Android app has its own way with broken connections before it asks for anything', async () => {
  expect(await changed('MainApplication')).toMatch(
    /setOkHttpClientFactory \{ (\w+)\(\) \}\s+loadReactNative[^]*fun \1\(\)/,
  );
});

test('a production build for phones is not made without its values', async () => {
  const { transformer } = require('../../metro.config') as {
    transformer: {
      getTransformOptions: (files: string[], options: { dev: boolean; platform: string }) => Promise<object>;
    };
  };
  delete process.env.EXPO_PUBLIC_API_URL;
  delete process.env.EXPO_PUBLIC_API_PORT;
  const build = (dev: boolean, platform: string) => transformer.getTransformOptions([], { dev, platform });
  await expect(build(false, 'ios')).rejects.toThrow('EXPO_PUBLIC_API_URL');
  await expect(build(false, 'ios')).rejects.not.toThrow('GOOGLE_SERVICES_FILE');
  await expect(build(false, 'android')).rejects.toThrow('GOOGLE_SERVICES_FILE');
  await expect(build(true, 'ios')).resolves.toBeDefined();
  await expect(build(false, 'web')).resolves.toBeDefined();
});
