import {
  getStateFromPath,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { baseAppUrl } from '@/platform/links';
import type { RootRoutes } from './routeParameters';

type AnyState = NavigationState | PartialState<NavigationState>;

/** The innermost screen on show, and how many lie below it. */
const placeOf = (state: AnyState, below = 0): string => {
  const index = state.index ?? state.routes.length - 1;
  const { name, state: inner } = state.routes[index]!;
  const depth = state.type === 'tab' ? below : below + index;
  return inner ? placeOf(inner, depth) : `/${name}/${depth}`;
};

/** Links open games, and nothing else. */
export const linkingConfiguration: LinkingOptions<RootRoutes> = {
  prefixes: [baseAppUrl],
  config: {
    screens: {
      BottomTabNavigator: {
        screens: {
          GameweekCenterNavigator: {
            initialRouteName: 'GameweekCenter', // so that there is a way back from the game
            screens: { Game: { path: 'game/:gameId/:sport?', exact: true } },
          },
        },
      },
    },
  },
  getStateFromPath: (path, options) =>
    __DEV__ && path.startsWith('/Showroom') ? { routes: [{ name: 'Showroom' }] } : getStateFromPath(path, options),
  // In a browser the address names the screen and how deep it lies: no id ends up in it, and "back" goes one step.
  getPathFromState: (state) => placeOf(state),
};
