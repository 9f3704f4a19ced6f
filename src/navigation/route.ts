import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { PRESENTATIONS } from './presentations';
import type { InnerPages, MainRoutes, RootRoutes, TabPages, TabRoutes } from './routeParameters';

export type Tab = keyof TabRoutes;

/** How one route shows what. */
export interface Route {
  /** Loads the screen when its route is first opened: `() => require('@/features/cards/Card').Card`. */
  screen: () => ComponentType<object>;
  /** Left out for a page. */
  as?: keyof typeof PRESENTATIONS;
  /** The tabs that open it inside themselves; left out for what opens above all of them. */
  tabs?: readonly Tab[] | 'all';
  /** What this route has otherwise than its presentation. */
  options?: StackNavigationOptions | ((at: { navigation: NavigationProp<ParamListBase> }) => StackNavigationOptions);
}

/** The routes of a family, by name. */
export type Routes = { [Name in keyof RootRoutes]?: Route & { tabs?: undefined } } & {
  [Name in keyof TabPages]?: Route & { tabs: readonly Tab[] | 'all' };
};

/** Every name that a manager's screens open has its route. */
export type AllRoutes = { [Name in keyof (MainRoutes & TabPages)]: NonNullable<Routes[Name]> };

/** The inner pages of a family, by name; each is loaded when it is first shown. */
export type PageLoaders = { [Name in keyof InnerPages]?: () => ComponentType<InnerPages[Name]> };
