import { getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { initialPath } from '@/platform/browserBack';
import { baseAppUrl } from '@/platform/links';
import type { RootParamList } from './routeParameters';

/** Only games can be opened with a link. */
export const linkingConfiguration: LinkingOptions<RootParamList> = {
  // Disabled on web, because React Navigation loses history entries when one press closes a sheet and opens a page. See
  // `platform/browserBack`.
  enabled: initialPath === undefined,
  prefixes: [baseAppUrl],
  config: {
    screens: {
      BottomTabNavigator: {
        screens: {
          GameweekCenterNavigator: {
            initialRouteName: 'GameweekCenter', // so that the user can go back from the game
            screens: { Game: { path: 'game/:gameId/:sport?', exact: true } },
          },
        },
      },
    },
  },
};

/**
 * Returns the navigation state for the URL path at which the browser opened the app. `undefined` on native, or if no
 * link matches the path.
 */
export const getInitialNavigationState = () => {
  if (initialPath === undefined) return undefined;
  return getStateFromPath(initialPath, linkingConfiguration.config);
};
