const { AndroidConfig, withAndroidManifest, withMainActivity } = require('expo/config-plugins');

/** Opened while it lies, an Android phone would tell of other edges than those that the app measures by. */
const startUpright = (config) => {
  AndroidConfig.Manifest.getMainActivityOrThrow(config.modResults).$['android:screenOrientation'] = 'portrait';
  return config;
};

/**
 * Android ends apps unseen, and restores them with what had first opened them: a notification or a link that was followed
 * then. It would be followed again, and hide a newer one.
 */
const forgetFirstStart = (config) => {
  const { contents } = config.modResults;
  const forget = 'if (savedInstanceState != null) setIntent(android.content.Intent())';
  if (!contents.includes(forget))
    config.modResults.contents = contents.replace('super.onCreate(null)', `${forget}\n    $&`);
  return config;
};

/** What `app.json` says, with what a build is given by its environment: see `src/platform/config.ts`. */
module.exports = ({ config }) => {
  const googleServicesFile = process.env.GOOGLE_SERVICES_FILE || undefined;
  const android = { ...config.android, googleServicesFile };
  return withMainActivity(withAndroidManifest({ ...config, android }, startUpright), forgetFirstStart);
};
