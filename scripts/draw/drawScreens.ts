import { mkdirSync, writeFileSync } from 'node:fs';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react-native/pure'; // the app stays from one screen to the next
import { NavigationBar } from 'expo-navigation-bar';
import { createElement, Profiler } from 'react';
import { GET_AUTH_PROFILE_ENDPOINT } from '@/api/endpoints';
import type { LocalThemes } from '@/constants/filters';
import { Locales } from '@/constants/locales';
import { englishGBTranslations } from '@/i18n/englishGBTranslations';
import { setI18nLanguage, translate, type TextKey } from '@/i18n/translate';
import { getFocusedRoutes, navigationRef } from '@/platform/navigation';
import { store } from '@/store/store';
import { setLocale } from '@/store/user/userSlice';
import { setTheme } from '@/store/utils/utilsSlice';
import { storeSignIn } from '@/testing/storeSignIn';
import { parametersFor } from '../phone/parameters';
import { buttonFaultsOf } from './buttons';
import { faultsOf } from './faults';
import { paint } from './paint';
import { pressFaultsOf } from './presses';
import { news, outdate, screenNow, watch, type Screen } from './screenNow';
import { placeOf } from './screens';

interface Phone {
  name: string;
  system: 'ios' | 'android';
  language: Locales;
  theme: LocalThemes;
  account: string;
}
declare const drawing: { screens: string[]; folder: string; phone: Phone };
const { screens, folder, phone } = drawing;

/** A busy machine takes its time. */
const TIMEOUT = 120_000;

/** The account keeps its own language: the app hears that it is the phone's. */
const inPhonesLanguage = async (answer: Response) => {
  const text = (await answer.text()).replace(/"Lang":"[^"]*"/, `"Lang":"${phone.language}"`);
  return { status: answer.status, headers: answer.headers, text: async () => text } as Response;
};

let unanswered = 0;
const followRequests = () => {
  const { fetch } = globalThis;
  globalThis.fetch = async (address, ...request) => {
    unanswered++;
    const answer = fetch(address, ...request).finally(() => setTimeout(() => unanswered--));
    const isProfile = typeof address === 'string' && address.endsWith(GET_AUTH_PROFILE_ENDPOINT);
    return isProfile ? answer.then(inPhonesLanguage) : answer;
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

/** All texts of the app whose English words these are, as a name in the phone's language. */
const nameOf = (english: string) => {
  const keysIn = (texts: object, path = ''): string[] =>
    Object.entries(texts).flatMap(([name, text]) =>
      typeof text === 'string' || 'other' in text ? [path + name] : keysIn(text, `${path}${name}.`),
    );
  const write = (key: string, language: Locales) => translate(key as TextKey, { count: 2 }, language);
  const found = keysIn(englishGBTranslations)
    .filter((key) => write(key, Locales.enGb).toLowerCase() === english.toLowerCase())
    .map((key) => write(key, phone.language));
  const plain = [english, ...found].map((name) => name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  // Whose a button is may follow.
  return new RegExp(`^(${plain.join('|')})(, |$)`, 'i');
};

const buttons = jest.spyOn(NavigationBar, 'setStyle').mockImplementation(() => {});

const startApp = async () => {
  followRequests();
  if (phone.account) await storeSignIn(phone.account);
  // It looks who has signed in as soon as it is loaded.
  const { App } = require('@/navigation/App') as typeof import('@/navigation/App');
  render(createElement(Profiler, { id: 'app', onRender: outdate }, createElement(App)));
  watch(screen.UNSAFE_root['_fiber' as never]);
  await settle();
  await act(async () => {
    setI18nLanguage(phone.language);
    store.dispatch(setLocale(phone.language));
    store.dispatch(setTheme(phone.theme));
  });
};

const press = async (role: string, name: string | RegExp, at = 0) => {
  const shown = typeof name === 'string' ? nameOf(name) : name;
  const found = screen.queryAllByRole(role as 'button', { name: shown }).at(at);
  if (!found) throw new Error(`There is no ${role} ${name}`);
  await act(async () => fireEvent.press(found));
  await settle();
};

/** All that scrolls in the showroom, also what lies below the window's edge. */
const piecesIn = ({ nodes }: Screen) =>
  [...nodes.values()].find(({ type, props }) => type === 'RCTScrollView' && !props.horizontal)?.children[0];

beforeAll(startApp, TIMEOUT);
afterAll(cleanup);

/** The app keeps what is pressed, such as a tab or, above all, a sport: those that press least come first. */
const changesIn = (name: string) =>
  placeOf(name).presses.reduce((sum, [, pressed]) => sum + (pressed === 'Sport' ? 10 : 1), 0);

test.each(screens.toSorted((a, b) => changesIn(a) - changesIn(b)))(
  '%s',
  async (name) => {
    const { to, presses, isAbove, isPiece } = placeOf(name);
    const [route, params = parametersFor(store.getState())[route]] = to;
    await act(async () => navigationRef.navigate(...([route, params] as never)));
    await settle();
    if (!getFocusedRoutes().some((one) => one.name === route))
      throw new Error(
        `"${name}" doesn't open: it is no screen, or lacks what it is about or a short name in scripts/draw/screens.ts`,
      );
    for (const one of presses) await press(...one);
    const now = screenNow();
    mkdirSync(folder, { recursive: true });
    const file = `${folder}/${name}-${phone.name}.png`;
    const picture = await paint((isPiece && piecesIn(now)) || now.window);
    writeFileSync(file, picture);
    const hasFailed = !!screen.queryByText(translate('app.screenFailed'));
    const faults = [
      ...(hasFailed ? ['It throws'] : []),
      ...faultsOf(now, isPiece),
      ...(isPiece ? [] : pressFaultsOf(now)),
      ...(isPiece || !buttons.mock.lastCall ? [] : await buttonFaultsOf(picture, ...buttons.mock.lastCall)),
    ];
    process.stdout.write([file, ...faults.map((fault) => `  ${fault}`), ''].join('\n'));
    if (isAbove || presses.length) await act(async () => navigationRef.canGoBack() && navigationRef.goBack());
  },
  TIMEOUT,
);
