// Runs the app as phones get it, without a phone, and tells what goes wrong there: see `npm run phone` in CONTRIBUTING.md.
import { writeFileSync } from 'node:fs';
import { setLongTermLeaderboardsSelectedLeagueId } from '@/store/results/longTermLeaderboardsSlice';
import type { RootState } from '@/store/store';
import { TEST_NOW } from '@/testing/testNow';
import { startServer } from '../../server/server';
import { AFTER_A_CHOICE, LEAGUE, parametersFor } from './parameters';
import { startPhone } from './startPhone';

const [system, builds = '', report = ''] = process.argv.slice(2);

/** Once nothing is due for so many milliseconds, a page is complete. */
const QUIET = 400;
/** Pages are drawn some 10 times until they are complete. */
const MOST_DRAWINGS = 100;
/** What a text says in which something is missing. */
const MISSING = /\b(undefined|null|NaN|Invalid Date)\b|\[object|\{\{/;
const ROWS = 60;
const PAGES_OF_THE_WALK = 30;

interface State {
  index: number;
  routeNames: string[];
  routes: { name: string; state?: State }[];
}
interface Navigation {
  navigate: (...to: unknown[]) => void;
  getRootState: () => State;
}
interface Store {
  dispatch: (action: object) => void;
  getState: () => RootState;
}
type Place = [name: string, params?: object];

/** A page within a tab; none: whatever the tab shows. */
const inTab = (tab: string, screen?: string, params?: object): Place => [
  'BottomTabNavigator',
  { screen: tab, params: screen && { screen, params, initial: false, pop: true } },
];

const run = async () => {
  const api = await startServer({ now: TEST_NOW });
  const phone = await startPhone({ system: system === 'ios' ? system : 'android', builds, apiUrl: api.url });

  /** Waits until a page is complete, and a second more. False when React finds no rest. */
  const isCalmAtLast = async () => {
    const { times } = phone.drawn;
    const isCalm = () => phone.drawn.times - times <= MOST_DRAWINGS;
    const latest = phone.now() + 10_000;
    while (isCalm() && phone.now() < latest && (await phone.runNext(phone.now() + QUIET)));
    const end = phone.now() + 1000;
    while (isCalm() && (await phone.runNext(end)));
    return isCalm();
  };

  /** Tells what is wrong with what `bringPage` brings, and prints the time that the app's own code takes for it. */
  const look = async (name: string, bringPage: () => void) => {
    const before = new Set(phone.texts());
    const { length: known } = phone.errors;
    const { total } = phone.scriptTime;
    bringPage();
    const isCalm = await isCalmAtLast();
    const texts = phone.texts().filter((text) => !before.has(text));
    console.log(`${name.padEnd(36)}${(phone.scriptTime.total - total).toFixed().padStart(6)} ms`);
    const faults = [...phone.errors.slice(known), ...texts.filter((text) => MISSING.test(text))];
    if (!isCalm) faults.push('it is drawn without end');
    return { texts, faults: faults.map((fault) => `${name}: ${fault}`) };
  };

  const navigation = () => phone.given('ref', 'getRootState') as Navigation;
  const store = () => phone.given('store', 'getState') as Store;
  /** The navigation knows parameters that it has followed before, and stays where it is. */
  const open = (name: string, place: Place) =>
    look(name, () => navigation().navigate(...structuredClone(place), { pop: true }));
  const tabs = () => navigation().getRootState().routes[0]?.state;
  /** The routes that lead to what shows. */
  const path = (state?: State): string[] => {
    const route = state?.routes[state.index];
    return route ? [route.name, ...path(route.state)] : [];
  };
  const pages: Record<string, Place> = {};

  const startAsMarie = async () => {
    const { texts, faults } = await look('start', () => {});
    if (!phone.isSplashHidden()) faults.push('start: the splash screen stays');
    if (!texts.includes('Live gameweek')) faults.push(`start: Marie sees no gameweek, but ${texts.join(' | ')}`);
    return faults;
  };

  const scrollTheMarket = async () => {
    const { faults } = await open('MarketNavigator', inTab('MarketNavigator'));
    const { total } = phone.scriptTime;
    for (let row = 0; row <= ROWS; row += 3) {
      const { texts, faults: more } = await look(`row ${row}`, () => phone.scrollTo(row));
      faults.push(...more);
      if (row > 20 && !texts.length) faults.push(`row ${row}: nothing new shows`);
    }
    console.log(`a row of the market takes ${((phone.scriptTime.total - total) / ROWS).toFixed(1)} ms`);
    return faults;
  };

  const openEveryRoute = async () => {
    const all: string[] = [];
    const visit = async (name: string, place: Place) => {
      const { texts, faults } = await open(name, place);
      if (!texts.length && !AFTER_A_CHOICE.includes(name)) faults.push(`${name}: it shows nothing`);
      all.push(...faults);
    };
    const [first = '', ...others] = tabs()?.routeNames ?? [];
    for (const tab of others) await visit(tab, inTab(tab));

    const parameters: Record<string, object | undefined> = parametersFor(store().getState());
    for (const tab of [first, ...others]) {
      pages[tab] = inTab(tab);
      await open(tab, inTab(tab));
      const names =
        tabs()
          ?.routes.find(({ name }) => name === tab)
          ?.state?.routeNames.slice(1) ?? [];
      for (const name of names.filter((one) => !pages[one])) {
        pages[name] = inTab(tab, name, parameters[name]);
        await visit(name, pages[name]);
      }
    }
    store().dispatch(setLongTermLeaderboardsSelectedLeagueId(LEAGUE));
    for (const name of navigation().getRootState().routeNames.slice(1)) {
      await visit(name, [name, parameters[name] ?? {}]);
      navigation().navigate('BottomTabNavigator', undefined, { pop: true });
      await isCalmAtLast();
    }
    return all;
  };

  /** An evening with the app: pages in a random order, which is always the same. */
  const walk = async () => {
    const all: string[] = [];
    const places = Object.entries(pages);
    for (let step = 0, seed = 2; step < PAGES_OF_THE_WALK; step++) {
      seed = (seed * 1_103_515_245 + 12_345) % 2 ** 31;
      const [name, place] = places[Math.floor((seed / 2 ** 31) * places.length)]!;
      all.push(...(await open(name, place)).faults);
      if (!path(navigation().getRootState()).includes(name)) all.push(`${name}: it doesn't open again`);
    }
    return all;
  };

  const count = { passed: 0, failed: 0 };
  for (const [name, check] of Object.entries({ startAsMarie, scrollTheMarket, openEveryRoute, walk })) {
    const faults = await check();
    count[faults.length ? 'failed' : 'passed']++;
    console.log([`${faults.length ? 'FAILED' : 'ok'} ${name} (${system})`, ...faults, ''].join('\n'));
  }
  if (report) writeFileSync(report, JSON.stringify(count));
  return count.failed;
};

run().then(
  (failed) => process.exit(failed ? 1 : 0),
  (error) => {
    console.log(error);
    process.exit(1);
  },
);
