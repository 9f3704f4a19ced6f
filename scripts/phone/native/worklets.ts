import { runLater, now } from './time';

/**
 * Reanimated normally runs worklets on a second thread and copies the values that they use. This phone has only one
 * thread. `__remoteFunction` prevents functions from being copied, and the global `jest` below makes Reanimated keep
 * its values on the same thread.
 */
Object.defineProperty(Function.prototype, '__remoteFunction', { value: true });

type Run = () => unknown;
/** Whether `runOnUISync` was called before. The first call is ignored, because it only prepares the second thread. */
let isPrepared = false;

const workletsModule: Record<string, unknown> = {
  createSerializableArray: (callbacks: Run[]) => callbacks,
  scheduleOnUI: (callbacks: Run[]) => void runLater(() => callbacks.forEach((run) => run())),
  runOnUISync: (run: Run) => {
    if (isPrepared) return run();
    isPrepared = true;
  },
  getStaticFeatureFlag: () => false,
  getDynamicFeatureFlag: () => false,
};
const identity = (value: unknown) => value;
/** Types for which worklets expect a separate copy function, such as `_createSerializableArray`. */
const SERIALIZABLE_TYPES = ['Array', 'Boolean', 'HostObject', 'Number', 'String', 'Undefined'];

export const workletGlobals = {
  jest: {},
  __workletsModuleProxy: new Proxy(workletsModule, {
    get: (target, name) => target[String(name)] ?? (String(name).startsWith('create') ? identity : () => undefined),
  }),
  __serializer: identity,
  ...Object.fromEntries(SERIALIZABLE_TYPES.map((type) => [`_createSerializable${type}`, identity])),
  _createSerializableNull: () => null,
  _getAnimationTimestamp: now,
};
