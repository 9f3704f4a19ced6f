import { getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { startAddress } from '@/platform/browserBack';
import { baseAppUrl } from '@/platform/links';
import type { RootRoutes } from './routeParameters';

/** Links open games, and nothing else. */
export const linkingConfiguration: LinkingOptions<RootRoutes> = {
  // The package's own history loses entries when one press closes a sheet and opens a page. See `platform/browserBack`.
  enabled: startAddress === undefined,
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
};

/** What the browser's address opens. */
export const getStateOfAddress = () => {
  if (startAddress === undefined) return undefined;
  return getStateFromPath(startAddress, linkingConfiguration.config);
};
