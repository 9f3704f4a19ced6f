const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Opened while it lies, an Android phone would tell of other edges than those that the app measures by. */
const startUpright = (config) => {
  AndroidConfig.Manifest.getMainActivityOrThrow(config.modResults).$['android:screenOrientation'] = 'portrait';
  return config;
};

/** What `app.json` says, with what a build is given by its environment: see `src/platform/config.ts`. */
module.exports = ({ config }) => {
  const googleServicesFile = process.env.GOOGLE_SERVICES_FILE || undefined;
  return withAndroidManifest({ ...config, android: { ...config.android, googleServicesFile } }, startUpright);
};
