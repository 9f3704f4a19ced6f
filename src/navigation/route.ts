import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { PRESENTATIONS } from './presentations';
import type { EmbeddedPages, MainRoutes, RootRoutes, TabPages, TabRoutes } from './routeParameters';

export type Tab = keyof TabRoutes;

/** A screen and how it is shown. */
export interface Route {
  /** Loads the screen when the route is first opened, for example `() => require('@/features/cards/Card').Card`. */
  screen: () => ComponentType<object>;
  /** Defaults to `page` inside of tabs, and to `screen` above them. */
  as?: keyof typeof PRESENTATIONS;
  /** Tabs in which the route opens. Without any, it opens above the tabs. */
  tabs?: readonly Tab[] | 'all';
  /** Take precedence over the options of the presentation. */
  options?: StackNavigationOptions | ((props: { navigation: NavigationProp<ParamListBase> }) => StackNavigationOptions);
}

/** Routes of a feature, by name. */
export type Routes = { [Name in keyof RootRoutes]?: Route & { tabs?: undefined } } & {
  [Name in keyof TabPages]?: Route & { tabs: readonly Tab[] | 'all' };
};

/** Routes of the whole app. Requires a route for each name that the app's screens can open. */
export type AllRoutes = { [Name in keyof (MainRoutes & TabPages)]: NonNullable<Routes[Name]> };

/** Functions that load a feature's embedded pages when they are first shown, by name. */
export type PageLoaders = { [Name in keyof EmbeddedPages]?: () => ComponentType<EmbeddedPages[Name]> };
