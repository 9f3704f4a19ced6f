const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withMainActivity,
  withMainApplication,
} = require('expo/config-plugins');

/** Opened while it lies, an Android phone would tell of other edges than those that the app measures by. */
const startUpright = (config) => {
  AndroidConfig.Manifest.getMainActivityOrThrow(config.modResults).$['android:screenOrientation'] = 'portrait';
  return config;
};

/**
 * Since Android 15 a text breaks its lines by the ink of its letters, which may reach beyond the widths that React Native
 * measures it by. Its last word would go to a line that has no room.
 */
const breakAsMeasured = (config) => {
  const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;
  const item = { name: 'android:useBoundsForWidth', value: 'false', targetApi: '35' };
  config.modResults = assignStylesValue(config.modResults, { add: true, parent: getAppThemeGroup(), ...item });
  return config;
};

/**
 * Android 12 and 13 hand their start picture over to an app that fades it out, as Expo does. Who leaves the app before that
 * would find the picture over everything from then on: there the phone takes it away by itself.
 */
const leaveStartPicture = (config) => {
  const { contents } = config.modResults;
  const leave = 'if (android.os.Build.VERSION.SDK_INT in 31..33) splashScreen.clearOnExitAnimationListener()';
  if (!contents.includes(leave))
    config.modResults.contents = contents.replace('super.onCreate(null)', `$&\n    ${leave}`);
  return config;
};

/**
 * Android ends apps unseen, and restores them with what had first opened them: a notification or a link that was followed
 * then. It would be followed again, and hide a newer one, such as the return from the sign-in page. That one comes before
 * the app can listen, and is kept for when it asks what has opened it, which may be late where the network hardly answers.
 * After a minute it has been followed: kept for longer, it would be followed again whenever the app begins anew, as on a
 * phone that is folded. Expo hears of no notification that comes so early: it is told here. Told twice, it counts once.
 */
const forgetFirstStart = (config) => {
  const { contents } = config.modResults;
  const forget = 'if (savedInstanceState != null) setIntent(android.content.Intent())';
  const keepNewest = `override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener().onNewIntent(intent)
    super.onNewIntent(intent)
  }

  override fun onResume() {
    super.onResume()
    val opener = intent
    window.decorView.postDelayed({ if (intent === opener) setIntent(android.content.Intent()) }, 60_000)
  }`;
  if (!contents.includes(forget))
    config.modResults.contents = contents
      .replace('super.onCreate(null)', `${forget}\n    $&`)
      .replace('override fun onCreate(', `${keepNewest}\n\n  $&`);
  return config;
};

/**
 * Android's own scroll views may lose track of the first finger while a second one is there. As that is lifted they throw,
 * which would end the app. The list of a sheet throws again as the last finger goes, and nobody there would hear that it
 * has: the sheet would hang where it was dragged, and each later touch would count for the same one. So it is called off.
 */
const outliveSecondFinger = (config) => {
  const { contents } = config.modResults;
  const touch = `override fun dispatchTouchEvent(event: android.view.MotionEvent) =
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
  if (!contents.includes(touch))
    config.modResults.contents = contents.replace('override fun onCreate(', `${touch}\n\n  $&`);
  return config;
};

/**
 * Android sends what a broken connection left without an answer once more by itself, though it may have been done; and
 * after a tunnel it waits for minutes on the old connection. So bodies go out once, for the app knows what may be sent
 * again, and every 15 seconds a connection is asked whether it lives. HTTP/1.1 keeps several connections, and a server
 * may have closed them all: there a body is sent until it meets an open one.
 */
const NETWORK = `
private class SentOnce(private val body: okhttp3.RequestBody) : okhttp3.RequestBody() {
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
    .build()
`;
const ownNetwork = (config) => {
  const { contents } = config.modResults;
  const use =
    'com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory { createNetworkClient() }';
  if (!contents.includes(use))
    config.modResults.contents = contents.replace('loadReactNative(this)', `${use}\n    $&`) + NETWORK;
  return config;
};

/** What `app.json` says, with what a build is given by its environment: see `src/platform/config.ts`. */
module.exports = ({ config }) => {
  const googleServicesFile = process.env.GOOGLE_SERVICES_FILE || undefined;
  const android = { ...config.android, googleServicesFile };
  const upright = withAndroidManifest({ ...config, android }, startUpright);
  const styled = withAndroidStyles(upright, breakAsMeasured);
  const activity = [leaveStartPicture, forgetFirstStart, outliveSecondFinger].reduce(withMainActivity, styled);
  return withMainApplication(activity, ownNetwork);
};
