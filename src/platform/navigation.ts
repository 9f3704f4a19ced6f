import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import type { AppRoutes, TabPages, TabRoutes } from '@/navigation/routeParameters';

export type RouteName = keyof AppRoutes;

/** A route's name, then its parameters; they can be left out where none is needed. */
export type RouteCall<Name extends RouteName> = Name extends RouteName
  ? undefined extends AppRoutes[Name]
    ? [name: Name]
    : object extends AppRoutes[Name]
      ? [name: Name, params?: AppRoutes[Name]]
      : [name: Name, params: AppRoutes[Name]]
  : never;

/** The navigation of the whole app, for code outside of screens. Until the container is ready, all here does nothing. */
export const navigationRef = createNavigationContainerRef<AppRoutes>();

/**
 * Whether all screens begin anew, with the same pages open, as in another time zone: the next navigation is there then, and
 * not ready. What a page forgets as it is left must stay, but not where the phone closes the screens of an app that lives on.
 */
export const areScreensBeginningAnew = () => !!navigationRef.current && !navigationRef.isReady();

/** Pages that may lie over one another, and the parameter that tells one from the next. */
const PARAMETERS: Partial<Record<RouteName, string>> = {
  SelectedPlayer: 'id',
  Card: 'cardId',
  Game: 'gameId',
  WatchlistPage: 'watchlistId',
};

/** Whether this very page is on show. One with tabs of its own counts as well, though a tab is the innermost route then. */
export const isShown = (name: RouteName, params?: object) => {
  const parameter = PARAMETERS[name];
  const valueOf = (values?: object) => parameter && (values as Record<string, unknown> | undefined)?.[parameter];
  return getFocusedRoutes().some((route) => route.name === name && valueOf(route.params) === valueOf(params));
};

/** Not the pages of tabs: nothing leads to them while a sheet lies above the tabs. The functions `…InTab` close it first. */
type RouteOutsideTabs = Exclude<RouteName, keyof TabPages>;

/** Leads to a route, wherever it is. */
export const navigate = <Name extends RouteOutsideTabs>(...[name, params]: RouteCall<Name>) => {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
};

/**
 * Brings a tab to the front, with one of its pages on top. What lies above the tabs is closed, and so is what lies above
 * the page, if it is open already; it forgets its old parameters. Without `pop` it opens once more above all that.
 */
export const navigateInTab = <Name extends keyof TabPages>(
  tab: keyof TabRoutes,
  page: Name,
  params: TabPages[Name],
  pop = true,
) => {
  if (!navigationRef.isReady()) return;
  const to = { screen: tab, params: { screen: page, params, initial: false, pop } };
  navigationRef.dispatch(CommonActions.navigate('BottomTabNavigator', to, { pop: true }));
};

/** Opens a page above the one that the chosen tab shows, unless that is the same. What lies above the tabs is closed. */
export const pushInTab = <Name extends keyof TabPages>(page: Name, params: TabPages[Name]) => {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(StackActions.popTo('BottomTabNavigator'));
  if (!isShown(page, params)) navigationRef.dispatch(StackActions.push(page, params));
};

/** Opens a route above the one that is shown, unless that has the same name. */
export const push = <Name extends RouteOutsideTabs>(...[name, params]: RouteCall<Name>) => {
  if (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name !== name)
    navigationRef.dispatch(StackActions.push(name, params));
};

export const pop = (count = 1) => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.pop(count));
};

export const popToTop = () => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.popToTop());
};

type AnyState = NavigationState | PartialState<NavigationState>;
interface ShownRoute {
  name: string;
  params?: object;
}

/** The routes on show, from the outermost navigator's to the innermost. */
export const getFocusedRoutes = (state: AnyState | undefined = navigationRef.getRootState()): ShownRoute[] => {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route ? [route, ...getFocusedRoutes(route.state ?? { routes: [] })] : [];
};
