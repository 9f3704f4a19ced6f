import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { ROUTE_PRESENTATIONS } from './presentations';
import type { FeaturePageProps, MainParamList, RootParamList, TabPageParamList, TabParamList } from './routeParameters';

export type TabName = keyof TabParamList;

/** A screen and how it is shown. */
export interface Route {
  /** Loads the screen when the route is first opened, for example `() => require('@/features/cards/Card').Card`. */
  screen: () => ComponentType<object>;
  /** Defaults to `page` inside of tabs, and to `screen` above them. */
  as?: keyof typeof ROUTE_PRESENTATIONS;
  /** Tabs in which the route opens. If omitted, the route opens above the tabs. */
  tabs?: readonly TabName[] | 'all';
  /** Screen options that take precedence over those of the presentation. */
  options?: StackNavigationOptions | ((props: { navigation: NavigationProp<ParamListBase> }) => StackNavigationOptions);
}

/** Routes by name. Inside of tabs, there are no modals, because a swipe down would close them instead of scrolling. */
export type Routes = { [Name in keyof RootParamList]?: Route & { tabs?: undefined } } & {
  [Name in keyof TabPageParamList]?: Route & { tabs: readonly TabName[] | 'all'; as?: Exclude<Route['as'], 'modal'> };
};

/** Routes of the whole app. The compiler reports an error if a route that screens can open is missing. */
export type AllRoutes = { [Name in keyof (MainParamList & TabPageParamList)]: NonNullable<Routes[Name]> };

/** Functions that load a feature's embedded pages when they are first shown, by name. */
export type FeaturePageLoaders = { [Name in keyof FeaturePageProps]?: () => ComponentType<FeaturePageProps[Name]> };
