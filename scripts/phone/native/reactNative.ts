import { runLater, now } from './time';
import { renderer, SCREEN } from './views';

const { system } = outside;
type Callback = (...values: unknown[]) => void;
const mockConstants = (values: object) => ({ getConstants: () => values });

/** Mocks native animations. Each one ends after 400 ms and then runs its callback. */
const createAnimations = () => {
  const callbacks = new Map<number, Callback>();
  const endAnimation = (id: number, finished: boolean) => {
    const callback = callbacks.get(id);
    callbacks.delete(id);
    callback?.({ finished, value: finished ? 1 : 0 });
  };
  return {
    startAnimatingNode: (id: number, _node: number, { iterations }: { iterations?: number }, callback: Callback) => {
      if (iterations === -1) return; // repeats forever, so the callback never runs
      callbacks.set(id, callback);
      runLater(() => endAnimation(id, true), 400);
    },
    stopAnimation: (id: number) => endAnimation(id, false),
  };
};

/** Mocks the native module of AsyncStorage. */
const createStorage = () => {
  const storedItems = new Map<string, string>();
  const callBackLater = (callback: Callback, result?: unknown) => void runLater(() => callback(null, result));
  return {
    multiGet: (keys: string[], callback: Callback) =>
      callBackLater(
        callback,
        keys.map((key) => [key, storedItems.get(key) ?? null]),
      ),
    multiSet: (pairs: [string, string][], callback: Callback) => {
      for (const [key, value] of pairs) storedItems.set(key, value);
      callBackLater(callback);
    },
    multiRemove: (keys: string[], callback: Callback) => {
      for (const key of keys) storedItems.delete(key);
      callBackLater(callback);
    },
    getAllKeys: (callback: Callback) => callBackLater(callback, [...storedItems.keys()]),
  };
};

const version = { major: 0, minor: 86, patch: 3 };
const screenInPixels = { ...SCREEN, width: SCREEN.width * SCREEN.scale, height: SCREEN.height * SCREEN.scale };
const animations = createAnimations();

export const reactNativeModules: Record<string, object> = {
  PlatformConstants: mockConstants(
    system === 'ios'
      ? { osVersion: '18.5', systemName: 'iOS', interfaceIdiom: 'phone', reactNativeVersion: version }
      : { Version: 35, Release: '15', Model: 'Phone', uiMode: 'normal', reactNativeVersion: version },
  ),
  DeviceInfo: mockConstants({
    Dimensions:
      system === 'ios'
        ? { window: SCREEN, screen: SCREEN }
        : { windowPhysicalPixels: screenInPixels, screenPhysicalPixels: screenInPixels },
  }),
  // Feature flags that React Native enables in native apps, see `ReactNativeFeatureFlagsOverridesOSSStable.h`.
  NativeReactNativeFeatureFlagsCxx: Object.fromEntries(
    [
      'enableBridgelessArchitecture',
      'enableFabricRenderer',
      'useTurboModules',
      'useNativeViewConfigsInBridgelessMode',
    ].map((flag) => [flag, () => true]),
  ),
  NativeMicrotasksCxx: { queueMicrotask: (run: () => void) => void Promise.resolve().then(run) },
  NativePerformanceCxx: { now },
  NativeDOMCxx: renderer,
  SourceCode: mockConstants({ scriptURL: 'assets://index.bundle' }),
  AppState: {
    ...mockConstants({ initialAppState: 'active' }),
    getCurrentAppState: (callback: Callback) => callback({ app_state: 'active' }),
  },
  Appearance: { getColorScheme: () => 'light' },
  I18nManager: mockConstants({ isRTL: false, localeIdentifier: 'en_GB' }),
  StatusBarManager: mockConstants({ HEIGHT: 47 }),
  IntentAndroid: { getInitialURL: async () => null },
  LinkingManager: { getInitialURL: async () => null },
  AccessibilityInfo: { isReduceMotionEnabled: (callback: Callback) => callback(false) },
  AccessibilityManager: { getCurrentReduceMotionState: (callback: Callback) => callback(false) },
  RNCNetInfo: { getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true }) },
  RNCAsyncStorage: createStorage(),
  RNCSafeAreaContext: mockConstants({
    initialWindowMetrics: { insets: { top: 47, bottom: 34, left: 0, right: 0 }, frame: { x: 0, y: 0, ...SCREEN } },
  }),
  NativeAnimatedTurboModule: animations,
  NativeAnimatedModule: animations,
  BlobModule: mockConstants({ BLOB_URI_SCHEME: 'content' }),
};

/** Optional native modules. Libraries look for them, but work without them. */
export const missingModules = [
  'EXDevLauncher',
  'ExpoGo',
  'ExpoObserve',
  'NativeUnimoduleProxy',
  'PlatformLocalStorage',
  'RNC_AsyncSQLiteDBStorage',
];
