const { AndroidConfig, withAndroidManifest, withMainActivity, withMainApplication } = require('expo/config-plugins');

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
  return withMainApplication(withMainActivity(upright, forgetFirstStart), ownNetwork);
};
