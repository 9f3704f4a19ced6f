import { mkdirSync, writeFileSync } from 'node:fs';
// `/pure` doesn't unmount the app after each screen.
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react-native/pure';
import { NavigationBar } from 'expo-navigation-bar';
import { createElement, Profiler } from 'react';
import { GET_AUTH_PROFILE_ENDPOINT } from '@/api/endpoints';
import type { LocalThemes } from '@/constants/filters';
import { Locales } from '@/constants/locales';
import { englishGBTranslations } from '@/i18n/englishGBTranslations';
import { setI18nLanguage, translate, type TextKey } from '@/i18n/translate';
import { getVisibleRoutes, navigationRef } from '@/platform/navigation';
import { store } from '@/store/store';
import { setLocale } from '@/store/user/userSlice';
import { setTheme } from '@/store/utils/utilsSlice';
import { signInAndStoreSession } from '@/testing/signInAndStoreSession';
import { getRouteParameters } from '../phone/parameters';
import { findLayoutFaults } from './findLayoutFaults';
import { findNavigationBarFaults } from './findNavigationBarFaults';
import { findTouchFaults } from './findTouchFaults';
import { paint } from './paint';
import { getPendingEventCalls, invalidateLayout, readScreen, setRoot, type Screen } from './readScreen';
import { findTarget } from './screens';

interface Phone {
  name: string;
  system: 'ios' | 'android';
  language: Locales;
  theme: LocalThemes;
  account: string;
}
declare const drawing: { screens: string[]; folder: string; phone: Phone };
const { screens, folder, phone } = drawing;

/** Long enough for busy machines. */
const TIMEOUT_MS = 120_000;

/**
 * Replaces the language in the profile response with the phone's, so that the app doesn't switch to a different one.
 */
const replaceProfileLanguage = async (response: Response) => {
  const text = (await response.text()).replace(/"Lang":"[^"]*"/, `"Lang":"${phone.language}"`);
  return { status: response.status, headers: response.headers, text: async () => text } as Response;
};

let pendingRequestCount = 0;
const patchFetch = () => {
  const { fetch } = globalThis;
  globalThis.fetch = async (url, ...request) => {
    pendingRequestCount++;
    const response = fetch(url, ...request).finally(() => setTimeout(() => pendingRequestCount--));
    const isProfile = typeof url === 'string' && url.endsWith(GET_AUTH_PROFILE_ENDPOINT);
    return isProfile ? response.then(replaceProfileLanguage) : response;
  };
};

/**
 * Number of rounds without changes after which a screen counts as idle. Together, they take half a second, because
 * timers may take that long.
 */
const IDLE_ROUND_COUNT = 12;
/** Waits until no requests or events are pending. Meanwhile, sends the events that a device would send. */
const waitUntilIdle = async () => {
  for (let round = 0, idleRoundCount = 0; round < 150 && idleRoundCount < IDLE_ROUND_COUNT; round++) {
    await act(() => new Promise((resolve) => setTimeout(resolve, 40)));
    // The layout may be outdated, because animated styles change without a render.
    if (idleRoundCount === IDLE_ROUND_COUNT - 1) invalidateLayout();
    const calls = getPendingEventCalls();
    if (calls.length) await act(async () => calls.forEach((call) => call()));
    idleRoundCount = calls.length || pendingRequestCount ? 0 : idleRoundCount + 1;
  }
};

