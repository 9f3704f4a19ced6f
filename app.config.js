const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withGradleProperties,
  withInfoPlist,
  withMainActivity,
  withMainApplication,
} = require('expo/config-plugins');

/** Starts the app in portrait. If it started in landscape, Android would report insets that don't match the layout. */
const startInPortrait = (config) => {
  AndroidConfig.Manifest.getMainActivityOrThrow(config.modResults).$['android:screenOrientation'] = 'portrait';
  return config;
};

/**
 * Makes text wrap where React Native expects it. Since Android 15, text wraps by the visual bounds of its letters,
 * which can be wider than the widths that React Native measures. The last word would then wrap to a line that has no
 * room.
 */
const wrapTextAsMeasured = (config) => {
  const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;
  const item = { name: 'android:useBoundsForWidth', value: 'false', targetApi: '35' };
  config.modResults = assignStylesValue(config.modResults, { add: true, parent: getAppThemeGroup(), ...item });
  return config;
};

/**
 * Gives Gradle more memory for classes. Release builds check the code of all native packages, which can fail with the
 * 512 MB that Expo sets.
 */
const raiseGradleMemory = (config) => {
  const memoryOptions = '-Xmx2g -XX:MaxMetaspaceSize=1g';
  AndroidConfig.BuildProperties.updateAndroidBuildProperty(config.modResults, 'org.gradle.jvmargs', memoryOptions);
  return config;
};

/**
 * Inserts code next to a line of a Kotlin file, unless an earlier build has done so. Fails if a new version of Expo no
 * longer creates that line.
 */
const insertCode = (config, code, { before, after = before }) => {
  const { contents } = config.modResults;
  if (contents.includes(code)) return config;
  if (!contents.includes(after)) throw new Error(`app.config.js doesn't find "${after}" in the Android project.`);
  config.modResults.contents = contents.replace(after, before ? `${code}\n\n  $&` : `$&\n    ${code}`);
  return config;
};

/**
 * Lets the system remove the splash screen on Android 12 and 13. Expo would remove it with an animation. If the user
 * left the app before that, these versions would keep the splash screen above the app.
 */
const letSystemRemoveSplashScreen = (config) =>
  insertCode(config, 'if (android.os.Build.VERSION.SDK_INT in 31..33) splashScreen.clearOnExitAnimationListener()', {
    after: 'super.onCreate(null)',
  });

/**
 * Keeps the app from following an old notification or link again. When Android restores an app that it has killed in
 * the background, it passes the intent that first opened the app. The app would follow it again and miss a newer one,
 * such as the return from the sign-in page. That's why the old intent is removed. A newer intent arrives before the app
 * can listen for it, so it is stored until the app reads it, which can take a while on a slow network. It is removed
 * after a minute, so that the app doesn't follow it again. Expo may miss notifications that arrive this early, so they
 * are passed to it here. If Expo receives a notification twice, it handles it only once.
 */
const clearHandledIntents = (config) => {
  const newIntentCode = `override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener().onNewIntent(intent)
    super.onNewIntent(intent)
  }

  override fun onResume() {
    super.onResume()
    val opener = intent
    window.decorView.postDelayed({ if (intent === opener) setIntent(android.content.Intent()) }, 60_000)
  }`;
  insertCode(config, newIntentCode, { before: 'override fun onCreate(' });
  return insertCode(config, 'if (savedInstanceState != null) setIntent(android.content.Intent())', {
    before: 'super.onCreate(null)',
  });
};

/**
 * Keeps the app open when the user leaves it with the back button. Android does this itself if the app was opened from
 * the home screen. Since Android 14, it closes an app that was opened by a notification or a link, and the list of
 * recent apps would then follow that notification or link again. If the user reopened the app immediately, the old
 * screens would be removed after the new ones had been created, and some links in the app would stop working.
 */
const stayOpenOnBack = (config) =>
  insertCode(config, 'if (moveTaskToBack(false)) return', {
    before: 'if (Build.VERSION.SDK_INT <= Build.VERSION_CODES.R) {',
  });

/**
 * Catches exceptions thrown by Android's scroll views, which would crash the app. A scroll view can lose track of the
 * first touch while there is a second one, and throws when the second touch ends. The list in a bottom sheet throws
 * again when the last touch ends. The bottom sheet wouldn't notice the end of the touch, would stay where it was
 * dragged to, and would treat all later touches as part of this one. That's why the last touch is canceled.
 */
const catchTouchExceptions = (config) => {
  const touchCode = `override fun dispatchTouchEvent(event: android.view.MotionEvent) =
    try {
      super.dispatchTouchEvent(event)
    } catch (lostFinger: IllegalArgumentException) {
      if (event.action == android.view.MotionEvent.ACTION_UP) {
        event.action = android.view.MotionEvent.ACTION_CANCEL
        super.dispatchTouchEvent(event)
      } else {
        true
      }
    }`;
  return insertCode(config, touchCode, { before: 'override fun onCreate(' });
};

