import { later, now } from './time';

/**
 * Reanimated runs functions on a second thread, and copies to it what they use. Here is one thread alone: with a `jest`
 * in sight Reanimated keeps its values on it, and what is marked like this isn't copied.
 */
Object.defineProperty(Function.prototype, '__remoteFunction', { value: true });

type Run = () => unknown;
/** What the first call prepares is the other thread. */
let isPrepared = false;

const worklets: Record<string, unknown> = {
  createSerializableArray: (runs: Run[]) => runs,
  scheduleOnUI: (runs: Run[]) => void later(() => runs.forEach((run) => run())),
  runOnUISync: (run: Run) => {
    if (isPrepared) return run();
    isPrepared = true;
  },
  getStaticFeatureFlag: () => false,
  getDynamicFeatureFlag: () => false,
};
const same = (value: unknown) => value;
/** What comes back from the other thread is copied by its kind. */
const KINDS = ['Array', 'Boolean', 'HostObject', 'Number', 'String', 'Undefined'];

export const workletGlobals = {
  jest: {},
  __workletsModuleProxy: new Proxy(worklets, {
    get: (known, name) => known[String(name)] ?? (String(name).startsWith('create') ? same : () => undefined),
  }),
  __serializer: same,
  ...Object.fromEntries(KINDS.map((kind) => [`_createSerializable${kind}`, same])),
  _createSerializableNull: () => null,
  _getAnimationTimestamp: now,
};
