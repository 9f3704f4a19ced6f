import type { Sports } from '@/constants/sports';
import { setLongTermLeaderboardsSelectedLeagueId } from '@/store/results/longTermLeaderboardsSlice';
import type { RootState } from '@/store/store';
import { HOLE } from '../parts';
import type { Phone } from './native';
import { AFTER_A_CHOICE, LEAGUE, parametersFor } from './parameters';

export const SHOWS_NOTHING = 'it shows nothing';
/** Once nothing is due for so many milliseconds, a page is complete. */
const QUIET = 400;
/** Pages are drawn some 10 times until they are complete. */
const MOST_DRAWINGS = 100;

export interface State {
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
export type Place = [name: string, params?: object];

/** A page within a tab; none: whatever the tab shows. */
export const inTab = (tab: string, screen?: string, params?: object): Place => [
  'BottomTabNavigator',
  { screen: tab, params: screen && { screen, params, initial: false, pop: true } },
];

/** One "Retry" more is something new, too. */
const withoutOnce = (texts: readonly string[], known: readonly string[]) => {
  const left = new Map<string, number>();
  for (const text of known) left.set(text, (left.get(text) ?? 0) + 1);
  return texts.filter((text) => {
    const count = left.get(text) ?? 0;
    left.set(text, count - 1);
    return count <= 0;
  });
};

/** Opens pages on a phone, and tells what is wrong with them. `log` is told the time that the app's own code takes. */
export const visitorOf = (phone: Phone, log = (_line: string) => {}) => {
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

  /** Tells what is wrong with what `bringPage` brings. */
  const look = async (name: string, bringPage = () => {}) => {
    const before = phone.texts();
    const labelsBefore = phone.labels();
    const { length: known } = phone.errors;
    const { total } = phone.scriptTime;
    bringPage();
    const isCalm = await isCalmAtLast();
    const texts = withoutOnce(phone.texts(), before);
    log(`${name.padEnd(36)}${(phone.scriptTime.total - total).toFixed().padStart(6)} ms`);
    const labels = withoutOnce(phone.labels(), labelsBefore);
    const holes = [...texts, ...labels].filter((text) => HOLE.test(text));
    const faults = [...phone.errors.slice(known), ...holes];
    if (!isCalm) faults.push('it is drawn without end');
    return { texts, faults: faults.map((fault) => `${name}: ${fault}`) };
  };

  const navigation = () => phone.given('ref', 'getRootState') as Navigation;
  const store = () => phone.given('store', 'getState') as Store;
  /** The navigation knows parameters that it has followed before, and stays where it is. */
  const open = (name: string, place: Place) =>
    look(name, () => navigation().navigate(...structuredClone(place), { pop: true }));

  /** Opens a page, and takes it away again where it lies over the tabs. */
  const visit = async (name: string, place: Place) => {
    const { texts, faults } = await open(name, place);
    if (!texts.length && !AFTER_A_CHOICE.includes(name)) faults.push(`${name}: ${SHOWS_NOTHING}`);
    if (place[0] === 'BottomTabNavigator') return faults;
    const { faults: below } = await look(`below ${name}`, () =>
      navigation().navigate('BottomTabNavigator', undefined, { pop: true }),
    );
    return [...faults, ...below];
  };

  /** Gives the place of each page, too. */
  const visitEveryRoute = async () => {
    const pages: Record<string, Place> = {};
    const faults: string[] = [];
    const tabs = () => navigation().getRootState().routes[0]?.state;
    /** Asked at its first visit: one that forgets its pages doesn't name them each time. */
    const pagesOf = (tab: string) => {
      const names = tabs()?.routes.find(({ name }) => name === tab)?.state?.routeNames;
      if (!names) throw new Error(`${tab} names no pages`);
      return names.slice(1);
    };
    const [first = '', ...others] = tabs()?.routeNames ?? [];
    const names = { [first]: pagesOf(first) };
    for (const tab of others) {
      faults.push(...(await visit(tab, inTab(tab))));
      names[tab] = pagesOf(tab);
    }

    const parameters: Record<string, object | undefined> = parametersFor(store().getState());
    for (const [tab, ofTab] of Object.entries(names)) {
      pages[tab] = inTab(tab);
      await open(tab, inTab(tab));
      for (const name of ofTab.filter((one) => !pages[one])) {
        pages[name] = inTab(tab, name, parameters[name]);
        faults.push(...(await visit(name, pages[name])));
      }
    }
    chooseLeague();
    for (const name of navigation().getRootState().routeNames.slice(1)) {
      pages[name] = [name, parameters[name] ?? {}];
      faults.push(...(await visit(name, pages[name])));
    }
    return { pages, faults };
  };
  const chooseLeague = () => store().dispatch(setLongTermLeaderboardsSelectedLeagueId(LEAGUE));

  /** In the gameweek center and in the lineup builder. */
  const chooseSport = async (sport: Sports) => {
    for (const list of ['GameweekCenterSport', 'LineupBuilderSport']) {
      await open(list, [list]);
      (phone.given('onPressItem', 'call') as (chosen: Sports) => void)(sport);
      await look(sport, () => navigation().navigate('BottomTabNavigator', undefined, { pop: true }));
    }
  };

  return { look, open, visit, visitEveryRoute, chooseLeague, chooseSport, navigation };
};
