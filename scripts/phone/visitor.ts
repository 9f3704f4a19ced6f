import type { Sports } from '@/constants/sports';
import { setLongTermLeaderboardsSelectedLeagueId } from '@/store/results/longTermLeaderboardsSlice';
import type { RootState } from '@/store/store';
import { MISSING_VALUE } from '../parts';
import type { Phone } from './native';
import { ROUTES_WITHOUT_OWN_CONTENT, LEAGUE_ID, getRouteParameters } from './parameters';

export const EMPTY_PAGE_FAULT = 'the page is empty';
/** A page is complete when no task is due within this time. */
const SETTLED_MS = 400;
/** Maximum number of renders until a page must be complete. Pages usually take about 10. */
const MAX_RENDERS = 100;

export interface NavigationState {
  index: number;
  routeNames: string[];
  routes: { name: string; state?: NavigationState }[];
}
interface Navigation {
  navigate: (...to: unknown[]) => void;
  getRootState: () => NavigationState;
}
interface Store {
  dispatch: (action: object) => void;
  getState: () => RootState;
}
export type NavigationTarget = [name: string, params?: object];

/** Returns the arguments to navigate to a page in a tab. Without `screen`, the tab shows its current page. */
export const createTabTarget = (tab: string, screen?: string, params?: object): NavigationTarget => [
  'BottomTabNavigator',
  { screen: tab, params: screen && { screen, params, initial: false, pop: true } },
];

/** Returns the texts that are new. If "Retry" was shown once before and is shown twice now, the second one is new. */
const getNewTexts = (texts: readonly string[], before: readonly string[]) => {
  const remaining = new Map<string, number>();
  for (const text of before) remaining.set(text, (remaining.get(text) ?? 0) + 1);
  return texts.filter((text) => {
    const count = remaining.get(text) ?? 0;
    remaining.set(text, count - 1);
    return count <= 0;
  });
};

/**
 * Creates functions that open the app's pages on a simulated phone and return their faults. `log` receives the CPU time
 * of the app's own code for each page.
 */
export const createVisitor = (phone: Phone, log = (_line: string) => {}) => {
  /** Waits until a page is complete, and then one more second. Returns `false` if the app doesn't stop rendering. */
  const waitUntilSettled = async () => {
    const countBefore = phone.rendered.count;
    const isWithinRenderLimit = () => phone.rendered.count - countBefore <= MAX_RENDERS;
    const deadline = phone.now() + 10_000;
    while (isWithinRenderLimit() && phone.now() < deadline && (await phone.runNext(phone.now() + SETTLED_MS)));
    const end = phone.now() + 1000;
    while (isWithinRenderLimit() && (await phone.runNext(end)));
    return isWithinRenderLimit();
  };

  /** Runs `openPage`. Returns the new texts and the new faults, such as errors and missing values. */
  const look = async (name: string, openPage = () => {}) => {
    const textsBefore = phone.texts();
    const labelsBefore = phone.labels();
    const { length: before } = phone.errors;
    const { total } = phone.scriptTime;
    openPage();
    const isWithinRenderLimit = await waitUntilSettled();
    const texts = getNewTexts(phone.texts(), textsBefore);
    log(`${name.padEnd(36)}${(phone.scriptTime.total - total).toFixed().padStart(6)} ms`);
    const labels = getNewTexts(phone.labels(), labelsBefore);
    const textsWithMissingValues = [...texts, ...labels].filter((text) => MISSING_VALUE.test(text));
    const faults = [...phone.errors.slice(before), ...textsWithMissingValues];
    if (!isWithinRenderLimit) faults.push('the app keeps rendering');
    return { texts, faults: faults.map((fault) => `${name}: ${fault}`) };
  };

  const navigation = () => phone.findProp('ref', 'getRootState') as Navigation;
  const getStore = () => phone.findProp('store', 'getState') as Store;
  /**
   * Opens a page and returns its new texts and faults. The parameters are copied, because the navigation ignores
   * parameter objects that it has already handled.
   */
  const open = (name: string, target: NavigationTarget) =>
    look(name, () => navigation().navigate(...structuredClone(target), { pop: true }));

  /** Opens a page and returns its faults. Closes the page again if it covers the tabs. */
  const visit = async (name: string, target: NavigationTarget) => {
    const { texts, faults } = await open(name, target);
    if (!texts.length && !ROUTES_WITHOUT_OWN_CONTENT.includes(name)) faults.push(`${name}: ${EMPTY_PAGE_FAULT}`);
    if (target[0] === 'BottomTabNavigator') return faults;
    const { faults: faultsBelow } = await look(`below ${name}`, () =>
      navigation().navigate('BottomTabNavigator', undefined, { pop: true }),
    );
    return [...faults, ...faultsBelow];
  };

  /** Opens every route. Returns the faults, and the arguments to navigate to each page. */
  const visitEveryRoute = async () => {
    const pages: Record<string, NavigationTarget> = {};
    const faults: string[] = [];
    const getTabs = () => navigation().getRootState().routes[0]?.state;
    /**
     * Returns the names of a tab's routes, except for its initial page. Must be called right after the tab's first
     * visit, because tabs that reset their state don't always list them later.
     */
    const getRouteNames = (tab: string) => {
      const routeNames = getTabs()?.routes.find(({ name }) => name === tab)?.state?.routeNames;
      if (!routeNames) throw new Error(`The tab ${tab} has no routes`);
      return routeNames.slice(1);
    };
    const [firstTab = '', ...otherTabs] = getTabs()?.routeNames ?? [];
    const routeNames = { [firstTab]: getRouteNames(firstTab) };
    for (const tab of otherTabs) {
      faults.push(...(await visit(tab, createTabTarget(tab))));
      routeNames[tab] = getRouteNames(tab);
    }

    const parameters: Record<string, object | undefined> = getRouteParameters(getStore().getState());
    for (const [tab, screens] of Object.entries(routeNames)) {
      pages[tab] = createTabTarget(tab);
      await open(tab, createTabTarget(tab));
      for (const name of screens.filter((screen) => !pages[screen])) {
        pages[name] = createTabTarget(tab, name, parameters[name]);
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
  const chooseLeague = () => getStore().dispatch(setLongTermLeaderboardsSelectedLeagueId(LEAGUE_ID));

  /** Selects the sport in the gameweek center and in the lineup builder. */
  const chooseSport = async (sport: Sports) => {
    for (const picker of ['GameweekCenterSport', 'LineupBuilderSport']) {
      await open(picker, [picker]);
      (phone.findProp('onPressItem', 'call') as (chosen: Sports) => void)(sport);
      await look(sport, () => navigation().navigate('BottomTabNavigator', undefined, { pop: true }));
    }
  };

  return { look, open, visit, visitEveryRoute, chooseLeague, chooseSport, navigation };
};
