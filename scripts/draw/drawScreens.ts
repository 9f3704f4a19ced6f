import { mkdirSync, writeFileSync } from 'node:fs';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react-native/pure'; // the app stays from one screen to the next
import { createElement, Profiler } from 'react';
import type { Locales } from '@/constants/locales';
import { storeSignIn } from '@/testing/storeSignIn';
import { faultsOf } from './faults';
import { paint } from './paint';
import { news, outdate, screenNow, watch, type Screen } from './screenNow';
import { placeOf } from './screens';

interface Phone {
  name: string;
  system: 'ios' | 'android';
  language: Locales;
  theme: 'light' | 'dark';
  account: string;
}
declare const drawing: { screens: string[]; folder: string; phone: Phone };
const { screens, folder, phone } = drawing;

/** A busy machine takes its time. */
const TIMEOUT = 120_000;

let unanswered = 0;
const followRequests = () => {
  const { fetch } = globalThis;
  globalThis.fetch = async (...request) => {
    unanswered++;
    return fetch(...request).finally(() => setTimeout(() => unanswered--));
  };
};

/** Rounds without anything new, after which a screen is taken to rest: timers may go on for half a second. */
const CALM_ROUNDS = 12;
/** Waits until nothing is asked or moves, and meanwhile tells views what a phone would. */
const settle = async () => {
  for (let round = 0, calm = 0; round < 150 && calm < CALM_ROUNDS; round++) {
    await act(() => new Promise((done) => setTimeout(done, 40)));
    if (calm === CALM_ROUNDS - 1) outdate(); // animated styles change without React
    const calls = news();
    if (calls.length) await act(async () => calls.forEach((tell) => tell()));
    calm = calls.length || unanswered ? 0 : calm + 1;
  }
};

const speak = (language: Locales) => {
  const { setI18nLanguage } = require('@/i18n/translate') as typeof import('@/i18n/translate');
  const { store } = require('@/store/store') as typeof import('@/store/store');
  const { setLocale } = require('@/store/user/userSlice') as typeof import('@/store/user/userSlice');
  return act(async () => {
    setI18nLanguage(language);
    store.dispatch(setLocale(language));
  });
};

const startApp = async () => {
  followRequests();
  if (phone.account) await storeSignIn(phone.account);
  const { App } = require('@/navigation/App') as typeof import('@/navigation/App');
  const { store } = require('@/store/store') as typeof import('@/store/store');
  const { setTheme } = require('@/store/utils/utilsSlice') as typeof import('@/store/utils/utilsSlice');
  render(createElement(Profiler, { id: 'app', onRender: outdate }, createElement(App)));
  watch(screen.UNSAFE_root['_fiber' as never]);
  await settle();
  await act(async () => store.dispatch(setTheme(phone.theme as never)));
};

const press = async (role: string, name: string | RegExp, at = 0) => {
  const found = screen.queryAllByRole(role as 'button', { name }).at(at);
  if (!found) throw new Error(`There is no ${role} ${name}`);
  await act(async () => fireEvent.press(found));
  await settle();
};

/** All that scrolls in the showroom, also what lies below the window's edge. */
const piecesIn = ({ nodes }: Screen) =>
  [...nodes.values()].find(({ type, props }) => type === 'RCTScrollView' && !props.horizontal)?.children[0];

beforeAll(startApp, TIMEOUT);
afterAll(cleanup);

test.each(screens)(
  '%s',
  async (name) => {
    const { navigationRef } = require('@/platform/navigation') as typeof import('@/platform/navigation');
    const { to, presses, isAbove, isPiece } = placeOf(name);
    if (presses.length) await speak('en-US' as Locales);
    await act(async () => navigationRef.navigate(...(to as never)));
    await settle();
    for (const one of presses) await press(...one);
    await speak(phone.language);
    await settle();
    const { translate } = require('@/i18n/translate') as typeof import('@/i18n/translate');
    if (screen.queryByText(translate('app.screenFailed'))) throw new Error('It throws: see `npm start`');
    const now = screenNow();
    mkdirSync(folder, { recursive: true });
    const file = `${folder}/${name}-${phone.name}.png`;
    writeFileSync(file, await paint((isPiece && piecesIn(now)) || now.window));
    process.stdout.write([file, ...faultsOf(now, isPiece).map((fault) => `  ${fault}`), ''].join('\n'));
    if (isAbove || presses.length) await act(async () => navigationRef.canGoBack() && navigationRef.goBack());
  },
  TIMEOUT,
);
