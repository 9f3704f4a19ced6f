import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import type { RouteParameters, TabPageParamList, TabParamList } from '@/navigation/routeParameters';

export type RouteName = keyof RouteParameters;

/**
 * Arguments for opening a route, which are its name and its parameters. The parameters can be omitted if none is
 * required.
 */
export type RouteArguments<Name extends RouteName> = Name extends RouteName
  ? undefined extends RouteParameters[Name]
    ? [name: Name]
    : object extends RouteParameters[Name]
      ? [name: Name, params?: RouteParameters[Name]]
      : [name: Name, params: RouteParameters[Name]]
  : never;

/**
 * Gives code outside of screens access to the app's navigation. The functions below only navigate once the navigation
 * container is ready.
 */
export const navigationRef = createNavigationContainerRef<RouteParameters>();

/**
 * Whether all screens are being remounted with the same pages open, for example because of a new time zone. Pages must
 * then keep the state that they normally reset when they are closed. At that point, the new navigation container exists
 * but isn't ready. If the system destroys the screens but keeps the process alive, no new container exists.
 */
export const areScreensRemounting = () => !!navigationRef.current && !navigationRef.isReady();

/** Names of the parameters that distinguish several open pages of the same route. */
const ID_PARAMETER_BY_ROUTE: Partial<Record<RouteName, string>> = {
  SelectedPlayer: 'id',
  Card: 'cardId',
  Game: 'gameId',
  WatchlistPage: 'watchlistId',
};

/**
 * Whether this exact page is visible. A page with its own tabs counts as visible, although its selected tab is the
 * innermost route.
 */
export const isRouteVisible = (name: RouteName, params?: object) => {
  const idParameter = ID_PARAMETER_BY_ROUTE[name];
  const getId = (routeParams?: object) =>
    idParameter && (routeParams as Record<string, unknown> | undefined)?.[idParameter];
  return getVisibleRoutes().some((route) => route.name === name && getId(route.params) === getId(params));
};

/**
 * Routes that `navigate` and `push` can open. Excludes pages in tabs, because a sheet may cover the tabs.
 * `navigateInTab` and `pushInTab` close such a sheet first.
 */
type RouteNameOutsideTabs = Exclude<RouteName, keyof TabPageParamList>;

export const navigate = <Name extends RouteNameOutsideTabs>(...[name, params]: RouteArguments<Name>) => {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
};

/**
 * Selects a tab, closes everything above the tabs, and shows one of the tab's pages. If the page is already open, the
 * app returns to it and replaces its parameters. Without `pop`, the page is opened again unless it is on top.
 */
export const navigateInTab = <Name extends keyof TabPageParamList>(
  tab: keyof TabParamList,
  page: Name,
  params: TabPageParamList[Name],
  pop = true,
) => {
  if (!navigationRef.isReady()) return;
  const target = { screen: tab, params: { screen: page, params, initial: false, pop } };
  navigationRef.dispatch(CommonActions.navigate('BottomTabNavigator', target, { pop: true }));
};

/** Opens a page on top of the selected tab, unless the tab already shows it. Closes everything above the tabs. */
export const pushInTab = <Name extends keyof TabPageParamList>(page: Name, params: TabPageParamList[Name]) => {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(StackActions.popTo('BottomTabNavigator'));
  if (!isRouteVisible(page, params)) navigationRef.dispatch(StackActions.push(page, params));
};

/** Opens a route on top of the current one, unless the current route has the same name. */
export const push = <Name extends RouteNameOutsideTabs>(...[name, params]: RouteArguments<Name>) => {
  if (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name !== name)
    navigationRef.dispatch(StackActions.push(name, params));
};

export const pop = (count = 1) => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.pop(count));
};

export const popToTop = () => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.popToTop());
};

type AnyNavigationState = NavigationState | PartialState<NavigationState>;
interface VisibleRoute {
  name: string;
  params?: object;
}

/** Returns the visible routes, from the outermost to the innermost navigator. */
export const getVisibleRoutes = (
  state: AnyNavigationState | undefined = navigationRef.getRootState(),
): VisibleRoute[] => {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route ? [route, ...getVisibleRoutes(route.state ?? { routes: [] })] : [];
};
