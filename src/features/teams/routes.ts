import type { Routes } from '@/navigation/route';

export const teams: Routes = {
  TeamPage: {
    tabs: [
      'GameweekCenterNavigator',
      'ScoutNavigator',
      'LineupBuilderNavigator',
      'MarketNavigator',
      'GalleryNavigator',
    ],
    screen: () => require('./TeamPage').TeamPage,
  },
  Standings: { as: 'sheet', screen: () => require('./overview/Standings').Standings },
  TeamGamesLeague: { as: 'sheet', screen: () => require('./games/TeamGamesLeague').TeamGamesLeague },
  TeamGamesOpponent: { as: 'sheet', screen: () => require('./games/TeamGamesOpponent').TeamGamesOpponent },
  UsualLineup: { as: 'modal', screen: () => require('./overview/UsualLineup').UsualLineup },
};