/**
 * Closes the app after a fatal error, as React Native does by default. `expo-updates` prevents this, and the screen would
 * stay blank. React Native is also taken down when the app reloads, but then its state differs. Crash reports leave out
 * this type of exception, because JavaScript has reported the error. With an update URL, nothing is inserted, because
 * `expo-updates` may then replace a faulty update.
 */
const closeAfterFatalErrors = (config) => {
  const closeCode = `val host = reactHost
    if (!BuildConfig.DEBUG) host.addBeforeDestroyListener {
      if (host.lifecycleState == com.facebook.react.common.LifecycleState.BEFORE_CREATE)
        com.facebook.react.bridge.UiThreadUtil.runOnUiThread {
          throw com.facebook.react.common.JavascriptException("Closed after a fatal error")
        }
    }`;
  return config.updates?.url ? config : insertCode(config, closeCode, { after: 'super.onCreate(null)' });
};

/**
 * Network client that sends request bodies only once and checks its connections every 15 seconds. By default, Android
 * repeats a request if the connection breaks before the response arrives, although the server may have processed it.
 * The app itself knows which requests it can repeat. After a loss of signal, Android would also wait on the old
 * connection for minutes. Over HTTP/1.1, a body may still be sent again, because the client tries its open connections
 * until it finds one that the server hasn't closed.
 */
const NETWORK_CLIENT_CODE = `private class SentOnce(private val body: okhttp3.RequestBody) : okhttp3.RequestBody() {
  var isHttp2 = false
  override fun isOneShot() = isHttp2
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
}

private fun createNetworkClient() =
  com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
    .pingInterval(15, java.util.concurrent.TimeUnit.SECONDS)
    .addInterceptor { chain ->
      val request = chain.request()
      chain.proceed(request.newBuilder().method(request.method, request.body?.let { SentOnce(it) }).build())
    }
    .addNetworkInterceptor { chain ->
      (chain.request().body as? SentOnce)?.isHttp2 = chain.connection()?.protocol() == okhttp3.Protocol.HTTP_2
      chain.proceed(chain.request())
    }
    .build()`;
const configureNetworkClient = (config) => {
  insertCode(config, NETWORK_CLIENT_CODE, { before: 'class MainApplication' });
  return insertCode(
    config,
    'com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory { createNetworkClient() }',
    { before: 'loadReactNative(this)' },
  );
};

/**
 * Turns on a correction that React Native 0.86 contains but doesn't use yet. Without it, the app may crash when the user
 * taps a text field in a scroll view, because that searches all views while React may be replacing them.
 */
const SAFE_SEARCH_CODE = `com.facebook.react.internal.featureflags.ReactNativeFeatureFlags.dangerouslyForceOverride(
      object : com.facebook.react.internal.featureflags.ReactNativeNewArchitectureFeatureFlagsDefaults() {
        override fun fixFindShadowNodeByTagRaceCondition() = true
      }
    )`;
const searchViewsSafely = (config) => insertCode(config, SAFE_SEARCH_CODE, { after: 'loadReactNative(this)' });

/**
 * Removes the permission for the local network from iOS releases. Only development builds need it, to find the
 * development server. Expo's own build step for this can run too early, and then removes nothing.
 */
const removeDevelopmentPermission = (config) => {
  if (process.env.NODE_ENV === 'production') {
    delete config.modResults.NSBonjourServices;
    delete config.modResults.NSLocalNetworkUsageDescription;
  }
  return config;
};

const NATIVE_CHANGES = [
  [withAndroidManifest, startInPortrait],
  [withAndroidStyles, wrapTextAsMeasured],
  [withGradleProperties, raiseGradleMemory],
  [withMainActivity, letSystemRemoveSplashScreen],
  [withMainActivity, clearHandledIntents],
  [withMainActivity, stayOpenOnBack],
  [withMainActivity, catchTouchExceptions],
  [withMainActivity, closeAfterFatalErrors],
  [withMainApplication, configureNetworkClient],
  [withMainApplication, searchViewsSafely],
  [withInfoPlist, removeDevelopmentPermission],
];

/**
 * Makes release builds upload their source maps to the crash reporting service, if all three values are set. A token
 * alone may belong to another project, and the upload would fail. Gradle and Xcode don't read `.env.production`, so the
 * values are copied to the `android` and `ios` folders. The package warns about the token, but these folders are never
 * committed.
 */
const uploadSourceMaps = (config) => {
  const { SENTRY_AUTH_TOKEN: authToken, SENTRY_ORG: organization, SENTRY_PROJECT: project } = process.env;
  if (!authToken || !organization || !project) return config;
  return require('@sentry/react-native/expo').withSentry(config, { authToken, organization, project });
};

/** Adds the path of the Firebase configuration to the settings from `app.json`, and applies the changes above. */
module.exports = ({ config }) => {
  const android = { ...config.android, googleServicesFile: process.env.GOOGLE_SERVICES_FILE || undefined };
  const fullConfig = { ...config, android };
  return uploadSourceMaps(NATIVE_CHANGES.reduce((result, [modify, change]) => modify(result, change), fullConfig));
};
