import { later, now } from './time';
import { renderer, SCREEN } from './views';

const { system } = outside;
type Done = (...answers: unknown[]) => void;
const constants = (values: object) => ({ getConstants: () => values });

/** Animations that the phone runs by itself take their time and say when they have ended. */
const animations = () => {
  const running = new Map<number, Done>();
  const end = (id: number, finished: boolean) => {
    const done = running.get(id);
    running.delete(id);
    done?.({ finished, value: finished ? 1 : 0 });
  };
  return {
    startAnimatingNode: (id: number, _node: number, { iterations }: { iterations?: number }, done: Done) => {
      if (iterations === -1) return; // it goes on for ever
      running.set(id, done);
      later(() => end(id, true), 400);
    },
    stopAnimation: (id: number) => end(id, false),
  };
};

/** What is kept on the phone from one start to the next. */
const storage = () => {
  const kept = new Map<string, string>();
  const answer = (done: Done, result?: unknown) => void later(() => done(null, result));
  return {
    multiGet: (keys: string[], done: Done) =>
      answer(
        done,
        keys.map((key) => [key, kept.get(key) ?? null]),
      ),
    multiSet: (pairs: [string, string][], done: Done) => {
      for (const [key, value] of pairs) kept.set(key, value);
      answer(done);
    },
    multiRemove: (keys: string[], done: Done) => {
      for (const key of keys) kept.delete(key);
      answer(done);
    },
    getAllKeys: (done: Done) => answer(done, [...kept.keys()]),
  };
};

const version = { major: 0, minor: 86, patch: 3 };
const pixels = { ...SCREEN, width: SCREEN.width * SCREEN.scale, height: SCREEN.height * SCREEN.scale };
const animated = animations();

export const reactNativeParts: Record<string, object> = {
  PlatformConstants: constants(
    system === 'ios'
      ? { osVersion: '18.5', systemName: 'iOS', interfaceIdiom: 'phone', reactNativeVersion: version }
      : { Version: 35, Release: '15', Model: 'Phone', uiMode: 'normal', reactNativeVersion: version },
  ),
  DeviceInfo: constants({
    Dimensions:
      system === 'ios'
        ? { window: SCREEN, screen: SCREEN }
        : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
  }),
  // What React Native itself switches on in phones: `ReactNativeFeatureFlagsOverridesOSSStable.h`.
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
  SourceCode: constants({ scriptURL: 'assets://index.bundle' }),
  AppState: {
    ...constants({ initialAppState: 'active' }),
    getCurrentAppState: (done: Done) => done({ app_state: 'active' }),
  },
  Appearance: { getColorScheme: () => 'light' },
  I18nManager: constants({ isRTL: false, localeIdentifier: 'en_GB' }),
  StatusBarManager: constants({ HEIGHT: 47 }),
  IntentAndroid: { getInitialURL: async () => null },
  LinkingManager: { getInitialURL: async () => null },
  AccessibilityInfo: { isReduceMotionEnabled: (done: Done) => done(false) },
  AccessibilityManager: { getCurrentReduceMotionState: (done: Done) => done(false) },
  RNCNetInfo: { getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true }) },
  RNCAsyncStorage: storage(),
  RNCSafeAreaContext: constants({
    initialWindowMetrics: { insets: { top: 47, bottom: 34, left: 0, right: 0 }, frame: { x: 0, y: 0, ...SCREEN } },
  }),
  NativeAnimatedTurboModule: animated,
  NativeAnimatedModule: animated,
  BlobModule: constants({ BLOB_URI_SCHEME: 'content' }),
};

/** The app goes on without them: tools of development, and what only some phones have. */
export const absentParts = [
  'EXDevLauncher',
  'ExpoGo',
  'ExpoObserve',
  'NativeUnimoduleProxy',
  'PlatformLocalStorage',
  'RNC_AsyncSQLiteDBStorage',
];
