import { execFileSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';

interface Tag {
  $: Record<string, string>;
}
interface NativeProjects {
  ios: { infoPlist: Record<string, unknown> };
  android: {
    manifest: { manifest: { 'uses-permission': Tag[]; application: { activity: Tag[] }[] } };
    styles: { resources: { style: { item: Tag[] }[] } };
  };
}

/**
 * Returns the Android permissions that libraries request in their manifests. They are added when the app is compiled.
 */
const getLibraryPermissions = () =>
  readdirSync('node_modules')
    .flatMap((name) =>
      name.startsWith('@') ? readdirSync(`node_modules/${name}`).map((packageName) => `${name}/${packageName}`) : name,
    )
    .map((name) => `node_modules/${name}/android/src/main/AndroidManifest.xml`)
    .filter((file) => existsSync(file))
    .flatMap((file) => readFileSync(file, 'utf8').match(/<uses-permission[^>]+/g) ?? [])
    .map((tag) => /android:name="([^"]+)"/.exec(tag)?.[1]);

test('native builds request only the permissions that the app uses, and have the required settings', () => {
  const expoArguments = ['node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json'];
  const env = { ...process.env, NODE_ENV: 'production' as const };
  const config = JSON.parse(execFileSync(process.execPath, expoArguments, { encoding: 'utf8', env })) as {
    _internal: { modResults: NativeProjects };
  };
  const { android, ios } = config._internal.modResults;

  const permissionTags = android.manifest.manifest['uses-permission'].map(({ $ }) => $);
  const blockedPermissions = permissionTags
    .filter((tag) => tag['tools:node'] === 'remove')
    .map((tag) => tag['android:name']);
  const usedPermissions = ['INTERNET', 'ACCESS_NETWORK_STATE', 'POST_NOTIFICATIONS', 'VIBRATE'].map(
    (name) => `android.permission.${name}`,
  );
  const requestedPermissions = [...permissionTags.map((tag) => tag['android:name']), ...getLibraryPermissions()];
  expect(requestedPermissions.filter((name) => ![...blockedPermissions, ...usedPermissions].includes(name))).toEqual(
    [],
  );

  expect(Object.keys(ios.infoPlist).filter((key) => key.endsWith('UsageDescription'))).toEqual([
    'NSPhotoLibraryAddUsageDescription', // without it, "Save Image" in the share sheet crashes the app
    // The App Store requires it because `expo-image` and `expo-file-system` can read photos, although this app never
    // does.
    'NSPhotoLibraryUsageDescription',
  ]);
  expect(android.manifest.manifest.application[0]?.activity[0]?.$['android:screenOrientation']).toBe('portrait');
  // Must match how React Native measures texts. With `true`, the last words of a text may disappear.
  const textWidthStyle = { _: 'false', $: expect.objectContaining({ name: 'android:useBoundsForWidth' }) as object };
  expect(android.styles.resources.style.flatMap(({ item }) => item)).toContainEqual(textWidthStyle);
  // iOS reports that no app can open a link unless the link's scheme is listed.
  expect(ios.infoPlist.LSApplicationQueriesSchemes).toContain('mailto');
  // Apps built with Xcode 27 crash at startup if they don't use scenes.
  expect(ios.infoPlist).toHaveProperty('UIApplicationSceneManifest');
});

test.each(['MainActivity', 'MainApplication'])(
  'changes %s.kt in a new Android project, but only once',
  async (name) => {
    const file = `package/android/app/src/main/java/com/helloworld/${name}.kt`;
    const newSource = execFileSync('tar', ['-xzOf', 'node_modules/expo/template.tgz', file], { encoding: 'utf8' });
    type Mod = (project: object) => Promise<{ modResults: { contents: string } }>;
    const { mods } = require('../../app.config')({ config: {} }) as { mods: { android: Record<string, Mod> } };
    const change = async (contents: string) =>
      (await mods.android[name.replace('M', 'm')]!({ modRequest: {}, modResults: { contents } })).modResults.contents;
    const changedSource = await change(newSource);
    expect(changedSource).not.toBe(newSource);
    expect(await change(changedSource)).toBe(changedSource);
    await expect(change('')).rejects.toThrow('app.config.js');
  },
);

test('production builds for native platforms fail if environment variables are missing', async () => {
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
  // Release builds also list the images and fonts, without the variables.
  process.argv[1] = require.resolve('expo-updates/utils/build/createUpdatesResources');
  await expect(build(false, 'ios')).resolves.toBeDefined();
});
