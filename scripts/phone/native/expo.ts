import { scheduleRequest, runLater } from './time';

type Listener = (...values: unknown[]) => void;

class EventEmitter {
  private readonly listeners = new Map<string, Set<Listener>>();
  addListener(name: string, listener: Listener) {
    const namedListeners = this.listeners.get(name) ?? new Set();
    this.listeners.set(name, namedListeners.add(listener));
    return { remove: () => namedListeners.delete(listener) };
  }
  removeListener(name: string, listener: Listener) {
    this.listeners.get(name)?.delete(listener);
  }
  removeAllListeners(name: string) {
    this.listeners.delete(name);
  }
  emit(name: string, ...values: unknown[]) {
    for (const listener of this.listeners.get(name) ?? []) listener(...values);
  }
  listenerCount(name: string) {
    return this.listeners.get(name)?.size ?? 0;
  }
}
class SharedObject extends EventEmitter {
  release() {}
}

/** Response of Expo's native `fetch`. Its body is received as a stream. */
class NativeResponse extends SharedObject {
  url = '';
  status = 0;
  statusText = '';
  redirected = false;
  bodyUsed = false;
  _rawHeaders: OutsideResponse['headers'] = [];
  received = '';
  async startStreaming() {
    runLater(() => {
      this.emit('didReceiveResponseData', new TextEncoder().encode(this.received));
      this.emit('didComplete');
    });
    return null;
  }
  cancelStreaming() {}
  async text() {
    return this.received;
  }
}
class NativeRequest extends SharedObject {
  constructor(private readonly response: NativeResponse) {
    super();
  }
  start(
    url: string,
    { method = 'GET', headers = [] }: { method?: string; headers?: OutsideResponse['headers'] },
    body?: Uint8Array,
  ) {
    return new Promise((resolve, reject) => {
      scheduleRequest(async () => {
        const response = await outside.sendRequest(method, url, headers, body);
        if (!response) return reject(new Error(`No response from ${url}`));
        const { status, headers: _rawHeaders, body: received } = response;
        resolve(Object.assign(this.response, { url, status, _rawHeaders, received }));
      });
    });
  }
  cancel() {}
}

const secrets = new Map(Object.entries(outside.secrets));
export const splashScreen = { isHidden: false };
const hideSplashScreen = async () => {
  splashScreen.isHidden = true;
};
const getGrantedPermission = async () => ({ status: 'granted', granted: true, expires: 'never', canAskAgain: true });

export const expoModules: Record<string, object> = {
  ExpoFetchModule: { NativeRequest, NativeResponse },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  },
  ExpoLocalization: {
    getLocales: () => [{ languageTag: 'en-GB', languageCode: 'en', regionCode: 'GB', textDirection: 'ltr' }],
    getCalendars: () => [{ calendar: 'gregory', timeZone: 'Europe/London', uses24hourClock: true, firstWeekday: 2 }],
  },
  ExponentConstants: { manifest: JSON.stringify({ name: 'Quillbit', slug: 'quillbit', scheme: 'quillbit' }) },
  ExpoUpdates: { channel: '', manifestString: '{}', runtimeVersion: '1.0.0' },
  ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1', applicationId: 'app.quillbit' },
  ExpoDevice: { isDevice: true },
  ExpoFontLoader: { getLoadedFonts: () => [] },
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: getGrantedPermission,
    requestPermissionsAsync: getGrantedPermission,
  },
  ExpoSplashScreen: { hide: hideSplashScreen, hideAsync: hideSplashScreen },
  NotificationsServerRegistrationModule: { getInstallationIdAsync: async () => 'installation' },
  ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'token' },
};

export const expoCore = {
  EventEmitter,
  NativeModule: EventEmitter,
  SharedObject,
  SharedRef: SharedObject,
  getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  uuidv4: () => '00000000-0000-4000-8000-000000000000',
  uuidv5: () => '00000000-0000-5000-8000-000000000000',
};
export const createExpoModule = (module: object) => Object.assign(new EventEmitter(), { ViewPrototypes: {} }, module);
