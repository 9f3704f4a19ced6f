import { createModuleFinder } from './createModuleFinder';
import { errors, recordError } from './errors';
import { expoCore, expoModules, createExpoModule, splashScreen } from './expo';
import { missingModules, reactNativeModules } from './reactNative';
import { now, runNext, scriptTime, timeGlobals } from './time';
import { rendered, forEachView, renderer, scrollTo, type View } from './views';
import { workletGlobals } from './worklets';

/*
 * Mocks the native side for the app and its libraries: time, views, storage and requests. It runs in the app's own
 * context, without access to Node. If an updated library fails because a native value is undefined, add the value to
 * `reactNative.ts` or `expo.ts` under the name of its native module.
 */
const getNativeModule = createModuleFinder(reactNativeModules, missingModules);
const createLookup = (find: (name: string) => unknown) =>
  new Proxy(
    {},
    { get: (_, name) => (typeof name === 'string' && name !== 'then' ? find(name) : undefined), has: () => true },
  );

Object.assign(globalThis, timeGlobals, workletGlobals, {
  window: globalThis,
  nativeFabricUIManager: renderer,
  nativeModuleProxy: createLookup(getNativeModule),
  __turboModuleProxy: getNativeModule,
  expo: {
    ...expoCore,
    modules: createLookup(createModuleFinder(expoModules, [...missingModules, 'NativeModulesProxy'], createExpoModule)),
  },
  nativeLoggingHook: () => {},
  __nativeComponentRegistry__hasComponent: () => true,
  RN$Bridgeless: true,
  RN$enableMicrotasksInReact: true,
  RN$registerCallableModule: () => {},
  RN$handleException: (error: unknown) => {
    recordError(error);
    return true;
  },
  RN$LegacyInterop_UIManager_getConstants: () => ({ ViewManagerNames: [], LazyViewManagersEnabled: true }),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({ NativeProps: {}, Commands: {} }),
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
});

const getTexts = (views: View[]) => {
  const texts: string[] = [];
  forEachView(({ viewName, props }) => viewName === 'RCTRawText' && texts.push(String(props.text)), views);
  return texts;
};
/**
 * Returns the labels for screen readers. Devices ignore an `aria-label` that wasn't converted to `accessibilityLabel`,
 * so it is returned as "undefined", which counts as a fault.
 */
const getLabels = (views: View[]) => {
  const labels: string[] = [];
  forEachView(({ props: { accessibilityLabel: label, 'aria-label': ariaLabel } }) => {
    if (typeof label === 'string') labels.push(label);
    else if (typeof ariaLabel === 'string') labels.push(`undefined in place of "${ariaLabel}"`);
  }, views);
  return labels;
};

/** Searches all components for a prop with this name whose value has the given method, and returns the value. */
const findProp = (name: string, method: string) => {
  let root = rendered.roots[0]?.instanceHandle;
  while (root?.return) root = root.return;
  const fibers = [root];
  while (fibers.length) {
    const fiber = fibers.pop();
    const prop = fiber?.memoizedProps?.[name];
    if (prop?.[method]) return prop;
    if (fiber) fibers.push(fiber.sibling, fiber.child);
  }
  throw new Error(`No component has a prop "${name}" with a method "${method}"`);
};

export const phone = {
  errors,
  recordError,
  rendered,
  now,
  runNext,
  scriptTime,
  findProp,
  scrollTo,
  texts: () => getTexts(rendered.roots),
  labels: () => getLabels(rendered.roots),
  isSplashScreenHidden: () => splashScreen.isHidden,
};
export type Phone = typeof phone;
Object.assign(globalThis, { phone });
