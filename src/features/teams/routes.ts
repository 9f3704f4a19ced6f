import type { Routes } from '@/navigation/route';

export const teams = {
  TeamPage: {
    tabs: 'all',
    screen: () => require('./TeamPage').TeamPage,
  },
  Standings: { as: 'sheet', screen: () => require('./overview/Standings').Standings },
  TeamGamesLeague: { as: 'sheet', screen: () => require('./games/TeamGamesLeague').TeamGamesLeague },
  TeamGamesOpponent: { as: 'sheet', screen: () => require('./games/TeamGamesOpponent').TeamGamesOpponent },
  UsualLineup: { as: 'sheet', screen: () => require('./overview/UsualLineup').UsualLineup },
} satisfies Routes;
