import { errors, tell } from './errors';
import { expoCore, expoParts, makeExpoPart, splash } from './expo';
import { absentParts, reactNativeParts } from './reactNative';
import { partsOf } from './silent';
import { now, runNext, scriptTime, timeGlobals } from './time';
import { drawn, forEachView, renderer, scrollTo, type View } from './views';
import { workletGlobals } from './worklets';

/*
 * What a phone brings itself, as far as the app and its libraries see it: time, views, storage, requests. It runs beside
 * the app, where nothing of Node is in sight. When a library's new version reads something undefined here, describe it
 * in `reactNative.ts` or `expo.ts` under the name of its native module.
 */
const part = partsOf(reactNativeParts, absentParts);
const byName = (find: (name: string) => unknown) =>
  new Proxy(
    {},
    { get: (_, name) => (typeof name === 'string' && name !== 'then' ? find(name) : undefined), has: () => true },
  );

Object.assign(globalThis, timeGlobals, workletGlobals, {
  window: globalThis,
  nativeFabricUIManager: renderer,
  nativeModuleProxy: byName(part),
  __turboModuleProxy: part,
  expo: { ...expoCore, modules: byName(partsOf(expoParts, [...absentParts, 'NativeModulesProxy'], makeExpoPart)) },
  nativeLoggingHook: () => {},
  __nativeComponentRegistry__hasComponent: () => true,
  RN$Bridgeless: true,
  RN$enableMicrotasksInReact: true,
  RN$registerCallableModule: () => {},
  RN$handleException: (error: unknown) => {
    tell(error);
    return true;
  },
  RN$LegacyInterop_UIManager_getConstants: () => ({ ViewManagerNames: [], LazyViewManagersEnabled: true }),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({ NativeProps: {}, Commands: {} }),
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
});

const textsOf = (views: View[]) => {
  const texts: string[] = [];
  forEachView(({ viewName, props }) => viewName === 'RCTRawText' && texts.push(String(props.text)), views);
  return texts;
};
/** What a screen reader says in place of texts. Not all of React Native's components tell the phone their `aria-label`. */
const labelsOf = (views: View[]) => {
  const labels: string[] = [];
  forEachView(({ props: { accessibilityLabel: label, 'aria-label': unsaid } }) => {
    if (typeof label === 'string') labels.push(label);
    else if (typeof unsaid === 'string') labels.push(`undefined in place of "${unsaid}"`);
  }, views);
  return labels;
};

/** What a component is given under this name: the first such thing that has the method. */
const given = (name: string, method: string) => {
  let root = drawn.roots[0]?.instanceHandle;
  while (root?.return) root = root.return;
  const all = [root];
  while (all.length) {
    const fiber = all.pop();
    const found = fiber?.memoizedProps?.[name];
    if (found?.[method]) return found;
    if (fiber) all.push(fiber.sibling, fiber.child);
  }
  throw new Error(`Nothing has a ${name}`);
};

export const phone = {
  errors,
  tell,
  drawn,
  now,
  runNext,
  scriptTime,
  given,
  scrollTo,
  texts: () => textsOf(drawn.roots),
  labels: () => labelsOf(drawn.roots),
  isSplashHidden: () => splash.isHidden,
};
export type Phone = typeof phone;
Object.assign(globalThis, { phone });