/** Returns a pattern that matches one of the app's English texts or its translation into the phone's language. */
const toLocalizedPattern = (englishText: string) => {
  const getTextKeys = (texts: object, path = ''): string[] =>
    Object.entries(texts).flatMap(([name, text]) =>
      typeof text === 'string' || 'other' in text ? [path + name] : getTextKeys(text, `${path}${name}.`),
    );
  const translateTo = (key: string, language: Locales) => translate(key as TextKey, { count: 2 }, language);
  const found = getTextKeys(englishGBTranslations)
    .filter((key) => translateTo(key, Locales.enGb).toLowerCase() === englishText.toLowerCase())
    .map((key) => translateTo(key, phone.language));
  const escapedTexts = [englishText, ...found].map((name) => name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  // The label may continue after a comma, as in "More options, Default draft".
  return new RegExp(`^(${escapedTexts.join('|')})(, |$)`, 'i');
};

const setNavigationBarStyleSpy = jest.spyOn(NavigationBar, 'setStyle').mockImplementation(() => {});

const startApp = async () => {
  patchFetch();
  if (phone.account) await signInAndStoreSession(phone.account);
  // The app reads the stored session as soon as it is loaded, so it must be loaded after the sign-in.
  const { App } = require('@/navigation/App') as typeof import('@/navigation/App');
  render(createElement(Profiler, { id: 'app', onRender: invalidateLayout }, createElement(App)));
  setRoot(screen.UNSAFE_root['_fiber' as never]);
  await waitUntilIdle();
  await act(async () => {
    setI18nLanguage(phone.language);
    store.dispatch(setLocale(phone.language));
    store.dispatch(setTheme(phone.theme));
  });
};

const pressElement = async (role: string, name: string | RegExp, index = 0) => {
  const pattern = typeof name === 'string' ? toLocalizedPattern(name) : name;
  const found = screen.queryAllByRole(role as 'button', { name: pattern }).at(index);
  if (!found) throw new Error(`The screen has no ${role} named ${name}`);
  await act(async () => fireEvent.press(found));
  await waitUntilIdle();
};

/** Returns the whole content of the showroom's scroll view, including what is below the screen's edge. */
const getShowroomContent = ({ nodes }: Screen) =>
  [...nodes.values()].find(({ type, props }) => type === 'RCTScrollView' && !props.horizontal)?.children[0];

beforeAll(startApp, TIMEOUT_MS);
afterAll(cleanup);

/**
 * Rates how much a screen's taps change the app's state, such as the selected sport. That state is kept, so screens
 * with the fewest changes are rendered first.
 */
const rateStateChanges = (name: string) =>
  findTarget(name).presses.reduce((sum, [, label]) => sum + (label === 'Sport' ? 10 : 1), 0);

test.each(screens.toSorted((a, b) => rateStateChanges(a) - rateStateChanges(b)))(
  '%s',
  async (name) => {
    const { to, presses, isAboveTabs, isShowroom } = findTarget(name);
    const [route, params = getRouteParameters(store.getState())[route] ?? {}] = to;
    await act(async () => navigationRef.navigate(...([route, params] as never)));
    await waitUntilIdle();
    if (!getVisibleRoutes().some((item) => item.name === route))
      throw new Error(
        `The screen "${name}" didn't open. Use a short name from scripts/draw/screens.ts, or add one. If it's a route, it may need parameters in scripts/phone/parameters.ts.`,
      );
    for (const item of presses) await pressElement(...item);
    const currentScreen = readScreen();
    mkdirSync(folder, { recursive: true });
    const file = `${folder}/${name}-${phone.name}.png`;
    const screenshot = await paint((isShowroom && getShowroomContent(currentScreen)) || currentScreen.window);
    writeFileSync(file, screenshot);
    const hasFailed = !!screen.queryByText(translate('app.screenFailed'));
    const faults = [
      ...(hasFailed ? ['The screen threw an error'] : []),
      ...findLayoutFaults(currentScreen, isShowroom),
      ...(isShowroom ? [] : findTouchFaults(currentScreen)),
      ...(isShowroom || !setNavigationBarStyleSpy.mock.lastCall
        ? []
        : await findNavigationBarFaults(screenshot, ...setNavigationBarStyleSpy.mock.lastCall)),
    ];
    process.stdout.write(
      [file, ...(faults.length ? faults : ['No problems found']).map((line) => `  ${line}`), ''].join('\n'),
    );
    if (isAboveTabs || presses.length) await act(async () => navigationRef.canGoBack() && navigationRef.goBack());
  },
  TIMEOUT_MS,
);
